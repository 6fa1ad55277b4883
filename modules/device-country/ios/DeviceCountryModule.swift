import ExpoModulesCore

public class DeviceCountryModule: Module {
  public func definition() -> ModuleDefinition {
    Name("DeviceCountryModule")

    // iOS no longer tells the mobile network's country: the region settings answer for every source.
    AsyncFunction("getCountryCode") { (_ source: String) -> [String: String] in
      guard let code = Locale.current.region?.identifier else {
        throw NoCountryException()
      }
      return ["code": code]
    }
  }
}

internal final class NoCountryException: Exception {
  override var reason: String {
    "The device is set to no country"
  }
}

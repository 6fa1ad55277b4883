import ExpoModulesCore
import UIKit

public class ShareTextModule: Module {
  public func definition() -> ModuleDefinition {
    Name("ShareTextModule")

    // Resolves with the activity that took the text, or with nothing when the sheet was closed without a choice.
    AsyncFunction("share") { (text: SharedText, promise: Promise) in
      guard let screen = self.appContext?.utilities?.currentViewController() else {
        throw NoScreenException()
      }
      let sheet = UIActivityViewController(activityItems: [TextSource(text)], applicationActivities: nil)
      sheet.completionWithItemsHandler = { activity, isShared, _, error in
        if let error {
          promise.reject(error)
        } else {
          promise.resolve(isShared ? activity?.rawValue ?? "unknown" : nil)
        }
      }
      // An iPad ends the app when the sheet does not know where to stand.
      sheet.popoverPresentationController?.sourceView = screen.view
      sheet.popoverPresentationController?.sourceRect = CGRect(
        x: screen.view.bounds.midX, y: screen.view.bounds.maxY, width: 0, height: 0
      )
      screen.present(sheet, animated: true)
    }.runOnQueue(.main)
  }
}

internal struct SharedText: Record {
  @Field var title = ""
  @Field var message = ""
  @Field var mailTitle = ""
  @Field var mailMessage = ""
}

internal final class TextSource: NSObject, UIActivityItemSource {
  private let text: SharedText

  init(_ text: SharedText) {
    self.text = text
  }

  func activityViewControllerPlaceholderItem(_ sheet: UIActivityViewController) -> Any {
    text.message
  }

  func activityViewController(
    _ sheet: UIActivityViewController, itemForActivityType activity: UIActivity.ActivityType?
  ) -> Any? {
    activity == .mail ? text.mailMessage : text.message
  }

  func activityViewController(
    _ sheet: UIActivityViewController, subjectForActivityType activity: UIActivity.ActivityType?
  ) -> String {
    activity == .mail ? text.mailTitle : text.title
  }
}

internal final class NoScreenException: Exception {
  override var reason: String {
    "There is no screen to share from"
  }
}

import CoreImage
import ExpoModulesCore
import ImageIO

public class GreyPictureModule: Module {
  private let context = CIContext()

  public func definition() -> ModuleDefinition {
    Name("GreyPictureModule")

    // Takes the colours out of an upright picture file, in place.
    AsyncFunction("takeColours") { (file: URL, type: String, quality: Double) in
      guard let picture = CIImage(contentsOf: file) else {
        throw UnreadablePictureException()
      }
      let grey = picture.applyingFilter("CIColorControls", parameters: [kCIInputSaturationKey: 0])
      let colours = picture.colorSpace ?? CGColorSpace(name: CGColorSpace.sRGB)!
      let data = type == "png"
        ? self.context.pngRepresentation(of: grey, format: .RGBA8, colorSpace: colours)
        : self.context.jpegRepresentation(
          of: grey,
          colorSpace: colours,
          options: [
            CIImageRepresentationOption(rawValue: kCGImageDestinationLossyCompressionQuality as String): quality
          ]
        )
      guard let data else {
        throw UnwrittenPictureException()
      }
      try data.write(to: file, options: .atomic)
    }
  }
}

internal final class UnreadablePictureException: Exception {
  override var reason: String {
    "The picture cannot be read"
  }
}

internal final class UnwrittenPictureException: Exception {
  override var reason: String {
    "The grey picture cannot be written"
  }
}

package fotella.greypicture

import android.graphics.Bitmap
import android.graphics.BitmapFactory
import android.graphics.Canvas
import android.graphics.ColorMatrix
import android.graphics.ColorMatrixColorFilter
import android.graphics.Paint
import android.net.Uri
import expo.modules.kotlin.exception.CodedException
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File
import kotlin.math.roundToInt

class GreyPictureModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("GreyPictureModule")

    // Takes the colours out of an upright picture file, in place.
    AsyncFunction("takeColours") { file: Uri, type: String, quality: Double ->
      val path = file.path ?: throw UnreadablePictureException()
      val picture = BitmapFactory.decodeFile(path) ?: throw UnreadablePictureException()
      val grey = Bitmap.createBitmap(picture.width, picture.height, Bitmap.Config.ARGB_8888)
      val paint = Paint().apply {
        colorFilter = ColorMatrixColorFilter(ColorMatrix().apply { setSaturation(0f) })
      }
      Canvas(grey).drawBitmap(picture, 0f, 0f, paint)
      picture.recycle()
      val format = if (type == "png") Bitmap.CompressFormat.PNG else Bitmap.CompressFormat.JPEG
      val isWritten = File(path).outputStream().use {
        grey.compress(format, (quality * 100).roundToInt(), it)
      }
      grey.recycle()
      if (!isWritten) throw UnwrittenPictureException()
    }
  }
}

class UnreadablePictureException : CodedException("The picture cannot be read")

class UnwrittenPictureException : CodedException("The grey picture cannot be written")

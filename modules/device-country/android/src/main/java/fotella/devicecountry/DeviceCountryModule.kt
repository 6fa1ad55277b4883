package fotella.devicecountry

import android.content.Context
import android.content.res.Resources
import android.telephony.TelephonyManager
import expo.modules.kotlin.exception.CodedException
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import org.json.JSONObject

class DeviceCountryModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("DeviceCountryModule")

    AsyncFunction("getCountryCode") { source: String ->
      val code = when (source) {
        "config" -> countryOfSettings()
        "telephony" -> countryOfNetwork()
        else -> countryOfSettings() ?: countryOfNetwork()
      } ?: throw NoCountryException()
      JSONObject().put("code", code).toString()
    }
  }

  private val context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  /** The system's own settings: the app's may name a language without a country. */
  private fun countryOfSettings(): String? =
    Resources.getSystem().configuration.locales.get(0)?.country?.ifEmpty { null }

  /** Where the device is now, else where its SIM card comes from. */
  private fun countryOfNetwork(): String? {
    val telephony = context.getSystemService(Context.TELEPHONY_SERVICE) as? TelephonyManager
    return telephony?.run { networkCountryIso.ifEmpty { simCountryIso } }?.ifEmpty { null }
  }
}

class NoCountryException : CodedException("The device is set to no country")

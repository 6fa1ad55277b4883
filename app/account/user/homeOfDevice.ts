import { deviceCountry } from '@/core/device/deviceCountry';
import { getSupportedLanguageCodeOfDevice } from '@/core/texts/deviceLanguage';

const USUAL_COUNTRY = 'NL';

export async function countryOfDevice(): Promise<string> {
  try {
    const { code } = await deviceCountry.getCountryCode(deviceCountry.TYPE_CONFIGURATION);
    return code.toUpperCase() || USUAL_COUNTRY;
  } catch {
    return USUAL_COUNTRY;
  }
}

/** Where a member lives, as far as their record does not say it. */
export const homeOfDevice = async () => ({
  countryCode: await countryOfDevice(),
  languageCode: getSupportedLanguageCodeOfDevice(),
});

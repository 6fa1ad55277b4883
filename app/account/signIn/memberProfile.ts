import {
  getUser,
  type KnownNames,
  updateUserProfile,
  updateUserProfile_anonymous,
} from '@/account/user/operations';
import type { UserProfileData } from '@/account/user/types';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { deviceCountry } from '@/core/device/deviceCountry';
import type { AppThunk } from '@/core/store/types';
import { getSupportedLanguageCodeOfDevice } from '@/core/texts/deviceLanguage';
import { auth } from '@/platform/auth';
import { monitoring } from '@/platform/watchers';
import { getProductsByCategory } from '@/shop/shop/operations';

const USUAL_COUNTRY = 'NL';

export async function countryOfDevice(): Promise<string> {
  try {
    const { code } = await deviceCountry.getCountryCode(deviceCountry.TYPE_CONFIGURATION);
    return code.toUpperCase() || USUAL_COUNTRY;
  } catch {
    return USUAL_COUNTRY;
  }
}

/**
 * Gives a new member a first profile. What the record holds already stays: the member may have changed it in the
 * app since. A record that cannot be read may hold everything, so nothing is written then.
 */
export const completeProfile =
  ({ name, surname }: KnownNames = {}): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const stored = (await fotellaAPIRequest.getUser()).data?.profile;
      const first: Partial<UserProfileData> = {
        name,
        surname,
        countryCode: await countryOfDevice(),
        languageCode: getSupportedLanguageCodeOfDevice(),
      };
      const missing = Object.entries(first).filter(
        ([field, value]) => value && !stored?.[field as keyof UserProfileData],
      );
      if (missing.length === 0) return;
      const save = auth.current()?.isAnonymous ? updateUserProfile_anonymous : updateUserProfile;
      await dispatch(save(Object.fromEntries(missing)));
    } catch (error) {
      monitoring.capture(error);
    }
  };

/** What the first screen shows. Whoever is signed in stays so, whatever of it cannot be loaded. */
export const loadMember =
  (person?: KnownNames): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(getUser(person));
    await dispatch(getProductsByCategory()).catch(monitoring.capture);
  };

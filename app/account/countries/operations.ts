import { fotellaAPIRequest } from '@/core/backend/catalogue';
import type { AppThunk } from '@/core/store/types';
import {
  getCountriesCodeAction,
  getCountriesFailedAction,
  getCountriesSucceedAction,
  getCountryCampaignCodeAction,
  getCountryCampaignCodeFailedAction,
  getCountryCampaignCodeSucceedAction,
} from './slice';
import type { Country } from './types';

/** Where most members live comes first. */
const HOME = 'NL';
const REST_OF_EUROPE = 'EU';

function inPickerOrder(listed: Country[]): Country[] {
  const countries = listed.filter(({ countryCode }) => countryCode !== REST_OF_EUROPE);
  const home = countries.findLast(({ countryCode }) => countryCode === HOME);
  return home ? [home, ...countries.filter((country) => country !== home)] : countries;
}

/** Loads the options of the country picker. */
export const getCountries = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(getCountriesCodeAction());
  try {
    const { data } = await fotellaAPIRequest.getCountries();
    dispatch(getCountriesSucceedAction(inPickerOrder(data)));
  } catch (error) {
    dispatch(getCountriesFailedAction((error as Error).message));
  }
};

/** Loads the coupon code that a country's members get at the moment, if there is one. */
export const getCountryCampaignCode =
  (countryCode: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(getCountryCampaignCodeAction());
    try {
      const { data } = await fotellaAPIRequest.getCountries();
      const country = data.find((one) => one.countryCode === countryCode);
      dispatch(getCountryCampaignCodeSucceedAction(country?.campaignCode));
    } catch (error) {
      dispatch(getCountryCampaignCodeFailedAction((error as Error).message));
    }
  };

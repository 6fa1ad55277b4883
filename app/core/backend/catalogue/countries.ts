import type { Country } from '@/account/countries/types';
import { path } from '../path';
import { read, requestWithoutToken } from '../request';
import { FOTELLA_API_PATH } from '../services';

export const getCountries = () => read<Country[]>(`${FOTELLA_API_PATH()}/countries`);

/**
 * The page on which a friend redeems the member's code; `locale` is language and country, as in "nl-NL".
 * The route is a redirect. Browsers hide where an unfollowed one leads, so the backend is asked to say it.
 */
export async function getMGMLink(locale: string): Promise<{ url: string }> {
  const route = `${FOTELLA_API_PATH()}/countries/redirect${path`?route=redeemCode&countryCode=${locale}`}`;
  const { data } = await requestWithoutToken<{ url: string }>('GET', route);
  return data;
}

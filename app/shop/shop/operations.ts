import { userCountryCodeSelector } from '@/account/user/slice';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import type { AppThunk, RootState } from '@/core/store/types';
import { i18n } from '@/core/texts/i18n';
import { groupByCategory } from './categories';
import { isShopHereSelector, productSelector } from './selectors';
import { setCategoriesAndProducts } from './slice';
import type { FormattedProduct } from './types';

/** For whom the catalogue is written: its words are in the language of the app's own. */
export async function readerOf(getState: () => RootState) {
  await i18n.settled;
  return { language: i18n.shown.slice(0, 2), country: userCountryCodeSelector(getState()) || undefined };
}

/** Loads everything that is sold, in the language of the app's texts and at the prices of the member's country. */
export const getProductsByCategory = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { language, country } = await readerOf(getState);
  const [products, entries] = await Promise.all([
    fotellaAPIRequest.getFormattedProducts('', language, country),
    fotellaAPIRequest.getProductCategories(),
  ]);
  // The member's record may have arrived meanwhile, with another country.
  const now = await readerOf(getState);
  if (now.language !== language || now.country !== country) return dispatch(getProductsByCategory());
  dispatch(setCategoriesAndProducts(groupByCategory(entries, products), products));
};

/** Asks once more for a catalogue that has not arrived. */
export const needProducts = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!isShopHereSelector(getState())) await dispatch(getProductsByCategory());
};

/** The product of that key, as the catalogue last had it. */
export const getProductDetail =
  (key: string): AppThunk<FormattedProduct | undefined> =>
  (_, getState) =>
    productSelector(getState(), key);

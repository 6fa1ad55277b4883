import { createAction, createReducer } from '@reduxjs/toolkit';
import { userCountryCodeSelector } from '@/account/user/slice';
import type { RootState } from '@/core/store/types';
import type { FormattedProducts } from '@/shop/shop/types';

export interface ProductsSlice {
  /** Absent until they are first loaded. */
  subscriptions?: FormattedProducts;
  /** Whose prices they have. */
  country?: string;
}

export const setSubscriptions = createAction(
  '@f-app/subscriptions/SET_SUBSCRIPTIONS',
  (subscriptions: FormattedProducts, country?: string) => ({ payload: { subscriptions, country } }),
);

export const productsInitialState: ProductsSlice = {};

export const productsReducer = createReducer(productsInitialState, (builder) =>
  builder.addCase(setSubscriptions, (_, { payload }) => payload),
);

/** None at the prices of another country: the cart does not keep them. */
export function subscriptionsSelector(state: RootState): FormattedProducts | undefined {
  const { subscriptions, country } = state.products;
  return country === (userCountryCodeSelector(state) || undefined) ? subscriptions : undefined;
}

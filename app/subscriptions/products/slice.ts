import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import type { FormattedProducts } from '@/shop/shop/types';

export interface ProductsSlice {
  /** Absent until they are first loaded. */
  subscriptions?: FormattedProducts;
}

export const setSubscriptions = createAction(
  '@f-app/subscriptions/SET_SUBSCRIPTIONS',
  (subscriptions: FormattedProducts) => ({ payload: { subscriptions } }),
);

export const productsInitialState: ProductsSlice = {};

export const productsReducer = createReducer(productsInitialState, (builder) =>
  builder.addCase(setSubscriptions, (_, { payload }) => payload),
);

export const subscriptionsSelector = (state: RootState) => state.products.subscriptions;

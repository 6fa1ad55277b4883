import { createReducer } from '@reduxjs/toolkit';

export interface ProductsSlice {
  products: Record<string, unknown>;
}

export const productsInitialState: ProductsSlice = {
  products: {},
};

export const productsReducer = createReducer(productsInitialState, () => {});

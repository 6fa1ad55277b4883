import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import type { LayoutTemplate, TemplateLayout } from './types';

/** Every layout by its id, for prints, photo books and stories. A book can be begun without a connection. */
export type LayoutsSlice = Record<string, LayoutTemplate>;

export const layoutsLoaded = createAction<LayoutsSlice>('@f-app/layouts/LOADED');

export const layoutsInitialState: LayoutsSlice = {};

export const layoutsReducer = createReducer(layoutsInitialState, (builder) =>
  builder.addCase(layoutsLoaded, (_, { payload }) => payload),
);

export const selectTemplates = (state: RootState): LayoutsSlice => state.layouts;

export const selectTemplateById = (state: RootState, id = ''): LayoutTemplate | undefined =>
  state.layouts[id];

/** The square layout that every book is printed from. */
export const selectPhotoBookPageTemplateById = (state: RootState, id?: string): TemplateLayout | undefined =>
  selectTemplateById(state, id)?.['pdf-square'];

/** In no order: see `sortTemplates`. */
export const selectTemplatesByCategory = (state: RootState, category: string): LayoutTemplate[] =>
  Object.values(state.layouts).filter((template) => template.category === category);

/** How a print of this format is laid out; a "mini" is a square print. */
export function photoTemplateSelector(state: RootState, format: string): LayoutTemplate | undefined {
  const template = selectTemplateById(state, format === 'mini' ? 'square' : format);
  return template?.active && template.type === 'photo' ? template : undefined;
}

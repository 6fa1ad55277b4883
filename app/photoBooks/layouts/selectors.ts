import { createSelector } from '@reduxjs/toolkit';
import { selectTemplates } from './slice';
import type { LayoutTemplate } from './types';

const isActive = ({ active = true }: LayoutTemplate) => active;

const selectAll = (type: LayoutTemplate['type'], isWanted: (template: LayoutTemplate) => boolean) =>
  createSelector(selectTemplates, (templates) =>
    Object.entries(templates)
      .filter(([, template]) => template.type === type && isWanted(template))
      .map(([tId, template]) => ({ ...template, tId })),
  );

export const storyTemplatesSelector = selectAll('page', () => true);
export const storyActiveTemplatesSelector = selectAll('page', isActive);
export const albumCoverTemplatesSelector = selectAll('cover', isActive);
export const photoTemplatesSelector = selectAll('photo', isActive);

export const albumCoverTemplatesSelectorOfCategory = createSelector(
  [albumCoverTemplatesSelector, (_: unknown, category: string) => category],
  (covers, wanted) => covers.filter(({ category }) => category === wanted),
);

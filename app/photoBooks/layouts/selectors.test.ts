import type { RootState } from '@/core/store/types';
import {
  albumCoverTemplatesSelector,
  albumCoverTemplatesSelectorOfCategory,
  photoTemplatesSelector,
  storyActiveTemplatesSelector,
  storyTemplatesSelector,
} from './selectors';
import type { LayoutTemplate } from './types';

const layout = (type: string, category: string, active?: boolean) =>
  ({ type, category, active }) as LayoutTemplate;

const state = {
  layouts: {
    page: layout('page', 'classic', true),
    retired: layout('page', 'classic', false),
    cover: layout('cover', 'classic'),
    'kinderloom-cover': layout('cover', 'kinderloom', true),
    square: layout('photo', 'print', true),
  },
} as unknown as RootState;

test('layouts are found by what they are for, and only those in use', () => {
  const idsIn = (templates: { tId: string }[]) => templates.map(({ tId }) => tId);
  expect(idsIn(storyTemplatesSelector(state))).toEqual(['page', 'retired']);
  expect(idsIn(storyActiveTemplatesSelector(state))).toEqual(['page']);
  expect(idsIn(albumCoverTemplatesSelector(state))).toEqual(['cover', 'kinderloom-cover']);
  expect(idsIn(photoTemplatesSelector(state))).toEqual(['square']);
  expect(idsIn(albumCoverTemplatesSelectorOfCategory(state, 'kinderloom'))).toEqual(['kinderloom-cover']);
});

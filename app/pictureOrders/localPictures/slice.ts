import { createReducer } from '@reduxjs/toolkit';
import { random } from '@/platform/random';

interface LocalPictureSlot {
  userPicture?: unknown;
  templateId: string;
  renderedPicture?: unknown;
}

export interface LocalPicturesSlice {
  pictures: Record<string, unknown>;
  orderPictures: Record<string, LocalPictureSlot>;
}

/** The prints of the basic set. */
const BASIC_SET = [
  'xl',
  'medium',
  'medium',
  'medium',
  'mini',
  'mini',
  'mini',
  'strip',
  'strip',
  'strip',
] as const;

export const localPicturesInitialState: LocalPicturesSlice = {
  pictures: {},
  orderPictures: Object.fromEntries(BASIC_SET.map((templateId) => [random.uuid(), { templateId }])),
};

export const localPicturesReducer = createReducer(localPicturesInitialState, () => {});

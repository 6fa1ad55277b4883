import type { RootState } from '@/core/store/types';
import { type ElementPlace, ResourceState } from '../photoBooks/types';

/** Whether the service has the photo or text of one place, as it is here. */
export const selectElementState = (_state: RootState, _place: ElementPlace): ResourceState =>
  ResourceState.Undefined;

/** The same of a whole spread, or of the cover for an empty `pageId`. */
export const selectPageState = (_state: RootState, _page: Omit<ElementPlace, 'elementId'>): ResourceState =>
  ResourceState.Undefined;

/** How many places of the book wait for their photo to go up. */
export const selectPhotosOnTheirWay = (_state: RootState, _photoBookId: string): number => 0;

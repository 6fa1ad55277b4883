import { lastStep } from '@/media/files/fileUtils';
import { isImage } from './elements';
import { type StoriesSlice, storiesInitialState } from './slice';
import type { Story, StoryElement } from './types';

const photosOf = ({ pdfCover, pages = {} }: Story): StoryElement[] =>
  [pdfCover, ...Object.values(pages)].flatMap((page) => page?.e ?? []).filter(isImage);

/** A photo that only this device has. */
export const isUnsentPhoto = (element: StoryElement): element is StoryElement & { uri: string } =>
  isImage(element) && !!element.uri && !element.content;

/** Stories with a photo that could not go up yet, whole. */
export const unsentStories = {
  pick: ({ list }: StoriesSlice): StoriesSlice => ({
    ...storiesInitialState,
    list: Object.fromEntries(Object.entries(list).filter(([, story]) => photosOf(story).some(isUnsentPhoto))),
  }),
  // The photos of all stories lie side by side.
  idsIn: ({ list }: StoriesSlice) =>
    Object.values(list).flatMap((story) => photosOf(story).flatMap(({ uri }) => (uri ? lastStep(uri) : []))),
};

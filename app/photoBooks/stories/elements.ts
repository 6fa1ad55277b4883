import { lastStep } from '@/media/files/fileUtils';
import { identityPosition } from '../layouts/geometry';
import type { ElementChanges, StoryCover, StoryElement, StoryPage } from './types';

export const isImage = ({ type }: Pick<StoryElement, 'type'>): boolean => type === 'image';

const changed = (elements: StoryElement[], id: string, change: (element: StoryElement) => StoryElement) =>
  elements.map((element) => (element.id === id ? change(element) : element));

/** A photo keeps what the change does not say of its place. */
export const withElement = (elements: StoryElement[], { id, ...changes }: ElementChanges): StoryElement[] =>
  changed(elements, id, (element) => ({
    ...element,
    ...changes,
    ...(isImage(element) && { pos: { ...identityPosition, ...element.pos, ...changes.pos } }),
  }));

export const withoutContent = (elements: StoryElement[], id: string): StoryElement[] =>
  changed(elements, id, (element) => ({
    ...element,
    uri: null,
    content: null,
    ...(isImage(element) && { pos: identityPosition }),
  }));

/** As the service keeps them. */
export const withoutFiles = (elements: StoryElement[]): StoryElement[] =>
  elements.map(({ uri, ...element }) => element);

/** The first photo of a page that the service has; empty when there is none. */
export const photoOf = (page: StoryPage | null | undefined): string =>
  page?.e.find((element) => isImage(element) && element.content)?.content ?? '';

/** What this device has of a photo: its file, and a photo that has not gone up yet. */
function fileOf(held: StoryElement | undefined, read: StoryElement): Partial<StoryElement> {
  if (!isImage(read) || !held?.uri) return {};
  if (!read.content) return held.content ? {} : { uri: held.uri, pos: held.pos };
  return lastStep(held.uri) === lastStep(read.content) ? { uri: held.uri } : {};
}

/** A page or cover as it was read, with the files that this device has for it. */
export const withFilesOf = <Page extends StoryCover>(held: StoryCover | undefined, page: Page): Page => ({
  ...page,
  e: page.e.map((element, index) => ({ ...element, ...fileOf(held?.e[index], element) })),
});

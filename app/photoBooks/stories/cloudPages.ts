import { removePictureFromStorage } from '@/media/uploader/removePictureFromStorage';
import { documentDb } from '@/platform/documentDb';
import { random } from '@/platform/random';
import { newStamp } from '../model/stamps';
import { pagesOf, stamped } from './cloudStories';
import { withElement, withoutContent, withoutFiles } from './elements';
import type { ElementChanges, StoryPage } from './types';

const pageAt = (storyId: string, pageId: string) => `${pagesOf(storyId)}/${pageId}`;

export async function getPagesForStoryId(storyId: string): Promise<Record<string, StoryPage>> {
  const documents = await documentDb.readCollection(pagesOf(storyId));
  return Object.fromEntries(documents.map(({ id, data }) => [id, { ...(data as unknown as StoryPage), id }]));
}

export async function createPageForStoryWithElements(
  storyId: string,
  { tId, e }: Pick<StoryPage, 'tId' | 'e'>,
): Promise<StoryPage & { id: string }> {
  const page = { id: random.uuid(), tId, e };
  await documentDb.batch([
    { path: pageAt(storyId, page.id), fields: { ...page, e: withoutFiles(e), created: stamped() } },
  ]);
  return { ...page, created: newStamp() };
}

export const createPageForStory = (storyId: string) => createPageForStoryWithElements(storyId, { e: [] });

const changePage = (storyId: string, pageId: string, change: (stored: StoryPage) => Partial<StoryPage>) =>
  documentDb.update(pageAt(storyId, pageId), (stored) => {
    if (!stored) throw new Error('Page does not exist!');
    const { e = [], ...fields } = change(stored as unknown as StoryPage);
    return { ...fields, e: withoutFiles(e), updated: stamped() };
  });

export async function updateStoryPage(storyId: string, pageId: string, { id, tId, e }: StoryPage) {
  await changePage(storyId, pageId, () => ({ id, tId, e }));
}

export async function updateStoryPageElement(storyId: string, pageId: string, element: ElementChanges) {
  await changePage(storyId, pageId, ({ e }) => ({ e: withElement(e, element) }));
}

/** The photo leaves the storage when no page names it any more. */
export async function clearStoryPageImage(storyId: string, pageId: string, elementId: string) {
  let photo: string | null | undefined;
  await changePage(storyId, pageId, ({ e }) => {
    photo = e.find(({ id }) => id === elementId)?.content;
    return { e: withoutContent(e, elementId) };
  });
  if (photo) await removePictureFromStorage(photo);
}

/** The sequence of the story still names it. */
export const deletePageForStory = (storyId: string, pageId: string) =>
  documentDb.delete(pageAt(storyId, pageId));

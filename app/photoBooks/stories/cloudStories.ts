import { getUserId } from '@/core/backend/memberId';
import { documentDb } from '@/platform/documentDb';
import { SERVER_TIME } from '@/platform/documentDb/types';
import { isStory } from '../model/bookKinds';
import { newStamp } from '../model/stamps';
import type { CloudTime, PhotoBookStamp } from '../photoBooks/types';
import { withElement, withoutContent, withoutFiles } from './elements';
import type { ElementChanges, Story, StoryCover, StoryElement } from './types';

const STORIES = 'storiesV2';
const storyAt = (storyId: string) => `${STORIES}/${storyId}`;
export const pagesOf = (storyId: string) => `${storyAt(storyId)}/pages`;

/** Who writes, and when by the clock of the service. */
export function stamped(): PhotoBookStamp {
  if (!getUserId()) throw new Error('Missing user');
  return { ...newStamp(), date: SERVER_TIME as CloudTime };
}

/** Resolves with the story, which has no pages yet. */
export async function addStory(title: string): Promise<Story> {
  const story = { userId: getUserId(), title, order: [] };
  const id = await documentDb.add(STORIES, { ...story, created: stamped() });
  return { ...story, id, created: newStamp() };
}

/** The member's stories by id, the newest first. */
export async function getStories(): Promise<Record<string, Story>> {
  const documents = await documentDb.readCollection(STORIES, {
    where: ['userId', '==', getUserId()],
    orderBy: 'created.date',
    direction: 'desc',
  });
  return Object.fromEntries(documents.flatMap(({ id, data }) => (isStory(data) ? [[id, data]] : [])));
}

/** What the service keeps of a story's fields. */
const forService = ({ pages, pdfCover, ...fields }: Story): Story => ({
  ...fields,
  ...(pdfCover && { pdfCover: { ...pdfCover, e: withoutFiles(pdfCover.e) } }),
  updated: stamped(),
});

/** Sets what `change` makes of the stored story, and resolves with it. */
export async function updateStory(storyId: string, change: (stored: Story) => Story): Promise<Story> {
  let changes: Story = {};
  await documentDb.update(storyAt(storyId), (stored) => {
    if (!stored) throw new Error('Story does not exist!');
    changes = change(stored);
    return forService(changes);
  });
  return changes;
}

/** As many as the database deletes at once. */
const BATCH = 100;

/** With its pages. */
export async function deleteStory(storyId: string): Promise<void> {
  const pages = pagesOf(storyId);
  for (;;) {
    const some = await documentDb.readCollection(pages, { limit: BATCH });
    if (some.length === 0) break;
    await documentDb.batch(some.map(({ id }) => ({ path: `${pages}/${id}` })));
  }
  await documentDb.delete(storyAt(storyId));
}

export const createAlbumCoverPageForStoryWithElements = (storyId: string, pdfCover: StoryCover) =>
  updateStory(storyId, () => ({ pdfCover }));

const changeCover = (storyId: string, change: (elements: StoryElement[]) => StoryElement[]) =>
  updateStory(storyId, ({ pdfCover }) => {
    if (!pdfCover) throw new Error('Cover does not exist!');
    return { pdfCover: { ...pdfCover, updated: stamped(), e: change(pdfCover.e) } };
  });

export const updateAlbumCoverElement = (storyId: string, element: ElementChanges) =>
  changeCover(storyId, (elements) => withElement(elements, element));

/** The photo stays in the storage. */
export const clearAlbumCoverImage = (storyId: string, elementId: string) =>
  changeCover(storyId, (elements) => withoutContent(elements, elementId));

import { path } from '../path';
import { sendUntilAnswered, type WriteMethod } from '../request';
import { FOTELLA_API_PATH } from '../services';

// Photo books as the main service keeps them; the photo-book service has calls of its own.

interface Story {
  id: string;
  [field: string]: unknown;
}

const storyAt = (storyId: string) => FOTELLA_API_PATH() + path`/stories/${storyId}`;

const sendStory = (method: WriteMethod) => (story: Story) =>
  sendUntilAnswered<Story>(method, storyAt(story.id), story);

/** Replaces the story; `patchStory` lays fields over it. */
export const updateStory = sendStory('PUT');
export const patchStory = sendStory('PATCH');

const sendPage = (method: WriteMethod) => (storyId: string, pageId: string, page?: object) =>
  sendUntilAnswered(method, storyAt(storyId) + path`/${pageId}`, page);

export const updateStoryPage = sendPage('PUT');
export const patchStoryPage = sendPage('PATCH');
export const deleteStoryPage = sendPage('DELETE');

export const verifyPhotoBookAndPages = (story: Story, pages: object[]) =>
  sendUntilAnswered('PUT', `${FOTELLA_API_PATH()}/stories/verify`, { story, pages });

/*
 * Runs the story thunks against a test backend, through the app's own store, and compares what the
 * store holds with what the service gives back. The backend, the signed-in member and the store
 * are shared by the whole run, so the tests work on stories of their own and find them by id. The
 * first test compares the complete list of titles, so it has to run before other tests add stories
 * for the same member. Helpers make stories, pages and photo files, and `readAgain` brings the
 * store up to what the service has.
 */
import { startBackend, type TestBackend } from '@/../backend/testing';
import { store } from '@/core/store';
import { auth } from '@/platform/auth';
import { dialogs } from '@/platform/dialogs';
import { files } from '@/platform/files';
import { contents } from '@/platform/files/contents';
import { monitoring } from '@/platform/watchers';
import { clearStorySnapshotList, uploadStorySnapshot } from './cloudPhotos';
import { addStory, getStories } from './cloudStories';
import * as operations from './operations';
import * as photos from './photoOperations';
import { storiesListSelector, storyPageElementSelector, storySelector } from './selectors';
import { createStory, updateStoryPageElement } from './slice';
import * as uploads from './uploadOperations';

const { dispatch, getState } = store;

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
  await auth.signInAnonymously();
});
afterAll(() => backend.stop());

/**
 * These ids come back on each page made from the template, so an element is found only by story,
 * page and element id together. Empty `content` counts as no photo for `photoOf`.
 */
const photo = { id: 'image-01', type: 'image', content: '' };
const words = { id: 'text-01', type: 'text', content: '' };

/**
 * The story has to be in the store as well as on the service, because adding a page is given up
 * when the store does not hold the story.
 */
async function newStory(title = 'Summer'): Promise<string> {
  const story = await addStory(title);
  dispatch(createStory(story));
  return story.id!;
}

/**
 * The thunk resolves with nothing, so the id is taken from the end of `order`, which is up to date
 * by then. When several pages are made at once, the last id may be that of another page; the test
 * that does so ignores the result.
 */
async function newPage(storyId: string): Promise<string> {
  await dispatch(operations.createUserStoryPageWithTemplate(storyId, { tId: 'page', e: [photo, words] }));
  return held(storyId).order!.at(-1)!;
}

/**
 * The `!` is for the types only: after a deletion this gives undefined, and tests rely on that.
 */
const held = (storyId: string) => storySelector(storyId)(getState())!;
const heldPhoto = (storyId: string, pageId: string) =>
  storyPageElementSelector(getState(), storyId, pageId, photo.id);

/**
 * The name is also the content of the file, so the size of the file is the length of the name.
 */
async function takePhoto(name: string): Promise<string> {
  const uri = `/var/documents/${name}.jpg`;
  await contents.write(uri, new Blob([name]));
  return uri;
}

/**
 * The 0.5 is expected back as the `scale` of the photo's `pos`, and the name as the last part of
 * its path in the storage.
 */
async function putPhoto(storyId: string, pageId: string, name: string): Promise<void> {
  const uri = await takePhoto(name);
  await dispatch(uploads.uploadUserStoryPageImage(storyId, pageId, photo.id, uri, 0.5, name));
}

/**
 * Reading the stories keeps the pages that are held, and reading the pages then replaces them.
 * What is left from before is only what this device has of the photos.
 */
const readAgain = async (storyId: string) => {
  await dispatch(operations.getUserStories());
  await dispatch(operations.getPagesForStory(storyId));
};

test('a story is made, changed and read again, beside the photo books of the member', async () => {
  const { uid } = auth.current()!;
  // This document has the member's `userId` too, so the query finds it, and `isStory` has to leave
  // it out of the list.
  await backend.write('documents/storiesV2/book', { userId: uid, status: 'ready', title: 'A photo book' });
  await newStory('Older');
  const id = await newStory();
  // The awaits in the array run one after the other, so `first` comes first in `order`.
  const [first, second] = [await newPage(id), await newPage(id)];
  await dispatch(photos.updateUserStoryPageElement(id, first, { id: words.id, content: 'At sea' }));
  await dispatch(operations.updateUserStoryMetadata(id, { style: 'kinderloom' }));
  // A second change of the metadata must leave `style` as the first one set it.
  await dispatch(operations.updateUserStoryMetadata(id, { childName: 'Mila' }));
  await dispatch(operations.createAlbumCoverPageWithTemplate(id, { tId: 'cover', e: [photo, words] }));
  await dispatch(photos.updateAlbumCoverElement(id, { id: words.id, content: 'Mila' }));

  const { created, ...story } = held(id);
  await readAgain(id);
  expect(storiesListSelector(getState()).map(({ title }) => title)).toEqual(['Summer', 'Older']);
  expect(held(id)).toMatchObject({
    title: 'Summer',
    order: [first, second],
    metadata: { style: 'kinderloom', childName: 'Mila' },
    pdfCover: { tId: 'cover', e: [photo, { content: 'Mila' }] },
    pages: { [first]: { e: [photo, { content: 'At sea' }] }, [second]: { e: [photo, words] } },
  });
  // The order and metadata that the thunks left in the store are the same as those read from the
  // service.
  expect(held(id)).toMatchObject({ order: story.order, metadata: story.metadata });
});

test('what two phones change of one page at once is all there', async () => {
  const id = await newStory();
  const page = await newPage(id);
  // Two changes go to different elements of one page, and two pages are appended at the same time.
  // Each must start from what is stored: if one wrote back an older copy, an element or a page
  // would be lost. One page and two more make the three expected below.
  await Promise.all([
    dispatch(photos.updateUserStoryPageElement(id, page, { id: words.id, content: 'At sea' })),
    dispatch(photos.updateUserStoryPageElement(id, page, { id: photo.id, content: 'user/1/a.png' })),
    newPage(id),
    newPage(id),
  ]);
  await readAgain(id);
  expect(held(id).order).toHaveLength(3);
  expect(held(id).pages![page]!.e).toMatchObject([{ content: 'user/1/a.png' }, { content: 'At sea' }]);
});

test('the picture of a story is a photo of its first page', async () => {
  const id = await newStory();
  const [first, second] = [await newPage(id), await newPage(id)];
  await putPhoto(id, second, 'later');
  // Only the page at the start of `order` gives the picture, so a photo on the second one leaves
  // it unset.
  expect(held(id).image).toBeUndefined();
  await putPhoto(id, first, 'cover');
  const path = (name: string) => `user/${auth.current()!.uid}/userpictures/${name}.png`;
  expect((await getStories())[id]!.image).toBe(path('cover'));
  expect(heldPhoto(id, first)).toMatchObject({ content: path('cover'), pos: { scale: 0.5 } });

  await dispatch(photos.clearUserStoryPageImage(id, first, photo.id));
  // The second page still has a photo, but the picture is looked for on the first page alone, so
  // it becomes empty.
  expect((await getStories())[id]!.image).toBe('');
  // Clearing also puts the place back, so the scale goes from 0.5 to 1.
  expect(heldPhoto(id, first)).toMatchObject({ content: null, uri: null, pos: { scale: 1 } });
  await dispatch(operations.deleteUserStoryPage(id, first));
  // With the first page gone, `order` starts with the second, and its photo becomes the picture.
  expect((await getStories())[id]).toMatchObject({ order: [second], image: path('later') });
});

test('a photo that could not go up stays on its page, and goes up later', async () => {
  const id = await newStory();
  const page = await newPage(id);
  // The upload meets these failures and still resolves: its error is kept in `uploader`, under the
  // page id and element id joined by a dash.
  await backend.fault({ method: 'PUT', path: '/cloud/files', status: 500, times: 4 });
  await putPhoto(id, page, 'slow');
  await readAgain(id);
  // Neither the held nor the read element has `content`, so `fileOf` keeps the local file through
  // the reading.
  expect(heldPhoto(id, page)).toMatchObject({ uri: '/var/documents/slow.jpg', content: '' });
  expect(getState().uploader[`${page}-${photo.id}`]).toMatchObject({ type: 'story', error: {} });

  await dispatch(uploads.checkErroredUploads());
  expect(heldPhoto(id, page)!.content).toMatch(/userpictures/);
  expect(getState().uploader[`${page}-${photo.id}`]).toBeUndefined();

  // Another phone has only the storage.
  await dispatch(photos.fetchUserStoryPageImage(id, page, photo.id, heldPhoto(id, page)!.content!));
  const { uri } = heldPhoto(id, page)!;
  // The file was written with the word "slow", which is four bytes.
  expect(await files.info(uri!)).toMatchObject({ size: 4 });
  await readAgain(id);
  // The fetched file outlives the reading because `lastStep` gives the same for its `uri` and for
  // the photo's `content`.
  expect(heldPhoto(id, page)).toMatchObject({ uri });
});

test('a photo whose file is gone leaves its place, and one that the member removes does not come back', async () => {
  const id = await newStory();
  const page = await newPage(id);
  // Nothing was written at this path, so the upload finds no file and the element ends with `uri`
  // null.
  await dispatch(uploads.uploadUserStoryPageImage(id, page, photo.id, '/var/documents/gone.jpg', 1));
  expect(heldPhoto(id, page)).toMatchObject({ uri: null });

  const uri = await takePhoto('removed');
  // Not awaited, so that the removal on the next line comes while the upload is under way.
  const upload = dispatch(uploads.uploadUserStoryPageImage(id, page, photo.id, uri, 1));
  dispatch(updateStoryPageElement(id, page, { id: photo.id, uri: null }));
  await upload;
  await readAgain(id);
  // The content was just read from the service, so this shows that the finished upload was not
  // written there either.
  expect(heldPhoto(id, page)).toMatchObject({ content: '' });
});

test('a photo goes up for the cover, and a picture of a page for others to see', async () => {
  const id = await newStory();
  await dispatch(operations.createAlbumCoverPageWithTemplate(id, { e: [photo] }));
  await dispatch(uploads.uploadAlbumCoverImage(id, photo.id, await takePhoto('front'), 'front'));
  expect((await getStories())[id]!.pdfCover!.e).toMatchObject([
    { content: expect.stringMatching(/front.png$/) },
  ]);
  await dispatch(photos.clearAlbumCoverImage(id, photo.id));
  expect((await getStories())[id]!.pdfCover!.e).toMatchObject([{ content: null }]);

  const snapshot = await uploadStorySnapshot(id, await takePhoto('page'), '1');
  // A plain request without the member's sign-in can read the snapshot, until the list is cleared.
  expect((await fetch(snapshot)).status).toBe(200);
  await clearStorySnapshotList(id);
  expect((await fetch(snapshot)).status).toBe(404);
});

test('of two photos that are put into one place, the last one stays', async () => {
  const id = await newStory();
  const page = await newPage(id);
  // The second photo is put without waiting for the first, so the outcome must not depend on which
  // upload ends sooner.
  await Promise.all([putPhoto(id, page, 'first'), putPhoto(id, page, 'last')]);
  await readAgain(id);
  expect(heldPhoto(id, page)!.content).toMatch(/last/);
});

test('a story goes with its 250 pages', async () => {
  const id = await newStory();
  const pages = `documents/storiesV2/${id}/pages`;
  // More than two batches of 100: `deleteStory` reads 100, 100 and 50 pages, and stops when the
  // fourth reading is empty. The pages are written straight to the backend, so the store does not
  // know them.
  await Promise.all(Array.from({ length: 250 }, (_, page) => backend.write(`${pages}/${page}`, { e: [] })));
  await dispatch(operations.deleteUserStory(id));
  expect(held(id)).toBeUndefined();
  expect(await getStories()).not.toHaveProperty(id);
  expect(await backend.read(`tables/${pages}`)).toEqual({});
});

test('what is asked of a story that is not here is left, and reported', async () => {
  const reported = jest.spyOn(monitoring, 'capture');
  // The alert is replaced and shows nothing, while `capture` is only watched and still runs.
  const told = jest.spyOn(dialogs, 'alert').mockReturnValue();
  await dispatch(operations.createUserStoryPage('gone'));
  await dispatch(photos.clearUserStoryPageImage('gone', 'page', photo.id));
  await dispatch(photos.updateAlbumCoverElement('gone', { id: words.id, content: 'Mila' }));
  // The first three calls only report. Deleting a page also tells the member, hence one alert
  // after it.
  expect(told).not.toHaveBeenCalled();
  await dispatch(operations.deleteUserStoryPage('gone', 'page'));
  expect(told).toHaveBeenCalledTimes(1);
  expect(reported.mock.calls.map(([error]) => (error as Error).message)).toEqual([
    'Story not found',
    'Story page not found',
    'Update cover element - Story not found',
    'Story not found',
  ]);
  // Some reducers would make an entry for an unknown id, so this shows that none of them was
  // reached.
  expect(held('gone')).toBeUndefined();
  // An early return inside `loading` still switches the flag off.
  expect(getState().stories.isLoading).toBe(false);
});

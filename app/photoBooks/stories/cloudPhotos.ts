import { getFirebaseStorageRef } from '@/core/backend/memberFiles';
import { getUserId } from '@/core/backend/memberId';
import { lastStep } from '@/media/files/fileUtils';
import { saveRemotePhotoToDir } from '@/media/files/photoCopies';
import { uploadFile } from '@/media/uploader/uploadFile';
import { random } from '@/platform/random';

/** Of the photos of stories on this device. */
export const STORY_FOLDER = 'Stories';

/** The record of an upload in the store. */
export const uploadOf = (pageId: string, elementId: string) => `${pageId}-${elementId}`;

/** Resolves with the photo's path in the storage. */
export async function uploadPicture(
  imageId: string,
  file: Omit<Parameters<typeof uploadFile>[0], 'ref' | 'contentType'>,
): Promise<string> {
  const ref = getFirebaseStorageRef(`user/${getUserId()}/userpictures/${imageId}.png`);
  await uploadFile({ ...file, ref, contentType: 'image/jpeg' });
  return ref.path;
}

/** Where a photo of a story stands: one of its cover has the id of the story as `pageId`. */
export interface StoryPlace {
  storyId: string;
  pageId: string;
  elementId: string;
}

/** What fails stays in the uploader. */
export const uploadPhotoForStoryPage = (
  { pageId, elementId }: StoryPlace,
  address: string,
  imageId: string = random.uuid(),
): Promise<string> =>
  uploadPicture(imageId, {
    address,
    userPictureId: elementId,
    taskId: uploadOf(pageId, elementId),
    type: 'story',
  });

/** Brings a photo to this device, and resolves with its file. */
export async function fetchUserPageImage(reference: string): Promise<string> {
  const address = await getFirebaseStorageRef(reference).downloadUrl();
  const name = lastStep(reference);
  return (await saveRemotePhotoToDir(STORY_FOLDER, name, address, undefined, true)).path;
}

const snapshotsOf = (storyId: string) => `stories/shared/${getUserId()}/${storyId}`;

/** Resolves with the address of the picture, which shows a page of the story to others. */
export async function uploadStorySnapshot(storyId: string, address: string, fileName: string) {
  const ref = getFirebaseStorageRef(`${snapshotsOf(storyId)}/${fileName}.jpg`);
  await uploadFile({ ref, address, contentType: 'image/jpeg', userPictureId: fileName });
  return ref.downloadUrl();
}

export async function clearStorySnapshotList(storyId: string): Promise<void> {
  const folder = snapshotsOf(storyId);
  const { files } = await getFirebaseStorageRef(folder).list();
  await Promise.all(files.map(({ name }) => getFirebaseStorageRef(`${folder}/${name}`).delete()));
}

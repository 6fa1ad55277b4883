import { buildConfig } from '@/platform/buildConfig';
import { cloudFiles } from '@/platform/cloudFiles';
import { random } from '@/platform/random';
import { getUserId } from './memberId';
import { path } from './path';

export const getFirebaseStorageRef = cloudFiles.ref;

/** The path of the file that a download address shows. */
export const getFirebaseReferenceKeyFromUrl = (url: string): string => cloudFiles.refFromUrl(url).path;

/** Where the signed-in member's files lie in the file storage; undefined when nobody is signed in. */
function refIn(folder: 'userpictures' | 'pictureorders', id: string) {
  const userId = getUserId();
  return userId ? cloudFiles.ref(`user/${userId}/${folder}/${id}.jpg`) : undefined;
}

export const createUserPictureReference = (userPictureId: string) => refIn('userpictures', userPictureId);

export const createPictureOrderPictureReference = (id: string = random.uuid()) => refIn('pictureorders', id);

/** "user/1/a.jpg" gives "user/1/thumb_a.jpg"; null for a path without a folder. */
export const getThumbnailReferenceKey = (file: string): string | null =>
  file.includes('/') ? file.replace(/[^/]*$/, 'thumb_$&') : null;

/** Where others hand photos to the member. */
export const getUserShareLink = (): string => `${buildConfig.get('INBOX_SHARE_URL')}/?id=${getUserId()}`;

export const getUserShareStoryLink = (storyId: string): string =>
  buildConfig.get('INBOX_SHARE_URL') + path`/story/${getUserId()}/${storyId}`;

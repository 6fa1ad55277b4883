import type { SharedPhoto } from '@/media/sharedImages/types';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { cloudFiles } from '@/platform/cloudFiles';
import { monitoring } from '@/platform/watchers';
import { getUserId } from '../memberId';
import { ServiceError } from '../ServiceError';

const THUMBNAIL = 'thumb_';

type StoredPhoto = Pick<SharedPhoto, 'name' | 'url' | 'created' | 'source' | 'folder'>;

type Place = Pick<SharedPhoto, 'source' | 'folder'>;

const folderOf = (userId: string, { source, folder }: Place) =>
  source === 'autobook' ? `user/${userId}/autobooks/${folder}` : `shared/${userId}`;

async function listPhotos(userId: string, place: Place): Promise<StoredPhoto[]> {
  const { files } = await cloudFiles.ref(folderOf(userId, place)).list();
  return files.map(({ name, url, generation }) => ({ ...place, name, url, created: generation }));
}

async function listAutoBooks(userId: string): Promise<StoredPhoto[]> {
  const { folders } = await cloudFiles.ref(`user/${userId}/autobooks`).list();
  const books = folders.map(({ name }) => listPhotos(userId, { source: 'autobook', folder: name }));
  return (await Promise.all(books)).flat();
}

async function listInbox(userId: string): Promise<SharedPhoto[]> {
  const shared = listPhotos(userId, { source: 'user', folder: '' });
  const files = (await Promise.all([listAutoBooks(userId), shared])).flat();
  const photos = files.filter(({ name }) => !name.includes(THUMBNAIL));
  const thumbnails = files.filter(({ name }) => name.includes(THUMBNAIL));
  const byPath = new Map(thumbnails.map((one) => [`${one.folder}/${one.name}`, one]));
  const ownNames = new Set(photos.map(({ name }) => THUMBNAIL + name));

  /** The photo's own thumbnail; without one, any that mentions the photo and is no other photo's. */
  const thumbnailOf = ({ name, folder }: StoredPhoto) =>
    byPath.get(`${folder}/${THUMBNAIL}${name}`) ??
    thumbnails.find((it) => it.name.includes(name) && !ownNames.has(it.name));

  return photos
    .map((photo) => {
      const thumbnail = thumbnailOf(photo) ?? photo;
      return { ...photo, thumbName: thumbnail.name, thumbUrl: thumbnail.url };
    })
    .sort((a, b) => b.created.localeCompare(a.created));
}

/** The member's inbox, newest first. */
export async function getSharedPhotos(): Promise<SharedPhoto[]> {
  const userId = getUserId();
  if (!userId) return [];
  try {
    return await listInbox(userId);
  } catch (error) {
    monitoring.capture(error, 'error');
    throw new ServiceError();
  }
}

type PhotoToDelete = Place & Pick<SharedPhoto, 'name'>;

/** Resolves with those that could not be deleted. */
export async function deleteSelectedPhotos(photos: PhotoToDelete[]): Promise<PhotoToDelete[]> {
  const userId = getUserId();
  const left: PhotoToDelete[] = [];
  for (const photo of photos) {
    const folder = folderOf(userId, photo);
    const [deletion] = await Promise.allSettled(
      [photo.name, THUMBNAIL + photo.name].map((name) => cloudFiles.ref(`${folder}/${name}`).delete()),
    );
    if (deletion?.status !== 'rejected') continue;
    const { reason } = deletion;
    if (reason instanceof Abandoned) throw reason;
    if (reason.status === 404) continue;
    console.error('A shared photo stays', reason);
    left.push(photo);
  }
  return left;
}

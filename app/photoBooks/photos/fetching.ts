import { getThumbnailReferenceKey } from '@/core/backend/memberFiles';
import { store } from '@/core/store';
import { lastStep } from '@/media/files/fileUtils';
import { queuedSaveRemotePhotoToDir, saveThumbnailOfPhoto } from '@/media/files/photoCopies';
import { incrementDownloadSizeTotal } from '@/media/uploader/slice';
import { cloudFiles } from '@/platform/cloudFiles';
import { files } from '@/platform/files';
import { pictures } from '@/platform/pictures';
import { photoBookPhotoChanged } from '../photoBooks/slice';
import type { PhotoBookPhoto } from '../photoBooks/types';
import { fileOfBook, folderOfBook, smallCopyFile, wholePhotoFile } from './bookFiles';
import { bringHere, type DevicePicture, isNotFound, NOT_FOUND } from './devicePictures';

/** From the storage of the service into the folder of a book. */
async function download(reference: string, photoBookId: string, name: string): Promise<void> {
  const address = await cloudFiles.ref(reference).downloadUrl();
  const { downloadTotal = 0 } = await queuedSaveRemotePhotoToDir(folderOfBook(photoBookId), name, address);
  store.dispatch(incrementDownloadSizeTotal(downloadTotal));
}

/** Resolves with the file of the whole photo. Only a crop needs it: everything else is drawn from the small copy. */
export async function fetchWholePhoto(photo: PhotoBookPhoto): Promise<string> {
  const { photoBookId, remoteReference } = photo;
  const file = wholePhotoFile(photo);
  const fetch = () => {
    if (remoteReference) return download(remoteReference, photoBookId, lastStep(file));
    throw Object.assign(new Error('Neither this device nor the service has the photo'), { code: NOT_FOUND });
  };
  await bringHere({ file, fetch });
  return file;
}

/** The service makes small copies of its own, some time after a photo has come. */
async function fetchSmallCopy(photo: PhotoBookPhoto): Promise<boolean> {
  const reference = getThumbnailReferenceKey(photo.remoteReference ?? '');
  if (!reference || !photo.width || (await files.info(wholePhotoFile(photo)))) return false;
  try {
    await download(reference, photo.photoBookId, lastStep(smallCopyFile(photo)));
    return true;
  } catch (error) {
    if (isNotFound(error)) return false;
    throw error;
  }
}

async function makeSmallCopy(photo: PhotoBookPhoto): Promise<void> {
  if (await fetchSmallCopy(photo)) return;
  const { identifier, photoBookId } = photo;
  const whole = await fetchWholePhoto(photo);
  const { width, height } = photo.width ? photo : await pictures.size(whole);
  await saveThumbnailOfPhoto(folderOfBook(photoBookId), `thumb_${identifier}`, whole, height, width);
  if (!photo.width) store.dispatch(photoBookPhotoChanged({ identifier, width, height }));
}

/** What a place shows of a photo: the whole, or what the member has cut out of it. */
export function pictureOf(photo: PhotoBookPhoto, croppedContent = ''): DevicePicture {
  if (!croppedContent) {
    return { file: smallCopyFile(photo), isUnmeasured: !photo.width, fetch: () => makeSmallCopy(photo) };
  }
  // A crop lies here as in the storage of the service: several books can show one photo, each with a crop of its own.
  const [name = '', photoBookId = photo.photoBookId] = croppedContent.split('/').reverse();
  return {
    file: fileOfBook(photoBookId, name),
    fetch: () => download(croppedContent, photoBookId, name),
  };
}

/** A picture that belongs to a layout. */
export function pictureOfLayout(reference: string): DevicePicture {
  const name = reference.replaceAll('/', '-');
  return { file: fileOfBook('templates', name), fetch: () => download(reference, 'templates', name) };
}

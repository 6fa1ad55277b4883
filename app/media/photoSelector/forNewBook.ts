import { parse } from 'date-fns/parse';
import { resizeImage } from '@/media/files/photoCopies';
import { files } from '@/platform/files';
import type { PictureSize } from '@/platform/pictures/types';
import { random } from '@/platform/random';
import { type DateRange, labelOf } from './forBookPage';
import { selectPhotos } from './selectPhotos';
import {
  type InboxPhoto,
  type MomentSelection,
  type SelectedPhoto,
  SelectionContext,
  SelectionType,
} from './types';

interface FreeSelection {
  /** The photos come back as copies that fit into it. */
  photoBookImageOptimization?: Partial<PictureSize>;
  inboxSharedPhotos?: InboxPhoto[];
  context?: string;
  lastSelectedAlbum?: string;
  maxPhotosToSelect?: number;
  includeScreenshots?: boolean;
  dateRange?: DateRange;
}

export interface FreelySelectedPhoto extends SelectedPhoto {
  uuid: string;
  /** In bytes; 0 when the file cannot tell. */
  originalFileSize: number;
  /** In milliseconds. */
  creationDate: number;
  /** Of the photo as it was chosen, where `uri` is a smaller copy. */
  originalUri?: string;
  /** Of that copy, in bytes. */
  resizedFileSize?: number;
}

/** Android writes the time as cameras do. */
const timeOf = (date: SelectedPhoto['creationDate'] = 0) =>
  typeof date === 'number' ? date : parse(date, 'yyyy:MM:dd HH:mm:ss', 0).getTime();

const sizeOf = async (address: string) => (await files.info(address).catch(() => undefined))?.size ?? 0;

async function makeSmaller({ uri, identifier }: SelectedPhoto, width: number, height: number) {
  const name = identifier.replaceAll('/', '-').replace(/^-/, '');
  const { newPath, newWidth, newHeight } = await resizeImage(uri, name, width, height);
  return {
    uri: newPath,
    imagePath: newPath,
    width: newWidth,
    height: newHeight,
    originalUri: uri,
    resizedFileSize: await sizeOf(newPath),
  };
}

/** What a book needs to know of a chosen photo. */
export async function describe(
  photo: SelectedPhoto,
  { width, height }: Partial<PictureSize> = {},
): Promise<FreelySelectedPhoto> {
  return {
    ...photo,
    uuid: random.uuid(),
    // An iPhone would load each photo of its library whole to tell.
    originalFileSize: await sizeOf(photo.imagePath ?? photo.uri),
    creationDate: timeOf(photo.creationDate),
    ...(width && height && (await makeSmaller(photo, width, height))),
  };
}

/** Lets the member choose photos for a new photo book. They come back oldest first. */
export async function handlePictureSelection({
  photoBookImageOptimization,
  inboxSharedPhotos,
  context = 'picture-order',
  lastSelectedAlbum,
  maxPhotosToSelect,
  includeScreenshots,
  dateRange = {},
}: FreeSelection): Promise<Omit<MomentSelection, 'photos'> & { photos: FreelySelectedPhoto[] }> {
  const { metadata, photos } = await selectPhotos({
    count: 0,
    localPictures: [],
    limitSelection: false,
    includeScreenshots,
    selectionType: SelectionType.heart,
    selectionContext: SelectionContext.photoBook,
    inboxPhotos: inboxSharedPhotos,
    monthLabel: labelOf(dateRange),
    context,
    ...dateRange,
    maxSelectionCount: maxPhotosToSelect,
    lastSelectedAlbum,
  });
  const described = await Promise.all(
    photos.map((photo) =>
      describe(photo, photoBookImageOptimization).catch((error) => {
        console.error('A chosen photo cannot be made smaller', error);
        return [];
      }),
    ),
  );
  return { metadata, photos: described.flat().sort((a, b) => a.creationDate - b.creationDate) };
}

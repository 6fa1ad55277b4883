import { parse } from 'date-fns/parse';
import { files } from '@/platform/files';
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
}

/** Android writes the time as cameras do. */
const timeOf = (date: SelectedPhoto['creationDate'] = 0) =>
  typeof date === 'number' ? date : parse(date, 'yyyy:MM:dd HH:mm:ss', 0).getTime();

async function describe(photo: SelectedPhoto): Promise<FreelySelectedPhoto> {
  const info = await files.info(photo.uri).catch(() => undefined);
  return {
    ...photo,
    uuid: random.uuid(),
    originalFileSize: info?.size ?? 0,
    creationDate: timeOf(photo.creationDate),
  };
}

/** Lets the member choose photos for a new photo book. They come back oldest first. */
export async function handlePictureSelection({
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
  const described = await Promise.all(photos.map(describe));
  return { metadata, photos: described.sort((a, b) => a.creationDate - b.creationDate) };
}

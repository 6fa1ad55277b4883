import { savePhotoToDir } from '@/media/files/photoCopies';
import { labelOf } from '@/media/photoSelector/forBookPage';
import { selectPhotos } from '@/media/photoSelector/selectPhotos';
import {
  LabelType,
  type MomentSelection,
  type SelectedPhoto,
  SelectionType,
} from '@/media/photoSelector/types';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { random } from '@/platform/random';
import { STORY_FOLDER, uploadPicture } from './cloudPhotos';
import { isImage } from './elements';
import type { StoryElement } from './types';

/** Lets the member choose a photo for each empty place of a story's page. */
export function handleNativeMomentSelection(elements: StoryElement[]): Promise<MomentSelection> {
  const templates = elements
    .filter((element) => isImage(element) && !element.content)
    .map(({ id }) => ({ elementId: id, selectionId: Number(id.replace(/\D/g, '')) }));
  return selectPhotos({
    count: templates.length,
    templates,
    localPictures: [],
    limitSelection: true,
    selectionType: SelectionType.count,
    labelType: LabelType.number,
    monthLabel: labelOf({}),
    context: 'story',
  });
}

async function bring(photo: SelectedPhoto) {
  const uuid = random.uuid();
  const uri = await savePhotoToDir(STORY_FOLDER, { ...photo, uuid });
  const content = await uploadPicture(uuid, { address: uri, userPictureId: uuid }).catch((error) => {
    if (error instanceof Abandoned) throw error;
    return '';
  });
  return { uri, content };
}

/**
 * Brings chosen photos into the storage. Resolves with their copies on this device and their paths there; one that could
 * not go up has no path yet, and goes up later from its place.
 */
export const handleSelectPictures = (photos: SelectedPhoto[]) => Promise.all(photos.map(bring));

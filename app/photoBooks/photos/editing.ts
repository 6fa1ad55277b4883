import { store } from '@/core/store';
import { tellFailure } from '@/core/tellFailure';
import { translate } from '@/core/texts/translate';
import { go, isOpen } from '@/navigation/go';
import { pictures } from '@/platform/pictures';
import type { PictureChanges } from '@/platform/pictures/types';
import { fitImageInTemplate, identityPosition } from '../layouts/geometry';
import type { LayoutTemplate, TemplateElement } from '../layouts/types';
import { emptied, positionInBook } from '../model/placing';
import { selectPageOrCover, selectPhotoByIdentifier } from '../photoBooks/selectors';
import { photoBookElementChanged, photoBookPhotoChanged } from '../photoBooks/slice';
import type { PhotoBook, PhotoBookElement, PhotoBookPhoto } from '../photoBooks/types';
import { fileOfBook, getPhotoBooksPicturesRef } from './bookFiles';
import { isNotFound } from './devicePictures';
import { fetchWholePhoto } from './fetching';

/** A photo in its place on a page. */
export interface PlacedPhoto {
  photo: PhotoBookPhoto;
  place: TemplateElement;
  template: LayoutTemplate;
  photoBook: PhotoBook;
  /** Empty for the cover. */
  pageId: string;
}

/** Another photo may have come into the place since the member began. */
function change({ photo, photoBook, pageId, place }: PlacedPhoto, changes: Partial<PhotoBookElement>): void {
  const page = selectPageOrCover(store.getState(), photoBook.id, pageId);
  if (page?.e.find(({ id }) => id === place.id)?.content !== photo.identifier) return;
  store.dispatch(
    photoBookElementChanged({ photoBookId: photoBook.id, pageId, elementId: place.id, changes }),
  );
}

/** The crop fills the whole place at 2480 pixels across a page of 850 units: 300 dots per inch on 21 centimetres. */
const PIXELS_PER_UNIT = 2480 / 850;

const QUALITY = 95;

/** What an older release has cropped does not tell the size of its photo. */
async function measured(placed: PlacedPhoto): Promise<PlacedPhoto> {
  const { photo } = placed;
  if (photo.width && photo.height) return placed;
  const size = await pictures.size(await fetchWholePhoto(photo));
  store.dispatch(photoBookPhotoChanged({ identifier: photo.identifier, ...size }));
  return { ...placed, photo: { ...photo, ...size } };
}

const tellPhotoFailure = (error: unknown) =>
  tellFailure(error, isNotFound(error) ? translate('app_photobooks:photo.imageNotFound.label') : undefined);

async function keepCrop(placed: PlacedPhoto, file: string, changes: PictureChanges): Promise<void> {
  const { photo, photoBook, pageId, place } = placed;
  const { identifier, width, height } = photo;
  const seconds = Math.floor(Date.now() / 1000);
  const name = `${['crop', pageId, place.id, identifier, seconds].join('_')}.jpg`;
  await pictures.change(file, changes, fileOfBook(photoBook.id, name), { type: 'jpeg', quality: QUALITY });
  if (!isOpen('PhotoCropper')) return;
  const { unsentCrops = [] } = selectPhotoByIdentifier(store.getState(), identifier) ?? {};
  store.dispatch(photoBookPhotoChanged({ identifier, unsentCrops: [...unsentCrops, name] }));
  change(placed, {
    croppedContent: getPhotoBooksPicturesRef(photoBook.id, name),
    pos: { ...identityPosition, width, height },
  });
}

/** Lets the member cut out what the place shows. */
export async function cropPhotoBookImage(chosen: PlacedPhoto): Promise<void> {
  try {
    const placed = await measured(chosen);
    const file = await fetchWholePhoto(placed.photo);
    const { width, height } = placed.place.position;
    go('PhotoCropper', {
      photo: { uri: `file://${file}`, ...(await pictures.size(file)) },
      cropSize: () => ({
        width: Math.round(width * PIXELS_PER_UNIT),
        height: Math.round(height * PIXELS_PER_UNIT),
      }),
      onDone: (changes) =>
        keepCrop(placed, file, changes).then(
          () => true,
          (error) => {
            tellFailure(error);
            return false;
          },
        ),
    });
  } catch (error) {
    tellPhotoFailure(error);
  }
}

/** Shows the whole photo in its place, uncropped. */
export async function fitPhoto(chosen: PlacedPhoto): Promise<void> {
  try {
    const placed = await measured(chosen);
    const { photo, place, template, photoBook } = placed;
    const { width, height } = photo;
    const position = { ...fitImageInTemplate(place, height, width), width, height };
    change(placed, { croppedContent: '', pos: positionInBook(photoBook, template, place, position) });
  } catch (error) {
    tellPhotoFailure(error);
  }
}

export const removePhoto = (placed: PlacedPhoto): void => change(placed, emptied);

import { useEffect, useState } from 'react';
import { IStoryStatus } from '@/core/enumerations';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import { layoutsLoaded } from '@/photoBooks/layouts/slice';
import { createPageFromTemplate, createPhotoBookFromTemplate } from '@/photoBooks/model/building';
import { selectPhotoBookById, selectPhotoBookPageById } from '@/photoBooks/photoBooks/selectors';
import {
  photoBookChanged,
  photoBookElementChanged,
  photoBookPagesAdded,
} from '@/photoBooks/photoBooks/slice';
import { fitPhoto } from '@/photoBooks/photos/editing';
import { handleSelectPicturesForPhotoBook } from '@/photoBooks/photos/placing';
import { PhotoBookPageView } from '@/photoBooks/views/PhotoBookPageView';
import { contents } from '@/platform/files/contents';
import { bookLayouts } from '../../../backend/photoBooks/layouts';
import { drawTellingPhoto, photoSize, placedPhotos } from '../placedPhotos';
import { Section } from '../Section';

const templates = Object.fromEntries(bookLayouts.map((template) => [template.id, template]));
const template = templates['classic-page-07']!;
const uri = '/var/documents/telling.jpg';

/** A spread with one photo in four places, put there as a member does it. */
async function makeBook(): Promise<{ photoBookId: string; pageId: string }> {
  store.dispatch(layoutsLoaded(templates));
  await contents.write(uri, await drawTellingPhoto());
  const photoBook = createPhotoBookFromTemplate(templates, 'classic', 'member');
  const page = createPageFromTemplate(template);
  const at = { photoBookId: photoBook.id, pageId: page.id };
  store.dispatch(photoBookChanged(photoBook));
  store.dispatch(photoBookPagesAdded({ ...at, pages: [page] }));
  const chosen = placedPhotos.map(({ id }) => ({
    ...photoSize,
    uri,
    identifier: id,
    album: '',
    imageId: id,
  }));
  await store.dispatch(handleSelectPicturesForPhotoBook({ ...at, photos: chosen }));
  const { photos, photoBookPages } = store.getState().photoBooks;
  for (const { id, isFitted, pos } of placedPhotos) {
    const { content = '' } = photoBookPages[page.id]?.e.find((element) => element.id === id) ?? {};
    const place = template['pdf-square'].elements.find((element) => element.id === id)!;
    if (isFitted) fitPhoto({ photo: photos[content]!, photoBook, template, place, pageId: page.id });
    if (pos) store.dispatch(photoBookElementChanged({ ...at, elementId: id, changes: { pos } }));
  }
  // Nothing of a closed book is on its way.
  store.dispatch(photoBookChanged({ id: photoBook.id, status: IStoryStatus.Closed }));
  return at;
}

export function PlacedPhotos() {
  const [at, setAt] = useState<{ photoBookId: string; pageId: string }>();
  useEffect(() => {
    makeBook().then(setAt);
  }, []);
  const photoBook = useAppSelector((state) => selectPhotoBookById(state, at?.photoBookId));
  const page = useAppSelector((state) => selectPhotoBookPageById(state, at?.pageId));
  return (
    <Section title="Photos in their places">
      {page && (
        <PhotoBookPageView
          editing
          viewType="EDIT"
          viewWidth={350}
          viewHeight={175}
          template={template}
          photoBook={photoBook}
          page={page}
        />
      )}
    </Section>
  );
}

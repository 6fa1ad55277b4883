import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { IStoryStatus } from '@/core/enumerations';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import { layoutsLoaded } from '@/photoBooks/layouts/slice';
import {
  createPageFromTemplate,
  createPhotoBookFromTemplate,
  getCoverPage,
  migrateElementsToNewLayout,
} from '@/photoBooks/model/building';
import { filledWith } from '@/photoBooks/model/placing';
import { selectPhotoBookById, selectPhotoBookPagesByPhotoBook } from '@/photoBooks/photoBooks/selectors';
import { photoBookChanged, photoBookPagesAdded } from '@/photoBooks/photoBooks/slice';
import {
  type PhotoBook,
  type PhotoBookPage,
  type PhotoBookPhoto,
  ResourceState,
} from '@/photoBooks/photoBooks/types';
import { smallCopyFile } from '@/photoBooks/photos/bookFiles';
import { PhotoBookCoverPreview } from '@/photoBooks/views/PhotoBookCoverPreview';
import { PhotoBookPageView } from '@/photoBooks/views/PhotoBookPageView';
import { ResourceStateIndicator } from '@/photoBooks/views/ResourceStateIndicator';
import { TiltedCoverPreview } from '@/photoBooks/views/TiltedCoverPreview';
import { contents } from '@/platform/files/contents';
import { bookLayouts } from '../../../backend/photoBooks/layouts';
import { drawnPhoto } from '../drawnPhoto';
import { Section } from '../Section';

const templates = Object.fromEntries(bookLayouts.map((template) => [template.id, template]));
const width = 350;

/** Lying and standing by turns. */
const photoOf = (photoBookId: string, number: number): PhotoBookPhoto => ({
  identifier: `photo-${number}`,
  photoBookId,
  extension: 'jpg',
  width: number % 2 ? 300 : 400,
  height: number % 2 ? 400 : 300,
});

function filled(book: PhotoBook, page: PhotoBookPage): PhotoBookPage {
  const template = templates[page.tId]!;
  let number = 0;
  return {
    ...page,
    e: page.e.map((element) => {
      const place = template['pdf-square'].elements.find(({ id }) => id === element.id)!;
      if (element.editable === false) return element;
      if (element.type === 'text') return { ...element, content: 'Written by the member' };
      number += 1;
      return { ...element, ...filledWith(photoOf(book.id, number), place, template, book) };
    }),
  };
}

/** The record of one is there and its file is not; of the other there is nothing. */
const lost = ['lost', 'unknown'];

/** A book with a spread of each layout, which all hold the same photos. */
async function makeBook(): Promise<string> {
  store.dispatch(layoutsLoaded(templates));
  const book = createPhotoBookFromTemplate(templates, 'classic', 'member');
  const photos = Array.from({ length: 8 }, (_, index) => photoOf(book.id, index + 1));
  await Promise.all(
    photos.map(async (photo, index) => {
      const picture = await (await fetch(drawnPhoto(index, photo.width, photo.height))).blob();
      await contents.write(smallCopyFile(photo), picture);
    }),
  );
  store.dispatch(
    photoBookChanged({ ...book, status: IStoryStatus.Closed, pdfCover: filled(book, book.pdfCover!) }),
  );
  const pages = bookLayouts
    .filter(({ type }) => type === 'page')
    .map((template) => filled(book, createPageFromTemplate(template)));
  store.dispatch(
    photoBookPagesAdded({
      photoBookId: book.id,
      pages,
      photos: [...photos, { ...photoOf(book.id, 1), identifier: 'lost' }],
    }),
  );
  return book.id;
}

const size = { viewWidth: width, viewHeight: width / 2 };

function Book({ id }: { id: string }) {
  const book = useAppSelector((state) => selectPhotoBookById(state, id))!;
  const pages = useAppSelector((state) => selectPhotoBookPagesByPhotoBook(state, book));
  const [photo, words] = [templates['classic-page-02']!, templates['classic-page-09']!];
  return (
    <>
      <Section title="Spreads">
        {pages.map((page, index) => (
          <PhotoBookPageView
            key={page.id}
            {...size}
            template={templates[page.tId]!}
            photoBook={book}
            page={page}
            pageIndex={index + 1}
            showWarningsAndPageNumbers
          />
        ))}
      </Section>
      <Section title="Spreads in work">
        <PhotoBookPageView
          {...size}
          editing
          showWarningsAndPageNumbers
          pageIndex={1}
          template={words}
          photoBook={{ ...book, status: IStoryStatus.Ready }}
          page={createPageFromTemplate(words)}
        />
        <PhotoBookPageView
          {...size}
          cover
          hasEditedCover
          showWarningsAndPageNumbers
          template={templates['classic2-cover']!}
          photoBook={{ ...book, status: IStoryStatus.Ready }}
          page={getCoverPage(templates, 'classic')}
        />
        <PhotoBookPageView
          {...size}
          template={templates[pages[1]!.tId]!}
          photoBook={{ ...book, status: IStoryStatus.Pending }}
          page={pages[1]}
        />
        <PhotoBookPageView
          {...size}
          template={photo}
          photoBook={book}
          page={{ ...pages[0]!, e: pages[0]!.e.map((one) => ({ ...one, content: 'preparing' })) }}
        />
      </Section>
      <Section title="Photos that cannot be drawn">
        <PhotoBookPageView
          {...size}
          template={photo}
          photoBook={book}
          page={{ ...pages[0]!, e: pages[0]!.e.map((one, index) => ({ ...one, content: lost[index]! })) }}
        />
      </Section>
      <Section title="Samples of layouts">
        {bookLayouts
          .filter(({ type }) => type === 'page')
          .map((template) => (
            <PhotoBookPageView key={template.id} {...size} template={template} />
          ))}
      </Section>
      <Section title="Covers">
        <View style={styles.row}>
          {bookLayouts
            .filter(({ type }) => type === 'cover')
            .map((template) => (
              <PhotoBookPageView
                key={template.id}
                cover
                onePage
                viewWidth={165}
                viewHeight={165}
                template={template}
                photoBook={book}
                page={migrateElementsToNewLayout(book.pdfCover!, template['pdf-square'])}
              />
            ))}
          <PhotoBookCoverPreview photoBookId={id} style={styles.preview} />
        </View>
        <TiltedCoverPreview photoBookId={id} />
      </Section>
    </>
  );
}

function States() {
  return (
    <View style={styles.row}>
      {Object.values(ResourceState).map((state) => (
        <View key={state} style={styles.state}>
          <PrimaryText type="label">{state}</PrimaryText>
          <ResourceStateIndicator state={state} syncPercent={40} />
        </View>
      ))}
    </View>
  );
}

export function PhotoBooks() {
  const [id, setId] = useState<string>();
  useEffect(() => {
    makeBook().then(setId);
  }, []);
  return (
    <>
      {id && <Book id={id} />}
      <Section title="On the way to the service">
        <States />
      </Section>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  preview: { width: 90 },
  state: { width: 100, height: 60 },
});

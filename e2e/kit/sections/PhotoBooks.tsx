import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonSecondary } from '@/components/buttons';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { IStoryStatus } from '@/core/enumerations';
import { useAppSelector } from '@/core/store/hooks';
import { PhotoBookNavBarIcon } from '@/navigation/tabBar/tabIcons';
import {
  createPageFromTemplate,
  getCoverPage,
  migrateElementsToNewLayout,
} from '@/photoBooks/model/building';
import { calculateEmptyPages } from '@/photoBooks/model/pages';
import { selectPhotoBookById, selectPhotoBookPagesByPhotoBook } from '@/photoBooks/photoBooks/selectors';
import { ResourceState } from '@/photoBooks/photoBooks/types';
import { PhotoBookCoverPreview } from '@/photoBooks/views/PhotoBookCoverPreview';
import { PhotoBookPageView } from '@/photoBooks/views/PhotoBookPageView';
import { ResourceStateIndicator } from '@/photoBooks/views/ResourceStateIndicator';
import { TiltedCoverPreview } from '@/photoBooks/views/TiltedCoverPreview';
import { PhotoBookIncompleteModal } from '@/screens/PhotoBookDetails/PhotoBookIncompleteModal';
import { productSelector } from '@/shop/shop/selectors';
import { LARGE_BOOK, POCKET_BOOK } from '@/shop/shop/skuGroups';
import { bookLayouts } from '../../../backend/photoBooks/layouts';
import { Section } from '../Section';
import { makeBook, makeUnsentBook, spreads, templates } from '../sampleBooks';

const width = 350;

/** The record of one is there and its file is not; of the other there is nothing. */
const lost = ['lost', 'unknown'];

const size = { viewWidth: width, viewHeight: width / 2 };

function Book({ id }: { id: string }) {
  // All of them would hold up every other test of the page.
  const [shown, setShown] = useState(3);
  const book = useAppSelector((state) => selectPhotoBookById(state, id))!;
  const pages = useAppSelector((state) => selectPhotoBookPagesByPhotoBook(state, book));
  const [photo, words] = [templates['classic-page-02']!, templates['classic-page-09']!];
  return (
    <>
      <Section title="Spreads">
        <ButtonSecondary onPress={() => setShown(spreads.length)}>Show every layout</ButtonSecondary>
        {pages.slice(0, shown).map((page, index) => (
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
        {spreads.slice(0, shown).map((template) => (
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

/** One spread that goes up and one that could not, in the list and in the editor. */
function Unsent({ id }: { id: string }) {
  const book = useAppSelector((state) => selectPhotoBookById(state, id))!;
  const pages = useAppSelector((state) => selectPhotoBookPagesByPhotoBook(state, book));
  return (['PAGE-LIST', 'EDIT'] as const).map((viewType) =>
    pages.map((page, index) => (
      <PhotoBookPageView
        key={page.id}
        {...size}
        viewType={viewType}
        template={templates[page.tId]!}
        photoBook={book}
        page={page}
        pageIndex={index + 1}
        showRemoteResourceState
        showWarningsAndPageNumbers
      />
    )),
  );
}

/** A book that is too thin would be ordered with white pages: no screen offers that yet. */
function Incomplete({ id }: { id: string }) {
  const missingPages = useAppSelector((state) =>
    calculateEmptyPages(
      selectPhotoBookById(state, id)!,
      productSelector(state, POCKET_BOOK),
      productSelector(state, LARGE_BOOK),
    ),
  );
  return (
    <PhotoBookIncompleteModal
      photoBookId={id}
      context="pages"
      missingPages={missingPages}
      editHandler={() => {}}
      nevermindHandler={() => {}}
    />
  );
}

export function PhotoBooks() {
  const [id, setId] = useState<string>();
  const [unsentId, setUnsentId] = useState<string>();
  useEffect(() => {
    makeBook().then((made) => {
      setId(made);
      setUnsentId(makeUnsentBook());
    });
  }, []);
  return (
    <>
      {id && <Book id={id} />}
      <Section title="On the way to the service">
        <States />
        {unsentId && <Unsent id={unsentId} />}
      </Section>
      <Section title="A book with too few pages">{unsentId && <Incomplete id={unsentId} />}</Section>
      <Section title="A tab for photo books">
        <PhotoBookNavBarIcon stroke={useTable()['themed-text']} />
      </Section>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  preview: { width: 90 },
  state: { width: 100, height: 60 },
});

/*
 * Makes a story with one page from a fixed template and shows that page with its editing parts. A
 * press on the gallery item signs in if needed, stores the story and its page, and hands their two
 * ids on as a Place. From then on the page is read from the store by these ids, so a chosen photo
 * gets to the view through a dispatch. The context carries the state that the elements and the
 * date picker share.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonSecondary } from '@/components/buttons';
import { DatePicker, type DatePickerResult } from '@/components/DatePicker';
import { failureToast } from '@/components/toasts/failures';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import type { TemplateElement } from '@/photoBooks/layouts/types';
import { handleNativeMomentSelection, handleSelectPictures } from '@/photoBooks/stories/choosingPhotos';
import { addStory } from '@/photoBooks/stories/cloudStories';
import { createUserStoryPageWithTemplate } from '@/photoBooks/stories/operations';
import { updateUserStoryPageElement } from '@/photoBooks/stories/photoOperations';
import { StoryContext, type StoryEditor } from '@/photoBooks/stories/StoryContext';
import { storyPageSelector, storySelector } from '@/photoBooks/stories/selectors';
import { createStory, updateStoryPageElement } from '@/photoBooks/stories/slice';
import { convertPageTemplateElements } from '@/photoBooks/stories/templateElements';
import type { StoryPage as StoryPageRecord } from '@/photoBooks/stories/types';
import { ElementPositioning } from '@/photoBooks/stories/views/ElementPositioning';
import { ListItem } from '@/photoBooks/stories/views/ListItem';
import { auth } from '@/platform/auth';
import { contents } from '@/platform/files/contents';
import { drawnPhoto } from '../drawnPhoto';
import { Section } from '../Section';
import { SelectorScreen } from '../SelectorScreen';

/**
 * In points. The template is given as 450 * 5 = 2250 units high, and 1500 units fit the width:
 * image-01 runs from 100 to 1400, which is 20 to 280 points and leaves the same margin on both
 * sides.
 */
const [width, viewHeight] = [300, 450];

/**
 * What the three text elements have in common. `as const` keeps 'text' and 'center' as literals,
 * which the type TemplateElement needs.
 */
const text = { type: 'text', textAlign: 'center', textAlignVertical: 'center', color: '#333333' } as const;

/** Five units for each point. */
const elements: TemplateElement[] = [
  { id: 'image-01', type: 'image', position: { top: 100, left: 100, width: 1300, height: 1000 } },
  { id: 'image-02', type: 'image', position: { top: 1200, left: 100, width: 600, height: 600 } },
  {
    ...text,
    id: 'text-01',
    position: { top: 1200, left: 800, width: 600, height: 300 },
    fontFamily: 'Bryant',
    textTransform: 'uppercase',
    fontSize: 80,
  },
  {
    ...text,
    id: 'text-02',
    position: { top: 1600, left: 800, width: 600, height: 150 },
    format: 'date',
    fontSize: 80,
  },
  {
    ...text,
    id: 'text-03',
    position: { top: 1950, left: 100, width: 1300, height: 150 },
    editable: false,
    content: 'Belongs to the layout',
    fontFamily: 'Subtitle',
    fontSize: 80,
  },
];

/**
 * The two ids that lead to a page in the store. The page itself is not kept here, as a copy would
 * miss later changes.
 */
interface Place {
  storyId: string;
  pageId: string;
}

/**
 * The order matters: a member first, then the story, then its page, since each step uses what the
 * one before it gave. Every call makes another story, and a failure at any step rejects the
 * promise, which the caller turns into a toast.
 */
async function makePage(): Promise<Place> {
  // A member who is already signed in is kept, so a second press adds a story to the same account.
  if (!auth.current()) await auth.signInAnonymously();
  const story = await addStory('Mila');
  const storyId = story.id!;
  // The story is put into the store before the page is made for its id, and the page's id is read
  // back from that same story below.
  store.dispatch(createStory(story));
  const e = convertPageTemplateElements(elements, 'kinderloom-page-20', '31-01-2024');
  await store.dispatch(createUserStoryPageWithTemplate(storyId, { tId: 'kinderloom-page-20', e }));
  // The new story has just this page, so its id is the first in the order. Awaiting the dispatch
  // above is what makes it present here.
  return { storyId, pageId: storySelector(storyId)(store.getState())!.order![0]! };
}

/** What the editor's screen does: a photo that was chosen stands in its place at once. */
const choosePhoto =
  ({ storyId, pageId }: Place) =>
  async (id: string, done: () => void) => {
    // Named after page and element, so another photo for the same place is written to the same
    // path.
    const uri = `/var/documents/${pageId}-${id}.jpg`;
    // The file is written before the store names it; the other way round, the view could ask for a
    // file that is not there yet.
    await contents.write(uri, await (await fetch(drawnPhoto(3, 1600, 1200))).blob());
    store.dispatch(updateStoryPageElement(storyId, pageId, { id, uri }));
    done();
  };

/** Photos for all places that are empty, chosen at once. */
async function fillPage({ storyId, pageId }: Place, page: StoryPageRecord): Promise<void> {
  // Takes the page's elements and gives the chosen photos, each with the id of the image element
  // it is meant for.
  const { photos } = await handleNativeMomentSelection(page.e);
  const copies = await handleSelectPictures(photos);
  // Photos and copies belong together by index: photos[1] gets copies[1]. The updates run one
  // after the other, so a failing one stops the loop and leaves the earlier places filled.
  for (const [index, { imageId = '' }] of photos.entries()) {
    await store.dispatch(updateUserStoryPageElement(storyId, pageId, { id: imageId, ...copies[index] }));
  }
}

/**
 * Holds the state that StoryContext offers to the views of a page. It lives as long as the
 * StoryPage that calls it, so a new page starts with its date picker closed.
 */
function useEditor(storyId: string): StoryEditor {
  const [isEditingPage, setEditingPage] = useState(false);
  const [displayDatePicker, setDisplayDatePicker] = useState(false);
  const [datePickerDate, setDatePickerDate] = useState(() => new Date());
  // The handler is wrapped in an object because a React state setter calls a bare function given
  // to it and stores the result instead of the function.
  const [picker, setPicker] = useState({ select: (_: DatePickerResult) => {} });
  // Keeps the same context value between renders until one of the listed values changes; otherwise
  // each render of the page would also render every reader of the context. The setters are stable
  // and need no place in the list.
  return useMemo(
    () => ({
      story: { id: storyId },
      isEditingPage,
      setEditingPage,
      displayDatePicker,
      setDisplayDatePicker,
      datePickerDate,
      setDatePickerDate,
      onSelectDatePicker: picker.select,
      // A view leaves its own handler here, and the date picker below the page then calls it with
      // the chosen date.
      setOnSelectDatePicker: (select) => setPicker({ select }),
    }),
    [storyId, isEditingPage, displayDatePicker, datePickerDate, picker],
  );
}

/**
 * Draws by the template, not by the page: for each template element it looks up the page's element
 * with the same id, which may be undefined. The buttons below act on the page as it was at the
 * last render.
 */
function StoryPage({ place }: { place: Place }) {
  const page = useAppSelector((state) => storyPageSelector(state, place.storyId, place.pageId));
  // Id of the element being edited, shared by all of them so that one at most is active. The empty
  // string matches no template id, which is how 'Let go' ends the editing.
  const [activeElement, setActiveElement] = useState('');
  const editor = useEditor(place.storyId);
  // The hooks stand above this return, since React needs them to run in the same order on every
  // render.
  if (!page) return null;
  return (
    <StoryContext value={editor}>
      <View testID="story_page" style={styles.page}>
        {elements.map((templateElement) => (
          <ElementPositioning
            key={templateElement.id}
            page={page}
            element={page.e.find(({ id }) => id === templateElement.id)}
            viewHeight={viewHeight}
            template={{ height: viewHeight * 5 }}
            templateElement={templateElement}
            activeElement={activeElement}
            setActiveElement={setActiveElement}
            handleNativeMomentSelection={choosePhoto(place)}
          />
        ))}
      </View>
      <ButtonSecondary onPress={() => setActiveElement('')}>Let go</ButtonSecondary>
      <ButtonSecondary onPress={() => fillPage(place, page).catch(failureToast)}>
        Choose photos
      </ButtonSecondary>
      <SelectorScreen />
      {editor.displayDatePicker && (
        <DatePicker display date={editor.datePickerDate} onSelectDate={editor.onSelectDatePicker} />
      )}
    </StoryContext>
  );
}

const gallery = { id: 'kdl', title: 'Kinderloom', label: 'New', imageUrl: '', count: 35 };

export function Stories() {
  // Undefined until the first page is made. Since the page's id is also the key of StoryPage,
  // another press gives a fresh editor in place of the old one's state.
  const [place, setPlace] = useState<Place>();
  return (
    <Section title="Stories">
      <View style={styles.gallery}>
        <ListItem
          type="style"
          item={{ ...gallery, imageUrl: drawnPhoto(5, 340, 200) }}
          onPress={() => makePage().then(setPlace, failureToast)}
        />
      </View>
      {place && <StoryPage key={place.pageId} place={place} />}
    </Section>
  );
}

const styles = StyleSheet.create({
  page: { width, height: viewHeight, backgroundColor: 'white' },
  // As high as whole points: what comes below is compared pixel by pixel.
  gallery: { width: 340 },
});

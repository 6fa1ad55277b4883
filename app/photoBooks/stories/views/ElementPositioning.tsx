/*
 * Puts one place of a layout on the screen and chooses what goes into it. `ElementPositioning`
 * turns layout units into points, then shows fixed content where the layout forbids editing and an
 * editor elsewhere. `Editable` binds the ids of story and page into the callbacks for the text or
 * photo editor, so that those editors need to name only the element.
 */
import { type Dispatch, type SetStateAction, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text/Text';
import { failureToast } from '@/components/toasts/failures';
import { useAppDispatch } from '@/core/store/hooks';
import { clearUploaderItem } from '@/media/uploader/slice';
import type { TemplateElement, TemplateLayout } from '../../layouts/types';
import { LayoutPicture } from '../../views/LayoutPicture';
import { uploadOf } from '../cloudPhotos';
import {
  clearUserStoryPageImage,
  fetchUserStoryPageImage,
  updateUserStoryPageElement,
} from '../photoOperations';
import { StoryContext } from '../StoryContext';
import type { ElementChanges, StoryElement, StoryPage } from '../types';
import { uploadUserStoryPageImage } from '../uploadOperations';
import { fallbackText } from './elementTexts';
import { PhotoEditor } from './PhotoEditor';
import { TextEditor, textStyle } from './TextEditor';

interface ElementPositioningProps {
  page: StoryPage;
  /** Missing for a place that the page does not know: it stays empty. */
  element?: StoryElement;
  /** Of the page, in points. */
  viewHeight: number;
  /** The id of the element in hand; empty for none. */
  activeElement: string;
  template: Pick<TemplateLayout, 'height'>;
  templateElement: TemplateElement;
  setActiveElement: Dispatch<SetStateAction<string>>;
  /** Calls `done` when the member has chosen a photo for the place, or not. */
  handleNativeMomentSelection: (elementId: string, done: () => void) => void;
}

/** A place of a layout on a story's page, with what the member has put there. */
export function ElementPositioning(props: ElementPositioningProps) {
  const { viewHeight, template, templateElement } = props;
  const { top, left, width, height } = templateElement.position;
  // Layout units for each point: a layout 3000 high in a view of 600 gives 5, so a place 1000 wide
  // becomes 200 points. The height alone sets the ratio for both directions, which keeps the
  // proportions.
  const ratio = template.height / viewHeight;
  // A measure that the layout leaves out counts as 0.
  const size = { width: (width || 0) / ratio, height: (height || 0) / ratio };
  return (
    <View style={[styles.place, size, { top: (top || 0) / ratio, left: (left || 0) / ratio }]}>
      {templateElement.editable === false ? (
        <Fixed {...props} ratio={ratio} />
      ) : (
        props.element && <Editable {...props} element={props.element} ratio={ratio} size={size} />
      )}
    </View>
  );
}

/**
 * A fixed picture comes from the layout's own content, not from the page. The page is only handed
 * to `fallbackText` for the wording of a fixed text.
 */
const Fixed = ({ page, templateElement: place, ratio }: ElementPositioningProps & { ratio: number }) =>
  place.type === 'image' ? (
    <LayoutPicture reference={place.content} />
  ) : (
    <Text allowFontScaling={false} style={textStyle(place, ratio)}>
      {fallbackText(place, page)}
    </Text>
  );

/**
 * Here `element` is required: a place without one is not rendered as editable at all.
 */
interface EditableProps extends ElementPositioningProps {
  element: StoryElement;
  ratio: number;
  size: { width: number; height: number };
}

/**
 * The rest props in `editor` carry the element, the id in hand and its setter on to whichever
 * editor is shown.
 */
function Editable({ page, templateElement, ratio, size, ...editor }: EditableProps) {
  const dispatch = useAppDispatch();
  const storyId = useContext(StoryContext).story.id ?? '';
  const pageId = page.id ?? '';
  // Nobody waits for this update, so its failure has to be caught here, where it becomes a toast.
  const update = (element: ElementChanges) => {
    dispatch(updateUserStoryPageElement(storyId, pageId, element)).catch(failureToast);
  };
  if (templateElement.type === 'text') {
    return (
      <TextEditor
        {...editor}
        templateElement={templateElement}
        elHeight={size.height}
        ratioMultiplier={ratio}
        created={page.created}
        handleUpdateElement={update}
      />
    );
  }
  return (
    <PhotoEditor
      {...editor}
      {...size}
      ratioMultiplier={ratio}
      handleUpdateElement={update}
      handleDeletePhoto={async (id) => {
        // The uploader's item goes only after the photo was removed. If the removal fails, the
        // item stays and the error passes to `PhotoEditor`, which shows it.
        await dispatch(clearUserStoryPageImage(storyId, pageId, id));
        dispatch(clearUploaderItem(uploadOf(pageId, id)));
      }}
      handleUploadImage={(id, uri, scale) =>
        dispatch(uploadUserStoryPageImage(storyId, pageId, id, uri, scale))
      }
      handleFetchImage={(id, content) => dispatch(fetchUserStoryPageImage(storyId, pageId, id, content))}
    />
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', overflow: 'hidden' } });

import { StyleSheet, View } from 'react-native';
import { PhotoIconSmall } from '@/components/Icons/PhotoIconSmall';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { getColor } from '@/components/theme/colors';
import { IStoryStatus } from '@/core/enumerations';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { selectCurrentUploadItemProgress } from '@/media/uploader/slice';
import { identityPosition } from '../layouts/geometry';
import type { ImageElement } from '../layouts/types';
import { positionOnPage } from '../model/placing';
import { type PhotoBookElement, ResourceState } from '../photoBooks/types';
import { selectElementState } from '../sync/resourceStates';
import { LayoutPicture } from './LayoutPicture';
import { PhotoBookImageView } from './PhotoBookImageView';
import { PhotoBookPageViewType, useDrawnPage, useTabIndex } from './PhotoBookPageContext';
import { ResourceStateIndicator } from './ResourceStateIndicator';
import { usePhotoActions } from './usePhotoActions';

interface ImagePlaceProps {
  place: ImageElement;
  size: { width: number; height: number };
}

/** "image-03" is the third place for a photo. */
const numberOf = ({ id }: ImageElement) => Number(id.split('-')[1]);

export function ImagePlace({ place, size }: ImagePlaceProps) {
  const { page, editing } = useDrawnPage();
  const element = page?.e.find(({ id }) => id === place.id);
  const isOwn = page !== undefined && place.editable !== false;
  if (!isOwn) return <LayoutPicture reference={element?.content || place.content} />;
  const content = element?.content ? (
    <Photo place={place} element={element} size={size} />
  ) : (
    <Empty number={numberOf(place)} />
  );
  if (!editing) return <View style={styles.place}>{content}</View>;
  return (
    <Press place={place} element={element}>
      {content}
    </Press>
  );
}

interface PressProps {
  place: ImageElement;
  element?: PhotoBookElement;
  children: React.ReactNode;
}

function Press({ place, element, children }: PressProps) {
  const press = usePhotoActions(place, element);
  const tabIndex = useTabIndex(place);
  const name = `${translate('app_common:photo')} ${numberOf(place)}`;
  const action = translate('app_stories:PhotoPlaceholder.addPhoto.label');
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={element?.content ? name : `${name}, ${action}`}
      tabIndex={tabIndex}
      onPress={press}
      style={styles.place}
    >
      {children}
    </Pressable>
  );
}

function Photo({ place, element, size }: ImagePlaceProps & { element: PhotoBookElement }) {
  const { photoBook, page, template, viewType } = useDrawnPage();
  const at = { photoBookId: photoBook?.id ?? '', pageId: page?.id ?? '', elementId: place.id };
  const state = useAppSelector((root) => selectElementState(root, at));
  const progress = useAppSelector(selectCurrentUploadItemProgress(element.content));
  const position = element.pos ?? identityPosition;
  // In the list, the page says that something on it could not be sent.
  const isStateShown =
    viewType === PhotoBookPageViewType.Edit ||
    (viewType === PhotoBookPageViewType.PageList && state !== ResourceState.Error);
  return (
    <>
      <PhotoBookImageView
        element={element}
        position={photoBook ? positionOnPage(photoBook, template, place, position) : position}
        place={place}
        size={size}
      />
      {isStateShown && <ResourceStateIndicator state={state} syncPercent={progress} />}
    </>
  );
}

function Empty({ number }: { number: number }) {
  const { photoBook, hideImagePlaceholderElements } = useDrawnPage();
  // It was printed white.
  if (photoBook?.status === IStoryStatus.Closed) return null;
  return (
    <View style={[styles.place, styles.empty]}>
      {!hideImagePlaceholderElements && (
        <>
          <PhotoIconSmall stroke={getColor('DARK_GRAY')} />
          <PrimaryText type="label" fill={getColor('DARK_GRAY')}>
            {number}
          </PrimaryText>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: '100%', height: '100%', overflow: 'hidden' },
  empty: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#FCF4ED' },
});

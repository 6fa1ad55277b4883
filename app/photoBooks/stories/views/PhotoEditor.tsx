/*
 * Decides what a place for a photo shows, and connects the member's actions with the callbacks of
 * the parent. Without file or path it asks for a photo; otherwise `usePhotoOfPlace` supplies the
 * size or a failure, and `PlacedPhoto` takes over once both file and size are there. The photo
 * itself lives in `element`; the only state kept here is whether a deletion is running.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { LoadingIndicator } from '@/components/indicators/LoadingIndicator';
import { Pressable } from '@/components/Pressable';
import { getColor } from '@/components/theme/colors';
import { useTable } from '@/components/theme/ThemeProvider';
import { failureToast } from '@/components/toasts/failures';
import { translate } from '@/core/texts/translate';
import { dialogs } from '@/platform/dialogs';
import { identityPosition } from '../../layouts/geometry';
import { PhotoNotice } from '../../views/PhotoNotice';
import type { ElementChanges, StoryElement } from '../types';
import { PhotoSelection } from './PhotoSelection';
import { PlacedPhoto } from './PlacedPhoto';
import { fillScale } from './positioning';
import { usePhotoOfPlace } from './usePhotoOfPlace';

interface PhotoEditorProps {
  /** Of the place, in points. */
  width: number;
  height: number;
  element: StoryElement;
  activeElement: string;
  /** Units of the layout for each point. */
  ratioMultiplier: number;
  isAlbumCover?: boolean;
  setActiveElement: (elementId: string) => void;
  handleDeletePhoto: (elementId: string) => Promise<unknown>;
  handleUpdateElement: (element: ElementChanges) => void;
  handleUploadImage: (elementId: string, uri: string, scale: number) => void;
  handleFetchImage: (elementId: string, content: string) => Promise<unknown>;
  handleNativeMomentSelection: (elementId: string, done: () => void) => void;
}

/**
 * Only the confirming button has an action, so cancelling or dismissing the alert leaves the photo
 * as it is.
 */
function confirmDeletion(onConfirm: () => void): void {
  const text = (name: string) => translate(`app_stories:PageEdit.DeleteImage.alert.${name}`);
  const buttons = [
    { text: text('confirm'), onPress: onConfirm },
    { text: text('cancel'), style: 'cancel' as const },
  ];
  dialogs.alert(text('title'), undefined, buttons, { cancelable: true });
}

/** A place for a photo: asks for one, sends it, and lets the member place it. */
export function PhotoEditor({ width, height, element, ratioMultiplier, ...editor }: PhotoEditorProps) {
  const { id, uri, content, pos = identityPosition } = element;
  const [isDeleting, setDeleting] = useState(false);
  // Incomplete on purpose: the photo's size joins it when known, for `fillScale` as well as for
  // `PlacedPhoto`.
  const frame = { size: { width, height }, ratio: ratioMultiplier };
  const { size, failure, retry } = usePhotoOfPlace(element, {
    fetch: editor.handleFetchImage,
    onChosen(file, photo) {
      // One that was on its way when the app was closed has been placed before.
      const isNew = pos.scale === identityPosition.scale;
      // A photo still at the identity scale counts as new and gets the scale that fills the frame.
      // If its size is unknown, or the scale differs already, the present scale is sent.
      editor.handleUploadImage(id, file, photo && isNew ? fillScale({ ...frame, photo }) : pos.scale);
    },
  });
  // A failed deletion ends in a toast, not in a rejection, so the flag is always reset and the
  // photo can appear again.
  const remove = async () => {
    setDeleting(true);
    await editor.handleDeletePhoto(id).catch(failureToast);
    setDeleting(false);
  };

  // The order matters: an empty place has nothing to load, and a failure must be checked before
  // the loading state, or a photo without a file would show the spinner instead of the way to
  // retry.
  if (!uri && !content) return <PhotoSelection imageId={id} {...editor} />;
  if (failure) return <Unavailable width={width} onRetry={retry} />;
  // A path alone is not enough to draw: the spinner stays until the element has a file and its
  // size is known.
  if (!uri || !size || isDeleting) {
    return (
      <View style={styles.loading}>
        <LoadingIndicator />
      </View>
    );
  }
  return (
    <PlacedPhoto
      {...editor}
      element={element}
      uri={uri}
      frame={{ ...frame, photo: size }}
      onDelete={() => confirmDeletion(remove)}
    />
  );
}

/**
 * The whole notice is the button, so a press anywhere on it tries again.
 */
function Unavailable({ width, onRetry }: { width: number; onRetry: () => void }) {
  const text = translate('app_photobooks:photo.reload_label');
  const tintColor = useTable()['colors-alert'];
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={text} onPress={onRetry}>
      <PhotoNotice
        icon={<BitmapIcon icon="refresh" tintColor={tintColor} iconStyle={styles.icon} />}
        text={text}
        width={width}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  icon: { width: 20, height: 20 },
  loading: {
    width: '100%',
    height: '100%',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#95a5a6',
    backgroundColor: getColor('BACKGROUND_COLOR_GRAY'),
  },
});

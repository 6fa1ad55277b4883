/*
 * Shows a photo in one of two ways: still and pressable, or in hand with gestures, a border and
 * buttons. The parent's `activeElement` decides which. Moves gather in `moved` and go to
 * `handleUpdateElement` once, when the photo is let go or unmounted, not after each gesture.
 */
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/Pressable';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { identityPosition } from '../../layouts/geometry';
import type { ImagePosition } from '../../photoBooks/types';
import { StoryContext } from '../StoryContext';
import type { ElementChanges, StoryElement } from '../types';
import { PhotoButtons } from './PhotoButtons';
import { PhotoPositioning } from './PhotoPositioning';
import { PhotoPreview } from './PhotoPreview';
import type { Frame } from './positioning';

interface PlacedPhotoProps {
  element: StoryElement;
  uri: string;
  frame: Frame;
  activeElement: string;
  setActiveElement: (elementId: string) => void;
  handleUpdateElement: (element: ElementChanges) => void;
  onDelete: () => void;
}

/** A photo in its place. A press takes it in hand; where it was moved to is kept when it is let go. */
export function PlacedPhoto({ element, uri, frame, ...editor }: PlacedPhotoProps) {
  const { id, pos = identityPosition } = element;
  const table = useTable();
  const { setEditingPage } = useContext(StoryContext);
  // Undefined until the photo is moved, so taking it in hand and letting it go again stores
  // nothing.
  const [moved, setMoved] = useState<ImagePosition>();
  // An empty `activeElement` means that nothing is in hand, so an element with an empty id must
  // not match it.
  const isActive = id !== '' && editor.activeElement === id;

  // An effect event sees the latest `moved`. A plain closure in the effect below would keep the
  // value from when the photo was taken in hand, and the move would be lost.
  const store = useEffectEvent(() => {
    if (moved) editor.handleUpdateElement({ id, pos: moved });
    setMoved(undefined);
  });
  // Also when the page is left with the photo in hand.
  useEffect(() => (isActive ? () => store() : undefined), [isActive]);

  const activate = () => {
    editor.setActiveElement(id);
    setEditingPage(true);
  };
  // The move not yet stored goes before the stored position, in the gesture view and in the
  // preview alike.
  const drawn = { uri, position: moved ?? pos, frame };
  if (!isActive) {
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${translate('app_common:photo')} ${id.replace(/\D/g, '')}`}
        onPress={activate}
        style={styles.place}
      >
        <PhotoPreview {...drawn} />
      </Pressable>
    );
  }
  // The border covers the photo but lets touches through to it. The buttons come last, to lie
  // above both, and get the photo's size in pixels, not that of the frame.
  return (
    <View style={styles.place}>
      <PhotoPositioning {...drawn} elementIsActive handlePress={activate} updatePageImage={setMoved} />
      <View style={[StyleSheet.absoluteFill, styles.border, { borderColor: table['colors-green'] }]} />
      <PhotoButtons size={frame.photo} onDelete={editor.onDelete} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: '100%', height: '100%', overflow: 'hidden', backgroundColor: 'white' },
  border: { borderWidth: 2, pointerEvents: 'none' },
});

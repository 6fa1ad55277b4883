/*
 * Shows an empty place as a button that starts the choice of a photo. From the press until `done`
 * the button is disabled, so a second press cannot start another choice. A cover shows the request
 * in words, while a page shows the number of the place.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PhotoIconSmall } from '@/components/Icons/PhotoIconSmall';
import { PhotoPlaceholderIcon } from '@/components/Icons/PhotoPlaceholderIcon';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { getColor } from '@/components/theme/colors';
import { translate } from '@/core/texts/translate';

interface PhotoSelectionProps {
  imageId: string;
  isAlbumCover?: boolean;
  /** Calls `done` when the member has chosen, or not. */
  handleNativeMomentSelection: (imageId: string, done: () => void) => void;
}

/** An empty place, which asks for a photo. */
export function PhotoSelection({ imageId, isAlbumCover, handleNativeMomentSelection }: PhotoSelectionProps) {
  // Only `done` ends this state: a handler that does not call it leaves the button disabled.
  const [isBusy, setBusy] = useState(false);
  const action = translate('app_stories:PhotoPlaceholder.addPhoto.label');
  // Keeps the digits as they stand: "image-01" gives "01", and an id without digits gives an empty
  // text.
  const number = imageId.replace(/\D/g, '');
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${translate('app_common:photo')} ${number}, ${action}`}
      disabled={isBusy}
      onPress={() => {
        // Set before the call, so that a handler calling `done` at once still leaves the button
        // enabled.
        setBusy(true);
        handleNativeMomentSelection(imageId, () => setBusy(false));
      }}
      style={[styles.place, !isAlbumCover && styles.row]}
    >
      {isAlbumCover ? <PhotoPlaceholderIcon stroke="#000000" /> : <PhotoIconSmall stroke="#000000" />}
      <PrimaryText type="label" fill={getColor('DARK_GRAY')}>
        {isAlbumCover ? action : number}
      </PrimaryText>
    </Pressable>
  );
}

/**
 * Icon and text stand below each other by default, as on a cover; `row` puts them side by side on
 * a page.
 */
const styles = StyleSheet.create({
  place: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#95a5a6',
    backgroundColor: getColor('BACKGROUND_COLOR_GRAY'),
  },
  row: { flexDirection: 'row' },
});

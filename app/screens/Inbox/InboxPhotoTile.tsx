/*
 * Draws one square photo of the inbox, with a dark veil and a checkmark when it is selected. It
 * holds no state: the parent decides what a press means.
 */
import { StyleSheet, View } from 'react-native';
import { CompatImage } from '@/components/CompatImage';
import { CheckmarkIcon } from '@/components/Icons/CheckmarkIcon';
import { Pressable } from '@/components/Pressable';
import type { SharedPhoto } from '@/media/sharedImages/types';

interface InboxPhotoTileProps {
  photo: SharedPhoto;
  side: number;
  /** While photos are being chosen. */
  isSelecting: boolean;
  /**
   * Draws the veil even when isSelecting is false.
   */
  isSelected: boolean;
  onPress: () => void;
  onLongPress: () => void;
}

/**
 * Screen readers hear a checkbox during selection and a button otherwise; the checked state is
 * left out for the button. The thumbnail is preferred, with the full picture as fallback.
 */
export const InboxPhotoTile = ({
  photo,
  side,
  isSelecting,
  isSelected,
  onPress,
  onLongPress,
}: InboxPhotoTileProps) => (
  <Pressable
    role={isSelecting ? 'checkbox' : 'button'}
    accessibilityLabel={photo.name}
    aria-checked={isSelecting ? isSelected : undefined}
    onPress={onPress}
    onLongPress={onLongPress}
    style={[styles.tile, { width: side, height: side }]}
  >
    <CompatImage source={{ uri: photo.thumbUrl || photo.url }} resizeMode="cover" style={styles.photo} />
    {isSelected && (
      <View style={styles.veil}>
        <CheckmarkIcon stroke="white" />
      </View>
    )}
  </Pressable>
);

/**
 * A padding of 1 on each tile leaves 2 between neighbours.
 */
const styles = StyleSheet.create({
  tile: { padding: 1 },
  photo: { flex: 1 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
  },
});

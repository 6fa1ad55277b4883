import { memo, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { CompatImage } from '@/components/CompatImage';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { formatDate } from '@/core/dates/dateTexts';
import { translate } from '@/core/texts/translate';
import type { LibraryPhoto } from '@/platform/photoLibrary/types';
import type { Choice } from './choice';

export interface PhotoActions {
  onToggle: (photo: LibraryPhoto) => void;
  onPreview: (photo: LibraryPhoto) => void;
}

interface PhotoCellProps extends PhotoActions {
  photo: LibraryPhoto;
  side: number;
  choice: Choice;
}

/** With its time: many photos are of one day. */
const nameOf = ({ takenAt }: LibraryPhoto) =>
  takenAt
    ? translate('app_momentSelector:PhotoSelector.photoOf', {
        date: formatDate(takenAt, 'DD MMMM YYYY, HH:mm'),
      })
    : translate('app_momentSelector:PhotoSelector.photo');

/** One photo of the grid. It is drawn anew only when its own number changes. */
export const PhotoCell = memo(({ photo, side, choice, onToggle, onPreview }: PhotoCellProps) => {
  const styles = useThemedStyles(createStyles);
  const number = useSyncExternalStore(choice.subscribe, () => choice.numberOf(photo.id));
  const isChosen = number !== undefined;
  return (
    <Pressable
      role="checkbox"
      aria-checked={isChosen}
      accessibilityLabel={nameOf(photo)}
      onPress={() => onToggle(photo)}
      onLongPress={() => onPreview(photo)}
      style={[styles.cell, { width: side, height: side }, isChosen && styles.chosenCell]}
    >
      <CompatImage
        source={{ uri: photo.thumbnail }}
        resizeMode="cover"
        style={isChosen ? styles.chosenPhoto : styles.photo}
      />
      <View style={[styles.badge, isChosen && styles.chosenBadge]}>
        {isChosen && (
          <PrimaryText type="label" style={styles.number}>
            {number}
          </PrimaryText>
        )}
      </View>
    </Pressable>
  );
});

const GAP = 1;

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    cell: { padding: GAP },
    chosenCell: { padding: 10 },
    photo: { flex: 1 },
    chosenPhoto: { flex: 1, borderRadius: 10 },
    badge: {
      position: 'absolute',
      top: 6,
      right: 6,
      minWidth: 26,
      height: 26,
      borderRadius: 13,
      borderWidth: 1.5,
      borderColor: 'rgba(255, 255, 255, 0.85)',
      backgroundColor: 'rgba(0, 0, 0, 0.12)',
      alignItems: 'center',
      justifyContent: 'center',
    },
    chosenBadge: { borderColor: table['background-primary'], backgroundColor: table['colors-green'] },
    number: { color: 'white', fontWeight: 'bold', letterSpacing: 0, paddingHorizontal: 4 },
  });

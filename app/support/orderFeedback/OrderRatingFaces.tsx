import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/Pressable';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { translate } from '@/core/texts/translate';
import { FacePicture, ratings } from './FacePicture';

interface OrderRatingFacesProps {
  /** 0 until a face is chosen. */
  rating: number;
  /** Without it the row only shows the rating. */
  onChoose?: (rating: number) => void;
}

export function OrderRatingFaces({ rating, onChoose }: OrderRatingFacesProps) {
  const choose = (face: number) => {
    triggerHapticFeedback();
    onChoose?.(face);
  };
  return (
    <View
      role="radiogroup"
      accessibilityLabel={translate('app_modals:OrderFeedback.title.label')}
      style={styles.row}
    >
      {ratings.map((face) => (
        <Pressable
          key={face}
          role="radio"
          accessibilityLabel={`${face} / ${ratings.length}`}
          aria-checked={face === rating}
          disabled={!onChoose}
          onPress={() => choose(face)}
          style={({ pressed }) => [styles.face, pressed && styles.pressed]}
        >
          <FacePicture
            rating={face}
            style={[styles.picture, rating > 0 && face !== rating && styles.notChosen]}
          />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: '100%',
    maxWidth: 340,
    alignSelf: 'center',
  },
  face: { width: '18%', minWidth: 44, aspectRatio: 1, padding: 2 },
  picture: { width: '100%', height: '100%' },
  notChosen: { opacity: 0.3 },
  pressed: { transform: [{ scale: 1.1 }] },
});

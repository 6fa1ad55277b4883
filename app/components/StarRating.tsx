/*
 * Draws a row of stars in one of two forms: a radio group that can be pressed when there is a
 * handler, or a single labelled image when there is none. The rating lives in this component's
 * state; the handler is told of each press but cannot refuse it.
 */
import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import starFilled from '@/assets/icons/star_filled.png';
import starUnfilled from '@/assets/icons/star_unfilled.png';
import { Pressable } from '@/components/Pressable';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { PrimaryText } from './Text/PrimaryText';

interface StarRatingProps {
  title?: string;
  /** Counts at the first draw only. */
  initialRating?: number;
  /** Without it the stars only show a rating. */
  onRatingHandler?: (rating: number) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The scale: the row, the values reported and the total in the spoken label all come from it.
 */
const stars = [1, 2, 3, 4, 5];

const nameOf = (rating: number) => `${rating} / ${stars.length}`;

export function StarRating({ title = '', initialRating = 0, onRatingHandler, style }: StarRatingProps) {
  // A later change of `initialRating` has no effect unless the component is mounted anew, for
  // example with another `key`.
  const [rating, setRating] = useState(initialRating);

  // Pressing the current star reports the same rating again; no press leads back to 0.
  const rate = (star: number) => {
    setRating(star);
    onRatingHandler?.(star);
    triggerHapticFeedback();
  };
  // Whole stars only: a rating of 3.5 fills 1 to 3, while its label says "3.5 / 5".
  const pictureOf = (star: number) => (
    <Image source={star <= rating ? starFilled : starUnfilled} style={styles.picture} />
  );
  return (
    <View style={style}>
      {title !== '' && (
        <PrimaryText type="header-3" style={styles.title}>
          {title}
        </PrimaryText>
      )}
      {onRatingHandler ? (
        <View role="radiogroup" accessibilityLabel={title || undefined} style={styles.stars}>
          {stars.map((star) => (
            <Pressable
              key={star}
              role="radio"
              accessibilityLabel={nameOf(star)}
              aria-checked={star === rating}
              onPress={() => rate(star)}
              style={styles.star}
            >
              {pictureOf(star)}
            </Pressable>
          ))}
        </View>
      ) : (
        <View role="img" accessible accessibilityLabel={nameOf(rating)} style={styles.stars}>
          {stars.map((star) => (
            <View key={star} style={styles.star}>
              {pictureOf(star)}
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 16, textAlign: 'center' },
  stars: { flexDirection: 'row', justifyContent: 'center' },
  star: { minHeight: 44, paddingHorizontal: 6 },
  picture: { width: 44, height: 42 },
});

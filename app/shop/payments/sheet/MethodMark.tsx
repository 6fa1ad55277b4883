/*
 * Draws a mark of one fixed size for the type of a payment method: a coloured word if `words` has
 * one, two overlapping circles for 'mc', and a plain card for a type it does not know, so a new
 * method still gets a mark. It is hidden from screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { Drawing, Line, Shape } from '@/components/Icons/Drawing';
import { PrimaryText } from '@/components/Text/PrimaryText';

const words: Record<string, { text: string; color: string }> = {
  ideal: { text: 'iDEAL', color: '#CC0066' },
  visa: { text: 'VISA', color: '#1434CB' },
  paypal: { text: 'PayPal', color: '#003087' },
};

/**
 * Two half circles of radius 7 around (x, 12), because one arc cannot end where it starts. With x
 * = 13.5 the path runs from 6.5 to 20.5 and back.
 */
const circle = (x: number) => `M${x - 7} 12A7 7 0 1 0 ${x + 7} 12A7 7 0 1 0 ${x - 7} 12Z`;

/**
 * The third shape covers the overlap: circles around 13.5 and 22.5 cross at x = 18, about 5.4
 * above and below 12. Moving a centre means redrawing it.
 */
const Circles = () => (
  <Drawing width={36} height={24}>
    <Shape d={circle(13.5)} fill="#EB001B" />
    <Shape d={circle(22.5)} fill="#F79E1B" />
    <Shape d="M18 6.6A7 7 0 0 1 18 17.4A7 7 0 0 1 18 6.6Z" fill="#FF5F00" />
  </Drawing>
);

const Card = () => (
  <Drawing width={36} height={24}>
    <Line d="M9 5H27V19H9ZM9 10H27" stroke="#555555" strokeWidth={2} />
  </Drawing>
);

/** The little sign by which people know a way to pay. It stands on white, also in the dark. */
export function MethodMark({ type }: { type: string }) {
  const word = words[type];
  return (
    <View aria-hidden style={styles.mark}>
      {word && (
        <PrimaryText numberOfLines={1} adjustsFontSizeToFit style={[styles.word, { color: word.color }]}>
          {word.text}
        </PrimaryText>
      )}
      {!word && (type === 'mc' ? <Circles /> : <Card />)}
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {
    width: 52,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: '#E0E0E0',
    backgroundColor: 'white',
  },
  word: { maxWidth: 48, fontSize: 13, fontWeight: 'bold' },
});

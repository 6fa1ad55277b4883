import { useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import envelope from '@/assets/images/Stock_Envelope.png';
import { cardBorderRadius } from '@/components/theme/layoutStyles';
import { useTable } from '@/components/theme/ThemeProvider';
import { animationDriver } from '@/platform/animationDriver';

/** What was ordered, and an envelope until its picture is there. */
export function OrderFeedbackPreview({ picture }: { picture?: string }) {
  const backgroundColor = useTable()['background-segment'];
  const [opacity] = useState(() => new Animated.Value(0));
  const fadeIn = () => Animated.timing(opacity, { toValue: 1, duration: 250, ...animationDriver }).start();
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <Image source={envelope} resizeMode="contain" style={styles.envelope} />
      {/* CompatImage would bring its library into the page's first script. */}
      {picture && (
        <Animated.Image
          source={{ uri: picture }}
          onLoad={fadeIn}
          style={[StyleSheet.absoluteFill, { opacity }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 400,
    alignSelf: 'center',
    aspectRatio: 1.5,
    padding: 16,
    borderRadius: cardBorderRadius,
    overflow: 'hidden',
  },
  envelope: { width: '100%', height: '100%' },
});

import { useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import envelope from '@/assets/images/Stock_Envelope.png';
import { cardBorderRadius } from '@/components/theme/layoutStyles';
import { useTable } from '@/components/theme/ThemeProvider';
import { animationDriver } from '@/platform/animationDriver';

/** The order's photo, and an envelope of prints until it is there. */
export function OrderFeedbackPreview({ photo }: { photo?: string }) {
  const backgroundColor = useTable()['background-segment'];
  const [opacity] = useState(() => new Animated.Value(0));
  const fadeIn = () => Animated.timing(opacity, { toValue: 1, duration: 250, ...animationDriver }).start();
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <Image source={envelope} resizeMode="contain" style={styles.envelope} />
      {/* CompatImage would bring its library into the page's first script. */}
      {photo && (
        <Animated.Image
          source={{ uri: photo }}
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

import { type ReactNode, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { reducedMotion } from '@/platform/reducedMotion';

/** A sheet whose content changes grows and shrinks with it. */
export function GrowingContent({ children }: { children: ReactNode }) {
  const [height] = useState(() => new Animated.Value(0));
  const hasHeight = useRef(false);

  const follow = ({ nativeEvent }: LayoutChangeEvent) => {
    const toValue = nativeEvent.layout.height;
    const duration = hasHeight.current && !reducedMotion.current() ? 200 : 0;
    hasHeight.current = true;
    Animated.timing(height, { toValue, duration, useNativeDriver: false }).start();
  };
  return (
    <Animated.View style={[styles.window, { height }]}>
      <View onLayout={follow} style={styles.content}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});

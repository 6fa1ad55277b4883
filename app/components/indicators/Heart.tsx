/*
 * Plays the heart animation at double speed: its 46 frames take about 0.38 seconds.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { VectorAnimation } from '@/components/VectorAnimation/VectorAnimation';
import { heartAnimation } from './animations/heart';

export const Heart = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <VectorAnimation source={heartAnimation} speed={2} style={[styles.heart, style]} />
);

/**
 * The height follows the width, so a caller need only override the width.
 */
const styles = StyleSheet.create({ heart: { width: 30, aspectRatio: 1 } });

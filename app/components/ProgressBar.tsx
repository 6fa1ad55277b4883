import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { animationDriver } from '@/platform/animationDriver';
import { useTable } from './theme/ThemeProvider';

interface ProgressBarProps {
  /** What a screen reader calls it. */
  label: string;
  /** From 0 to 1. Without it the bar keeps moving: something is done, and nobody knows how much is left. */
  progress?: number;
  /** Where the bar stands when it is first shown; at `progress`, unless it is to move there. */
  from?: number;
  color?: string;
  trackColor?: string;
  /** Its height and corners, for example. */
  style?: StyleProp<ViewStyle>;
}

/**
 * How far something has come. It never runs backwards, whatever it is told: give the bar of the next thing another
 * `key`.
 */
export function ProgressBar({
  label,
  progress,
  from = progress,
  color,
  trackColor,
  style,
}: ProgressBarProps) {
  const table = useTable();
  const [furthest, setFurthest] = useState(progress ?? 0);
  if (progress !== undefined && progress > furthest) setFurthest(progress);
  const fill = [styles.fill, { backgroundColor: color ?? table['colors-green'] }];
  const share = Math.min(1, furthest);
  return (
    <View
      accessible
      role="progressbar"
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={progress === undefined ? undefined : Math.round(share * 100)}
      style={[styles.track, { backgroundColor: trackColor ?? table['border-color'] }, style]}
    >
      {progress === undefined ? <Running style={fill} /> : <Filled to={share} from={from} style={fill} />}
    </View>
  );
}

interface FilledProps {
  to: number;
  from?: number;
  style: StyleProp<ViewStyle>;
}

function Filled({ to, from = to, style }: FilledProps) {
  const [share] = useState(() => new Animated.Value(from));
  useEffect(() => {
    Animated.timing(share, { toValue: to, duration: 400, ...animationDriver }).start();
  }, [to, share]);
  return <Animated.View style={[style, { transform: [{ scaleX: share }] }]} />;
}

/** How much of the track the moving part covers. */
const RUNNER = 0.3;

function Running({ style }: { style: StyleProp<ViewStyle> }) {
  const [way] = useState(() => new Animated.Value(0));
  const [width, setWidth] = useState(0);
  useEffect(() => {
    const run = Animated.loop(
      Animated.timing(way, {
        toValue: 1,
        duration: 1400,
        easing: Easing.inOut(Easing.ease),
        ...animationDriver,
      }),
    );
    run.start();
    return () => run.stop();
  }, [way]);
  const translateX = way.interpolate({ inputRange: [0, 1], outputRange: [-RUNNER * width, width] });
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.fill}>
      <Animated.View style={[style, { width: `${RUNNER * 100}%`, transform: [{ translateX }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: '100%', height: 6, borderRadius: 3, overflow: 'hidden' },
  fill: { width: '100%', height: '100%', transformOrigin: 'left' },
});

/*
 * Draws two tabs on a rounded row, with an indicator that springs to the chosen one. The choice
 * belongs to the caller: a press only reports its index, and the indicator and `aria-selected`
 * follow once `value` comes back changed. The row measures its own width, which sets how far the
 * indicator travels.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { animationDriver } from '@/platform/animationDriver';
import { PressableHaptic } from './PressableHaptic';
import { PrimaryText } from './Text/PrimaryText';
import { useThemedStyles } from './theme/ThemeProvider';
import type { ThemeTable } from './theme/tables';

interface TwoWayToggleProps {
  /**
   * The labels are also the React keys of the tabs, so the two must differ.
   */
  labels: [left: string, right: string];
  /** 0 on the left, 1 on the right. */
  value: number;
  onChange: (value: number) => void;
  /** Lies over the right end. */
  children?: ReactNode;
}

/** Two lists of which one is shown. */
export function TwoWayToggle({ labels, value, onChange, children }: TwoWayToggleProps) {
  const styles = useThemedStyles(createStyles);
  const [width, setWidth] = useState(0);
  // Made once and kept across renders. It starts at `value`, so a toggle that opens on the right
  // does not slide there first.
  const [side] = useState(() => new Animated.Value(value));
  useEffect(() => {
    // A change in mid-flight starts from where the indicator is, as a new animation of the same
    // value stops the old one.
    Animated.spring(side, { toValue: value, ...animationDriver }).start();
  }, [side, value]);
  // In a row 300 wide the indicator covers 150, and a `side` of 1 moves it by 150 onto the right
  // half. Before the first layout the width is 0 and it rests on the left.
  const translateX = side.interpolate({ inputRange: [0, 1], outputRange: [0, width / 2] });
  return (
    <View
      role="tablist"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.row}
    >
      <Animated.View style={[styles.indicator, { transform: [{ translateX }] }]} />
      {labels.map((label, index) => (
        <PressableHaptic
          key={label}
          role="tab"
          aria-selected={index === value}
          onPress={() => onChange(index)}
          style={styles.side}
        >
          <PrimaryText type="label" numberOfLines={1} style={styles.label}>
            {label}
          </PrimaryText>
        </PressableHaptic>
      ))}
      {children}
    </View>
  );
}

/**
 * The indicator reaches 1 point past the row above and below, so it is 46 high; each radius is
 * half its own height, 22 and 23.
 */
const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    row: {
      width: '80%',
      maxWidth: 400,
      height: 44,
      flexDirection: 'row',
      alignSelf: 'center',
      marginVertical: 12,
      borderRadius: 22,
      backgroundColor: table['background-segment'],
    },
    indicator: {
      position: 'absolute',
      top: -1,
      bottom: -1,
      width: '50%',
      borderRadius: 23,
      backgroundColor: table['background-basic-color-3'],
      boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
    },
    side: { flex: 1, justifyContent: 'center', paddingHorizontal: 4 },
    label: { fontWeight: 'bold', textAlign: 'center', textTransform: 'uppercase' },
  });

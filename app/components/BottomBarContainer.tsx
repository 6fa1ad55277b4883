import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface BottomBarContainerProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Holds a screen's closing action at the bottom edge. It lies over the content: leave room below that. */
export const BottomBarContainer = ({ children, style }: BottomBarContainerProps) => (
  <View style={[styles.bar, { paddingBottom: useSafeAreaInsets().bottom }, style]}>
    <View style={styles.content}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 10,
    paddingTop: 10,
  },
  content: { width: '100%', marginBottom: 10 },
});

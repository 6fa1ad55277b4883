import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from './Spinner';

/** Lies over a screen while a press is carried out. */
export const BusyCover = ({
  children = <Spinner size="large" color="white" />,
}: {
  children?: ReactNode;
}) => (
  <View accessibilityLiveRegion="polite" style={styles.cover}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
});

import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { HeartSmall } from '@/components/Icons/HeartSmall';
import { FotellaLogo } from '@/components/Logo/FotellaLogo';

/** What is printed below the photos of a strip, which is half as wide as the window. */
export function PhotoStripBottom({ style }: { style?: StyleProp<ViewStyle> }) {
  const width = Math.round(useWindowDimensions().width / 2);
  return (
    <View style={[styles.bottom, { width, minHeight: (width * 64) / 591 }, style]}>
      <HeartSmall />
      <FotellaLogo small tintColor="#333333" />
    </View>
  );
}

const styles = StyleSheet.create({
  bottom: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    alignSelf: 'center',
    paddingRight: 8,
    paddingBottom: 6,
    backgroundColor: 'white',
  },
});

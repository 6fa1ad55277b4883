import { StyleSheet, View } from 'react-native';
import { HeartSmall } from '@/components/Icons/HeartSmall';
import { FotellaLogo } from '@/components/Logo/FotellaLogo';

/** What is printed below the photos of a strip of this width. */
export function PhotoStripBottom({ width }: { width: number }) {
  return (
    <View style={[styles.bottom, { width, minHeight: (width * 64) / 591 }]}>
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

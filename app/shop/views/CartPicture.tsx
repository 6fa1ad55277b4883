/*
 * Draws the cart icon on a round disc, both in colours of the current theme.
 */
import { Image, StyleSheet, View } from 'react-native';
import cart from '@/assets/icons/CartTabIcon.png';
import { useTable } from '@/components/theme/ThemeProvider';

/** For a screen that has nothing from the shop to show. */
export function CartPicture() {
  const table = useTable();
  return (
    <View style={[styles.disc, { backgroundColor: table['background-segment'] }]}>
      <Image source={cart} tintColor={table['colors-green']} resizeMode="contain" style={styles.cart} />
    </View>
  );
}

/**
 * The radius is half of the side, which makes the square a circle; change 150 and 75 together.
 */
const styles = StyleSheet.create({
  disc: {
    width: 150,
    height: 150,
    borderRadius: 75,
    marginBottom: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cart: { width: 64, height: 64 },
});

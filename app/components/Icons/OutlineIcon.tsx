/*
 * Draws one of a fixed set of outlines by name, in one colour and at any size. `drawings` holds
 * the paths and also yields the type of the names, so a new icon needs only an entry there.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Drawing, ink, Line } from './Drawing';

/**
 * Shared by two names, which differ only in whether the cart is filled. The four short lines at
 * the end are its wheels.
 */
const cart =
  'M2.5 3.5H3.9A1.5 1.5 0 0 1 5.4 4.7L5.8 6.5H19.3A1.5 1.5 0 0 1 20.8 8.4L19.3 14A2.4 2.4 0 0 1 17 15.8H9.7A2.4 2.4 0 0 1 7.3 13.9L5.8 6.5M9.2 20h.6M9.5 19.7v.6M16.9 20h.6M17.2 19.7v.6';

/**
 * Each path must fit the grid of 24 by 24 that `OutlineIcon` sets for all of them.
 */
export const drawings = {
  'checkmark-outline': 'M4.8 12.8L9.8 17.7L19.4 6.9',
  'close-outline': 'M6 6L18 18M18 6L6 18',
  'eye-outline':
    'M2.5 12C5 7.7 8.2 5.5 12 5.5C15.8 5.5 19 7.7 21.5 12C19 16.3 15.8 18.5 12 18.5C8.2 18.5 5 16.3 2.5 12ZM9.5 12a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0Z',
  'eye-off-outline':
    'M10.2 5.7C10.8 5.6 11.4 5.5 12 5.5C15.8 5.5 19 7.7 21.5 12C21 12.9 20.4 13.7 19.8 14.4M6.3 7.4C4.9 8.5 3.6 10.1 2.5 12C5 16.3 8.2 18.5 12 18.5C13.9 18.5 15.6 18 17.2 16.9M4 3.5L20.5 20M10.2 10.2A2.5 2.5 0 0 0 13.8 13.8',
  'more-vertical-outline': 'M11.7 5h.6M12 4.7v.6M11.7 12h.6M12 11.7v.6M11.7 19h.6M12 18.7v.6',
  'people-outline':
    'M9 11A3.2 3.2 0 1 0 9 4.6A3.2 3.2 0 0 0 9 11ZM3 19C3 15.7 5.7 13.5 9 13.5S15 15.7 15 19M15.5 4.9A3 3 0 0 1 15.5 10.7M17.5 13.9C19.7 14.6 21 16.5 21 19',
  'shopping-cart': cart,
  'shopping-cart-outline': cart,
};

export type OutlineIconName = keyof typeof drawings;

interface OutlineIconProps {
  name: OutlineIconName;
  /** The icon's colour. */
  fill?: string;
  /** Width and height in points. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * Only `shopping-cart` has its area filled; the other names stay lines.
 */
export const OutlineIcon = ({ name, fill = ink, size = 24, style }: OutlineIconProps) => (
  <Drawing width={size} viewBox="0 0 24 24" style={style}>
    <Line d={drawings[name]} fill={name === 'shopping-cart' ? fill : 'none'} stroke={fill} strokeWidth={2} />
  </Drawing>
);

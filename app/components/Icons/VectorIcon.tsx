/*
 * Draws an icon by name, either as a vector glyph or as a bitmap. The keys of the two tables,
 * `drawings` and `bitmaps`, make up the type of the names, so a new entry is a new name at once.
 * `VectorIcon` looks among the bitmaps first and hands any other name to `Glyph`, overruling
 * colour or style for a few of them.
 */
import { Image, type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import blackWhiteDark from '@/assets/icons/bw_dark.png';
import blackWhiteLight from '@/assets/icons/bw_light.png';
import cropDark from '@/assets/icons/crop_dark.png';
import cropLight from '@/assets/icons/crop_light.png';
import { getColor, ink } from '@/components/theme/colors';
import { close } from './CloseVectorIcon';
import { Glyph, type GlyphDrawing, type GlyphProps } from './Glyph';
import { left, right } from './SwipeChevrons';

/**
 * `satisfies` checks the entries against `GlyphDrawing` but keeps their exact keys; a plain type
 * annotation would widen the names to `string`.
 */
export const drawings = {
  heart: {
    width: 24,
    viewBox: '0 0 342 315',
    d: 'M156 297L30 171A99.7 99.7 0 0 1 171 30A99.7 99.7 0 0 1 312 171L186 297Q171 312 156 297Z',
  },
  truck: {
    width: 20,
    height: 14,
    d: 'M1.5 0H11A1.5 1.5 0 0 1 12.5 1.5V3H15.6A2 2 0 0 1 17.2 3.8L19.5 6.8A2.4 2.4 0 0 1 20 8.3V10A1.2 1.2 0 0 1 18.8 11.2H18.3A2.8 2.8 0 0 0 12.7 11.2H7.8A2.8 2.8 0 0 0 2.2 11.2H1.2A1.2 1.2 0 0 1 0 10V1.5A1.5 1.5 0 0 1 1.5 0ZM14 4.5V7.5H18L16.2 5A1.2 1.2 0 0 0 15.3 4.5ZM5 9.2A2.2 2.2 0 0 1 5 13.6A2.2 2.2 0 0 1 5 9.2ZM5 10.5A.9 .9 0 0 0 5 12.3A.9 .9 0 0 0 5 10.5ZM15.5 9.2A2.2 2.2 0 0 1 15.5 13.6A2.2 2.2 0 0 1 15.5 9.2ZM15.5 10.5A.9 .9 0 0 0 15.5 12.3A.9 .9 0 0 0 15.5 10.5Z',
  },
  checkmark: { width: 24, line: 2, d: 'M4.8 12.8L9.8 17.7L19.4 6.9' },
  plus: { width: 24, viewBox: '0 0 11 11', line: 1, opacity: 0.573709239, d: 'M5.5 .5V10.5M.5 5.5H10.5' },
  chevron_right: { width: 24, line: 2, d: 'M9.5 6.5L15 12L9.5 17.5' },
  swipe_chevron_left: left,
  swipe_chevron_right: right,
  more_vert: { width: 20, viewBox: '0 0 24 24', line: 4, d: 'M12 5.5h.01M12 12h.01M12 18.5h.01' },
  expand_more: { width: 24, line: 2, d: 'M6.5 9.5L12 15L17.5 9.5' },
  expand_less: { width: 24, line: 2, d: 'M6.5 14.5L12 9L17.5 14.5' },
  close,
  clear: {
    width: 24,
    line: 2,
    d: 'M4 6.5H20M6 6.5L6.7 17.8A3 3 0 0 0 9.7 20.7H14.3A3 3 0 0 0 17.3 17.8L18 6.5M9 6.5V5.3A2 2 0 0 1 11 3.3H13A2 2 0 0 1 15 5.3V6.5',
  },
  'android-share': {
    width: 40,
    viewBox: '0 0 49 48',
    line: 1.89474,
    color: ink,
    d: 'M30 13a5.5 5.5 0 1 0 11 0a5.5 5.5 0 1 0-11 0ZM8 24a5.5 5.5 0 1 0 11 0a5.5 5.5 0 1 0-11 0ZM30 35a5.5 5.5 0 1 0 11 0a5.5 5.5 0 1 0-11 0ZM18.4 21.5L30.6 15.5M18.4 26.5L30.6 32.5',
  },
  'ios-share': {
    width: 26,
    line: 1.89474,
    color: ink,
    d: 'M8.5 10H7.5A2.5 2.5 0 0 0 5 12.5V21A2.5 2.5 0 0 0 7.5 23.5H18.5A2.5 2.5 0 0 0 21 21V12.5A2.5 2.5 0 0 0 18.5 10H17.5M13 16V2.5M8.8 6.7L13 2.5L17.2 6.7',
  },
} satisfies Record<string, GlyphDrawing>;

/**
 * An entry needs both pictures, because the mode is looked up without a fallback.
 */
export const bitmaps = {
  crop: { light: cropLight, dark: cropDark },
  blackwhite: { light: blackWhiteLight, dark: blackWhiteDark },
};

export type VectorIconName = keyof typeof drawings | keyof typeof bitmaps;

interface VectorIconProps extends GlyphProps {
  icon?: VectorIconName;
  /** The surroundings of the two bitmaps. */
  mode?: 'light' | 'dark';
}

/**
 * Looks the key up at run time and narrows the type, so that each table is indexed by its own
 * names alone.
 */
const isBitmap = (icon: VectorIconName): icon is keyof typeof bitmaps => icon in bitmaps;

export function VectorIcon({ icon = 'checkmark', mode = 'light', color, style, ...glyph }: VectorIconProps) {
  if (isBitmap(icon)) {
    // `color` and the other glyph props have no effect on a bitmap. The caller's style comes last
    // and can change the size of 24 by 24.
    return <Image source={bitmaps[icon][mode]} style={[styles.bitmap, style as StyleProp<ImageStyle>]} />;
  }
  // The spread stands first so that the three props below it win. A name that is in neither table,
  // which can only get past the types at run time, ends as a checkmark. 'plus' takes the header's
  // colour whatever `color` says, and the two share icons drop the caller's style.
  return (
    <Glyph
      {...glyph}
      drawing={drawings[icon] ?? drawings.checkmark}
      color={icon === 'plus' ? getColor('HEADER_TEXT') : color}
      style={icon === 'android-share' || icon === 'ios-share' ? undefined : style}
    />
  );
}

const styles = StyleSheet.create({ bitmap: { width: 24, height: 24 } });

import type { TextStyle } from 'react-native';
import { fontFamilies } from '@/components/theme/fonts';

const withBoldCut = new Set([fontFamilies.LatoNoLigature, fontFamilies.Josefin_Sans]);
const heavy = new Set(['bold', '600', '700', '800', '900']);

export const boldOf = (family: string) => `${family} Bold`;

/** Phones know a font that the app brings by one name a weight, and draw any other weight in their own font. */
export function inWeight(style: TextStyle): TextStyle {
  const { fontFamily, fontWeight } = style;
  if (!fontFamily || !fontWeight) return style;
  const bold = heavy.has(String(fontWeight)) && withBoldCut.has(fontFamily);
  return { ...style, fontFamily: bold ? boldOf(fontFamily) : fontFamily, fontWeight: 'normal' };
}

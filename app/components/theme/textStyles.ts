/*
 * Defines the text styles by role, built up by spreading smaller ones. The sets leave out colour
 * and font family, which the component that draws the text has to add; only the style for the
 * picture order's header brings a colour.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { namedColors } from './colors';

/**
 * The const assertion keeps "wrap" a literal type; widened to string it would not fit a text
 * style.
 */
const basic = { flexWrap: 'wrap' } as const;
const spaced = { ...basic, letterSpacing: 1 } as const;

/**
 * The spread comes first in each entry, so a property written after it would win over the shared
 * one.
 */
export const lato = StyleSheet.create({
  basic,
  title: { ...basic, fontSize: 18 },
  text: { ...spaced, fontSize: 14 },
  header: { ...spaced, fontSize: 18 },
  header2: { ...spaced, fontSize: 18 },
  header3: { ...spaced, fontSize: 20, fontWeight: 'bold' },
  body: { ...spaced, fontSize: 14, lineHeight: 20 },
  bodyBold: { ...spaced, fontSize: 14, lineHeight: 20, fontWeight: 'bold' },
  link: { ...spaced, fontSize: 14, textDecorationLine: 'underline' },
  label: { ...spaced, fontSize: 12 },
  detailText: { ...spaced, fontSize: 9 },
  detailNote: { ...spaced, fontSize: 6 },
  boldTitle: { ...spaced, fontSize: 24, fontWeight: 'bold' },
  titlePlaceholder: { ...spaced, fontSize: 14, fontWeight: '500' },
  storyTitle: { ...spaced, fontSize: 10, fontWeight: '500' },
  plusIconButton: { ...spaced, fontSize: 12, fontWeight: 'bold', textTransform: 'uppercase' },
});

/**
 * Built without the shared bases, so these two don't set flexWrap.
 */
export const script = StyleSheet.create({
  header1: { fontSize: 30, letterSpacing: 1 },
  header2: { fontSize: 18, letterSpacing: 1 },
});

/** The month in the header of a picture order. */
export const headerTitleStyle: TextStyle = {
  alignSelf: 'center',
  textAlign: 'center',
  fontSize: 18,
  letterSpacing: 0.8,
  color: namedColors.HEADER_TEXT,
  textTransform: 'uppercase',
};

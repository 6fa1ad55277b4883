/**
 * Maps the keys used in code to font family names; the theme tables take six of them as entries of
 * their own.
 */
export const fontFamilies = {
  BRYANT_REGULAR: 'Bryant-RegularCompressed',
  CRIMSONTEXT_REGULAR: 'CrimsonText-Regular',
  SUBTITLE_REGULAR: 'Subtitle-Regular',
  Josefin_Sans: 'Josefin Sans',
  Lato: 'Lato',
  LatoNoLigature: 'Lato No Ligature',
  Courgette: 'Courgette-Regular',
  Yellowtail: 'Yellowtail-Regular',
  GlacialIndifference: 'GlacialIndifference-Regular',
};

export const getFontFamily = (key: keyof typeof fontFamilies): string => fontFamilies[key];

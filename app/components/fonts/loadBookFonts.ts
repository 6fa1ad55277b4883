import crimsonText from '@expo-google-fonts/crimson-text/400Regular/CrimsonText_400Regular.ttf';
import dosis from '@expo-google-fonts/dosis/400Regular/Dosis_400Regular.ttf';
import questrial from '@expo-google-fonts/questrial/400Regular/Questrial_400Regular.ttf';
import { fontFamilies } from '@/components/theme/fonts';
import { fonts } from '@/platform/fonts';

/**
 * What photo books and the label of a memory box are written in. Dosis and Questrial stand for fonts that cannot be had
 * freely.
 */
const bookFonts = {
  [fontFamilies.BRYANT_REGULAR]: dosis,
  [fontFamilies.CRIMSONTEXT_REGULAR]: crimsonText,
  [fontFamilies.SUBTITLE_REGULAR]: questrial,
  [fontFamilies.GlacialIndifference]: questrial,
};

export const prepareBookFonts = () => fonts.prepare(bookFonts);

/** Nobody else needs them: call it where the first of these texts is drawn. */
export const loadBookFonts = () => fonts.load(bookFonts);

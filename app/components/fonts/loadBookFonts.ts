import crimsonText from '@expo-google-fonts/crimson-text/400Regular/CrimsonText_400Regular.ttf';
import dosis from '@expo-google-fonts/dosis/400Regular/Dosis_400Regular.ttf';
import questrial from '@expo-google-fonts/questrial/400Regular/Questrial_400Regular.ttf';
import { fontFamilies } from '@/components/theme/fonts';
import { fonts } from '@/platform/fonts';

/**
 * What photo books are written in. Nobody else needs it: call it once, beside the imports of the book's own screens.
 * Dosis and Questrial stand for two fonts that cannot be had freely.
 */
export const loadBookFonts = () =>
  fonts.load({
    [fontFamilies.BRYANT_REGULAR]: dosis,
    [fontFamilies.CRIMSONTEXT_REGULAR]: crimsonText,
    [fontFamilies.SUBTITLE_REGULAR]: questrial,
  });

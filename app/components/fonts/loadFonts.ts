/*
 * Registers the fonts of the app's own texts under the family names that styles use.
 */
import josefinRegular from '@expo-google-fonts/josefin-sans/400Regular/JosefinSans_400Regular.ttf';
import josefinBold from '@expo-google-fonts/josefin-sans/700Bold/JosefinSans_700Bold.ttf';
import latoRegular from '@expo-google-fonts/lato/400Regular/Lato_400Regular.ttf';
import latoBold from '@expo-google-fonts/lato/700Bold/Lato_700Bold.ttf';
import yellowtail from '@expo-google-fonts/yellowtail/400Regular/Yellowtail_400Regular.ttf';
import { fontFamilies } from '@/components/theme/fonts';
import { fonts } from '@/platform/fonts';
import { boldOf } from './inWeight';

/**
 * Bold files must be registered under `boldOf`, the name that `inWeight` writes into a style. A
 * further bold cut also has to be added to the set there, or bold text keeps the regular file.
 */
export const loadFonts = () =>
  fonts.load({
    [fontFamilies.LatoNoLigature]: latoRegular,
    [boldOf(fontFamilies.LatoNoLigature)]: latoBold,
    [fontFamilies.Josefin_Sans]: josefinRegular,
    [boldOf(fontFamilies.Josefin_Sans)]: josefinBold,
    [fontFamilies.Yellowtail]: yellowtail,
  });

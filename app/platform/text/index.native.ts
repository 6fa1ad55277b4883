/*
 * Gives the library's `Text` as it is, with the phones' autofill names.
 */
import { Text as LibraryText } from 'react-native';
import type { TextDrawing } from './types';

export const { Text, fieldNames }: TextDrawing = {
  Text: LibraryText,
  fieldNames: { region: 'postal-address-region', city: 'postal-address-locality' },
};

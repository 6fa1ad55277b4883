import { Text as LibraryText } from 'react-native';
import type { TextDrawing } from './types';

export const { Text }: TextDrawing = { Text: LibraryText };

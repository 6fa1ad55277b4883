/*
 * Hands on the library's `Svg` and `Path` unchanged as `VectorDrawing`.
 */
import { Path as LibraryPath, Svg as LibrarySvg } from 'react-native-svg';
import type { VectorDrawing } from './types';

export const { Svg, Path }: VectorDrawing = { Svg: LibrarySvg, Path: LibraryPath };

import type { ComponentType } from 'react';
import type { TextProps } from 'react-native';

/** One run of text as the device draws it: it shrinks to fit its line where it is told to. */
export interface TextDrawing {
  Text: ComponentType<TextProps>;
}

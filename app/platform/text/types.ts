import type { ComponentType } from 'react';
import type { TextInputProps, TextProps } from 'react-native';

export interface TextDrawing {
  /** One run of text as the device draws it: it shrinks to fit its line where it is told to. */
  Text: ComponentType<TextProps>;
  /** By these names the device fills a form in, where its systems do not agree on one. */
  fieldNames: Record<'region' | 'city', TextInputProps['autoComplete']>;
}

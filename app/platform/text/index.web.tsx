import type { KeyboardEvent } from 'react';
import { Text as LibraryText, StyleSheet, type TextProps } from 'react-native';
import type { TextDrawing } from './types';
import { useFittingSize } from './useFittingSize.web';

/** react-native-web leaves a text that can be pressed out of the keyboard's reach. */
const reachable = {
  tabIndex: 0,
  onKeyDown: ({ key, currentTarget }: KeyboardEvent<HTMLElement>) => key === 'Enter' && currentTarget.click(),
};

function PageText({ adjustsFontSizeToFit, minimumFontScale, style, ...textProps }: TextProps) {
  const { fontFamily, fontSize } = StyleSheet.flatten(style) ?? {};
  const fits = adjustsFontSizeToFit && textProps.numberOfLines;
  const ref = useFittingSize(fits ? fontSize : undefined, minimumFontScale);
  return (
    <LibraryText
      {...textProps}
      {...(textProps.onPress && reachable)}
      ref={ref}
      style={[style, fontFamily !== undefined && { fontFamily: `${fontFamily}, System` }]}
    />
  );
}

export const { Text, fieldNames } = {
  Text: PageText,
  // The type of the phones' field does not know them.
  fieldNames: { region: 'address-level1', city: 'address-level2' } as unknown as TextDrawing['fieldNames'],
} satisfies TextDrawing;

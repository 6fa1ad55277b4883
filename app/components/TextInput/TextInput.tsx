/*
 * Draws a platform text field in the theme's look, with a label and a count above it and a button
 * over its right end that reveals a password or clears the text. Props it does not use itself go
 * on to the platform's field. It keeps two states, whether the field has focus and whether its
 * text is hidden; the text belongs to the caller, who also does the clearing in `clearHandler`.
 */
import { type Ref, useState } from 'react';
import {
  TextInput as PlatformTextInput,
  type TextInputProps as PlatformTextInputProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { getColor } from '@/components/theme/colors';
import { useTable, useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { translate } from '@/core/texts/translate';
import { FieldButton } from './FieldButton';
import { FieldLabel } from './FieldLabel';

/** The platform's field, for the caller to focus. */
export type TextField = PlatformTextInput;

export interface TextInputProps extends PlatformTextInputProps {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Shows a cross that calls it. */
  clearHandler?: () => void;
  /** Whether it says how much of `maxLength` is left. */
  showsRemaining?: boolean;
  'aria-invalid'?: boolean;
  /**
   * Goes to the platform's field itself, not to the frame around it.
   */
  refInner?: Ref<TextField>;
}

/** Browsers know it; the type of the phones' field does not. */
const invalid = { 'aria-invalid': true };

/**
 * `aria-invalid` is taken out of the props and put back only when true, so a valid field does not
 * carry the attribute.
 */
export function TextInput({
  label,
  labelStyle,
  containerStyle,
  clearHandler,
  refInner,
  showsRemaining = true,
  'aria-invalid': isInvalid,
  style,
  ...fieldProps
}: TextInputProps) {
  const table = useTable();
  const styles = useThemedStyles(createStyles);
  // These stay in `fieldProps` too, and the defaults serve only the code here. The count needs a
  // caller that passes `value`: `maxLength` 20 and "hello" leave 15. On the field, props before
  // the spread of `fieldProps` are defaults that a caller can replace; those after it are fixed.
  const { maxLength, value = '', secureTextEntry = false, onFocus, onBlur } = fieldProps;
  const [isFocused, setFocused] = useState(false);
  // The prop gives the first state; from then on only the toggle changes it. The toggle is drawn
  // by the prop and not by this state, or it would vanish once the password is shown.
  const [hidden, setHidden] = useState(secureTextEntry);
  return (
    <View style={[styles.frame, containerStyle]}>
      <FieldLabel
        label={label}
        remaining={showsRemaining && maxLength !== undefined ? maxLength - value.length : undefined}
        style={labelStyle}
      />
      <View>
        <PlatformTextInput
          accessibilityLabel={label || fieldProps.placeholder}
          autoCapitalize="none"
          placeholderTextColor={table['text-placeholder']}
          {...fieldProps}
          {...(isInvalid && invalid)}
          ref={refInner}
          secureTextEntry={hidden}
          onFocus={(event) => {
            // These handlers replace the caller's, which came with the spread, and so must call
            // them on.
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
          style={[
            styles.field,
            (secureTextEntry || clearHandler) && styles.besideButton,
            isFocused && styles.focused,
            isInvalid && styles.invalid,
            style,
          ]}
        />
        {secureTextEntry && (
          <FieldButton
            label={translate(`app_common:${hidden ? 'show' : 'hide'}_password`)}
            icon={hidden ? 'eye-off-outline' : 'eye-outline'}
            color={getColor('BODY_TEXT')}
            onPress={() => setHidden(!hidden)}
            style={styles.toggle}
          />
        )}
        {clearHandler && (
          <FieldButton
            label={translate('app_common:clear')}
            icon="close-outline"
            color={table['colors-alert']}
            onPress={clearHandler}
            style={styles.clear}
          />
        )}
      </View>
    </View>
  );
}

/**
 * `invalid` is applied after `focused`, so a wrong field stays in the alert colour while it has
 * focus and takes only the outline's width from `focused`. `besideButton` keeps the text from
 * running under the button, and `toggle` is stretched to the field's height by its `top` and
 * `bottom`.
 */
const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    frame: { alignSelf: 'center', width: '100%', maxWidth: 500, marginVertical: 7, marginHorizontal: 1 },
    field: {
      maxWidth: 500,
      minHeight: 44,
      paddingVertical: 12,
      paddingHorizontal: 8,
      borderWidth: 1,
      borderRadius: 5,
      borderColor: table['colors-border'],
      backgroundColor: table['colors-white'],
      // Android's own colour would be white on white in the dark.
      color: table['text-color-dark'],
      fontFamily: table['font-family-LatoNoLigature'],
      fontSize: 14,
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    focused: { borderColor: table['colors-green'], outlineWidth: 1, outlineColor: table['colors-green'] },
    invalid: { borderColor: table['colors-alert'], outlineColor: table['colors-alert'] },
    besideButton: { paddingRight: 44 },
    toggle: { top: 0, right: 0, bottom: 0 },
    // Its cross, 25 points wide, stands 4 from the right and 8 from the top.
    clear: { top: -1, right: -5 },
  });

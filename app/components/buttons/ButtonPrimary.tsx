/*
 * Turns a style type and a size into the look that `PillButton` draws. The colours come from the
 * current theme table, while presses, haptics and the spinner are left to `PillButton`.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { useTable } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { PillButton, type PillButtonProps } from './PillButton';

export interface ButtonPrimaryProps extends PillButtonProps {
  onLongPress?: () => void;
  /**
   * Makes the button inactive even when it has an `onPress`.
   */
  inactive?: boolean;
  type?: 'small' | 'large';
  styleType?: 'dark-green' | 'light-green';
  labelStyle?: StyleProp<TextStyle>;
}

const darkGreen = (table: ThemeTable) => ({
  color: table['button-1-color'],
  pressedColor: table['button-1-color-pressed'],
  label: 'white',
});

const lightGreen = (table: ThemeTable) => ({
  color: table['button-2-color'],
  pressedColor: table['button-2-color-pressed'],
  label: table['button-2-color-label'],
});

/** The main thing to do on a screen. */
export function ButtonPrimary({
  type = 'large',
  styleType = 'dark-green',
  labelStyle,
  ...pillProps
}: ButtonPrimaryProps) {
  const table = useTable();
  // The label's colour is split off because it belongs in `labelStyle`; the other two already have
  // the names that the look expects.
  const { label, ...colors } = (styleType === 'dark-green' ? darkGreen : lightGreen)(table);
  // The same rule as `disabled` in `PillButton`: change both together, or label and background
  // will disagree.
  const inactive = pillProps.inactive || !pillProps.onPress;
  return (
    <PillButton
      {...pillProps}
      look={{
        ...colors,
        inactiveColor: table['button-disabled'],
        spinnerColor: 'white',
        labelStyle: [{ color: inactive ? table['text-inactive'] : label }, labelStyle],
        width: type === 'small' ? '60%' : '75%',
      }}
    />
  );
}

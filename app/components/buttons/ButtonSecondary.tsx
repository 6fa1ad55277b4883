/*
 * Gives `PillButton` the theme's second set of button colours and a width.
 */
import { useTable } from '@/components/theme/ThemeProvider';
import { PillButton, type PillButtonProps } from './PillButton';

/**
 * There is no `inactive` here: a missing `onPress` alone disables the button, and the label's
 * colour relies on that.
 */
interface ButtonSecondaryProps extends Omit<PillButtonProps, 'testID'> {
  /**
   * A small one gets no width, so it is as wide as its content.
   */
  type?: 'small' | 'large';
}

/** The second thing to do, beside a `ButtonPrimary`. */
export function ButtonSecondary({ type = 'large', ...pillProps }: ButtonSecondaryProps) {
  const table = useTable();
  return (
    <PillButton
      {...pillProps}
      look={{
        color: table['button-2-color'],
        pressedColor: table['button-2-color-pressed'],
        inactiveColor: table['button-disabled'],
        spinnerColor: 'black',
        labelStyle: { color: table[pillProps.onPress ? 'button-2-color-label' : 'text-inactive'] },
        width: type === 'large' ? '75%' : undefined,
      }}
    />
  );
}

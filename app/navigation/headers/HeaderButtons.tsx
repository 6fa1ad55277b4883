import { type ReactNode, useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Chevron } from '@/components/Chevron';
import { VectorIcon } from '@/components/Icons/VectorIcon';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';

interface HeaderButtonProps {
  onPress: () => void;
  /** A disabled button stays where it is and does nothing. */
  disabled?: boolean;
}

interface HeaderPressableProps extends HeaderButtonProps {
  label: string;
  testID?: string;
  children: ReactNode;
}

/** As high as the header. */
export const HeaderPressable = ({ label, children, ...pressableProps }: HeaderPressableProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    {...pressableProps}
    style={({ pressed }) => [styles.area, pressed && styles.pressed]}
  >
    {children}
  </Pressable>
);

/** Acts once: a second tap while the screen leaves would leave the next one too. */
export function NavigationPreviousButton({ onPress }: HeaderButtonProps) {
  const table = useTable();
  const hasLeft = useRef(false);
  const leave = () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    onPress();
  };
  return (
    <HeaderPressable
      label={translate('app_photobooks:photobook_label')}
      testID="go_back_button"
      onPress={leave}
    >
      <Chevron color={table['logo-tint-color']} />
    </HeaderPressable>
  );
}

export function NavigationCloseButton({ onPress }: HeaderButtonProps) {
  const table = useTable();
  return (
    <HeaderPressable
      label={translate('shop:ProductDetailPage.close.button')}
      testID="navigation_button_close"
      onPress={onPress}
    >
      <VectorIcon icon="close" color={table['themed-screen-title']} />
    </HeaderPressable>
  );
}

const styles = StyleSheet.create({
  area: { minWidth: 48, height: '100%', minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.2 },
});

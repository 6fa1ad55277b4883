import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Chevron } from '@/components/Chevron';
import { MenuNavIcon } from '@/components/Icons/MenuNavIcon';
import { VectorIcon } from '@/components/Icons/VectorIcon';
import { Pressable } from '@/components/Pressable';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { useOnce } from './useOnce';

interface HeaderButtonProps {
  onPress: () => void;
  color?: string;
}

interface HeaderPressableProps {
  label: string;
  onPress: () => void;
  /** A disabled button stays where it is and does nothing. */
  disabled?: boolean;
  testID?: string;
  children: ReactNode;
}

/** As high as the header. */
export const HeaderPressable = ({ label, children, ...pressableProps }: HeaderPressableProps) => (
  <Pressable accessibilityRole="button" accessibilityLabel={label} {...pressableProps} style={styles.area}>
    {children}
  </Pressable>
);

export function NavigationPreviousButton({ onPress, color }: HeaderButtonProps) {
  const table = useTable();
  return (
    <HeaderPressable
      label={translate('app_photobooks:photobook_label')}
      testID="go_back_button"
      onPress={useOnce(onPress)}
    >
      <Chevron color={color ?? table['logo-tint-color']} />
    </HeaderPressable>
  );
}

export function NavigationNextButton({ onPress, color }: HeaderButtonProps) {
  const table = useTable();
  return (
    <HeaderPressable label={translate('app_common:next')} onPress={useOnce(onPress)}>
      <Chevron angle={180} color={color ?? table['logo-tint-color']} />
    </HeaderPressable>
  );
}

export function NavigationCloseButton({ onPress, color }: HeaderButtonProps) {
  const table = useTable();
  return (
    <HeaderPressable
      label={translate('shop:ProductDetailPage.close.button')}
      testID="navigation_button_close"
      onPress={useOnce(onPress)}
    >
      <VectorIcon icon="close" color={color ?? table['themed-screen-title']} />
    </HeaderPressable>
  );
}

export function NavigationMenuButton({ onPress }: HeaderButtonProps) {
  const table = useTable();
  return (
    <HeaderPressable
      label={translate('app_navigation:TabBar.profile.label')}
      testID="menu_button"
      onPress={onPress}
    >
      <MenuNavIcon stroke={table['logo-tint-color']} />
    </HeaderPressable>
  );
}

const styles = StyleSheet.create({
  area: { minWidth: 48, height: '100%', minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});

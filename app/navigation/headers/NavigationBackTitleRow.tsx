import { StyleSheet } from 'react-native';
import { ArrowBackIcon } from '@/components/Icons/ArrowBackIcon';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { useOnce } from './useOnce';

interface NavigationBackTitleRowProps {
  onPress: () => void;
  children?: string;
}

/** An arrow and, where there is one, a text beside it: all of it leads back. */
export function NavigationBackTitleRow({ onPress, children = '' }: NavigationBackTitleRowProps) {
  const table = useTable();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={children || translate('app_photobooks:photobook_label')}
      onPress={useOnce(onPress)}
      style={styles.row}
    >
      <ArrowBackIcon stroke={table['themed-text']} />
      {children !== '' && <PrimaryText type="title-placeholder">{children}</PrimaryText>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexGrow: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
  },
});

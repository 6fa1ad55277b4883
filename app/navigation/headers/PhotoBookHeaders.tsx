import { StyleSheet, View } from 'react-native';
import { TrashIcon2 } from '@/components/Icons/TrashIcon2';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { selectIsCreatingPhotoBook } from '@/core/app/slice';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { HeaderPressable } from './HeaderButtons';
import { NavigationBackTitleRow } from './NavigationBackTitleRow';

interface HeaderProps {
  onPress: () => void;
}

/** Nobody leaves a book while it is filled for the first time. */
export function PhotoBookBackHeader({ onPress }: HeaderProps) {
  const isCreating = useAppSelector(selectIsCreatingPhotoBook);
  if (isCreating) return null;
  return (
    <NavigationBackTitleRow onPress={onPress}>
      {translate('app_photobooks:photobook_label')}
    </NavigationBackTitleRow>
  );
}

export const HeaderTrashButton = ({ onPress }: HeaderProps) => (
  <HeaderPressable label={translate('app_photobooks:delete_spread_label')} onPress={onPress}>
    <TrashIcon2 stroke={useTable()['themed-text']} style={styles.bin} />
  </HeaderPressable>
);

export const HeaderTextButton = ({ text, onPress }: HeaderProps & { text: string }) => (
  <HeaderPressable label={text} onPress={onPress}>
    <View style={[styles.box, { backgroundColor: useTable()['button-1-color'] }]}>
      <PrimaryText type="label" fill="white" style={styles.text}>
        {text}
      </PrimaryText>
    </View>
  </HeaderPressable>
);

const styles = StyleSheet.create({
  bin: { width: 16, height: 16 },
  box: { marginRight: 8, paddingVertical: 6, paddingHorizontal: 20, borderRadius: 5 },
  text: { textTransform: 'uppercase' },
});

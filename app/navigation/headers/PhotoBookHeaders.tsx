import { StyleSheet, useWindowDimensions, View } from 'react-native';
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

/** Narrower windows leave the title little room. */
const NARROW = 360;

export function HeaderTextButton({ text, onPress }: HeaderProps & { text: string }) {
  const backgroundColor = useTable()['button-1-color'];
  const isNarrow = useWindowDimensions().width < NARROW;
  return (
    <HeaderPressable label={text} onPress={onPress}>
      <View style={[styles.box, isNarrow && styles.narrow, { backgroundColor }]}>
        <PrimaryText type="label" fill="white" style={styles.text}>
          {text}
        </PrimaryText>
      </View>
    </HeaderPressable>
  );
}

const styles = StyleSheet.create({
  bin: { width: 16, height: 16 },
  box: { marginRight: 8, paddingVertical: 6, paddingHorizontal: 20, borderRadius: 5 },
  narrow: { paddingHorizontal: 8 },
  text: { textTransform: 'uppercase' },
});

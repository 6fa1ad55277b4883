import type { StackHeaderProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { Pressable } from '@/components/Pressable';
import { Spinner } from '@/components/Spinner';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { SecondaryText } from '@/components/Text/SecondaryText';
import { ink } from '@/components/theme/colors';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import type { RouteParams } from '../routes/params';
import { HeaderBar } from './HeaderBar';
import { HeaderPressable } from './HeaderButtons';

function SaveButton({ onPress, isBusy = false }: { onPress: () => void; isBusy?: boolean }) {
  const table = useTable();
  const label = translate('app_screens:PhotoEditor.Header.Save.button');
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={onPress}
      style={[styles.save, { backgroundColor: table['colors-green'] }, isBusy && styles.busy]}
    >
      {isBusy ? (
        <Spinner size="small" color="white" />
      ) : (
        <SecondaryText type="progress-button" fill="white">
          {label}
        </SecondaryText>
      )}
    </Pressable>
  );
}

/** The same as words alone. */
export function ThemedNavigationMomentEditSave({
  savePictureOrderPicture,
}: {
  savePictureOrderPicture?: () => void;
}) {
  return (
    <HeaderPressable label={translate('app_common:button.save')} onPress={() => savePictureOrderPicture?.()}>
      <PrimaryText>{translate('app_common:button.save')}</PrimaryText>
    </HeaderPressable>
  );
}

/** The photo editor puts its save function into the route's params, and whether its photo still loads. */
export function NavigationEditMomentHeader({ navigation, route, options }: StackHeaderProps) {
  const { savePictureOrderPicture, isLoadingImage } = (route.params ?? {}) as NonNullable<
    RouteParams['MomentEdit']
  >;
  return (
    <HeaderBar
      title={options.title ?? ''}
      backgroundColor={ink}
      color="white"
      onBack={navigation.goBack}
      backDisabled={isLoadingImage}
      right={
        savePictureOrderPicture && <SaveButton onPress={savePictureOrderPicture} isBusy={isLoadingImage} />
      }
    />
  );
}

const styles = StyleSheet.create({
  save: {
    minWidth: 100,
    maxWidth: 150,
    height: 44,
    marginRight: 8,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  busy: { opacity: 0.7 },
});

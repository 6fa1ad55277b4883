import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { useModality } from '@/components/useModality';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes/params';
import { photoBookPageDeleted } from '@/photoBooks/photoBooks/slice';

/** Asks before a spread goes, with everything on it. */
export function PhotoBookDeleteSpreadScreen({ route, navigation }: ScreenProps<'photoBook-deleteSpread'>) {
  const { photoBookId, pageId } = route.params;
  const dispatch = useAppDispatch();
  const table = useTable();
  const close = () => navigation.goBack();
  const layer = useModality(true, close);
  const remove = () => {
    trackEvent('spread_page_deleted', { photoBookPageId: pageId, photoBookId });
    close();
    dispatch(photoBookPageDeleted({ photoBookId, pageId }));
  };
  const title = translate('app_photobooks:delete_spread_label');
  return (
    <View ref={layer} style={styles.screen}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate('shop:ProductDetailPage.close.button')}
        onPress={close}
        style={() => StyleSheet.absoluteFill}
      />
      <View
        role="alertdialog"
        aria-modal
        accessibilityLabel={title}
        style={[styles.card, { backgroundColor: table['background-tertiary'] }]}
      >
        <PrimaryText type="header-3" style={styles.title}>
          {title}
        </PrimaryText>
        <View style={styles.buttons}>
          <ButtonPrimary onPress={remove} style={styles.button}>
            {translate('common:yes')}
          </ButtonPrimary>
          <ButtonPrimary styleType="light-green" onPress={close} style={styles.button}>
            {translate('common:no')}
          </ButtonPrimary>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: '80%',
    maxWidth: 400,
    gap: 24,
    padding: 24,
    borderRadius: 16,
    boxShadow: '0 4px 60px rgba(0, 0, 0, 0.6)',
  },
  title: { textAlign: 'center', textTransform: 'uppercase' },
  buttons: { flexDirection: 'row', gap: 16 },
  button: { flex: 1 },
});

import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import comparison from '@/assets/images/image_quality.png';
import { CloseIcon } from '@/components/Icons/CloseIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { goBack } from '@/navigation/go';

function Passage({ part }: { part: 'body1' | 'body2' }) {
  return (
    <>
      <PrimaryText type="title" accessibilityRole="header">
        {translate(`app_screens:ResolutionExplanation.${part}.title`)}
      </PrimaryText>
      <PrimaryText>{translate(`app_screens:ResolutionExplanation.${part}.text`)}</PrimaryText>
    </>
  );
}

/** Why a photo is too small for its print, and where to find a better one. */
export function ResolutionExplanation() {
  const table = useTable();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { backgroundColor: table['background-soft'] }]}>
      <PressableHaptic
        accessibilityLabel={translate('shop:ProductDetailPage.close.button')}
        onPress={goBack}
        style={styles.close}
      >
        <CloseIcon stroke={table['themed-text']} />
      </PressableHaptic>
      <ScrollView tabIndex={0} contentContainerStyle={[styles.content, { paddingBottom: 32 + bottom }]}>
        <Passage part="body1" />
        <Image source={comparison} resizeMode="contain" style={styles.comparison} />
        <Passage part="body2" />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  close: { alignSelf: 'flex-end', width: 56, height: 48, alignItems: 'center', justifyContent: 'center' },
  content: { gap: 16, paddingHorizontal: 24 },
  comparison: { width: '100%', height: 'auto', aspectRatio: 2 },
});

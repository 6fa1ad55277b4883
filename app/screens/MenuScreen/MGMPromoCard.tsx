import { StyleSheet, View } from 'react-native';
import { ExplodingEnvelope } from '@/components/Illustrations/ExplodingEnvelope';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { translate } from '@/core/texts/translate';

/** Invites the member to invite friends. */
export function MGMPromoCard({ onPress }: { onPress: () => void }) {
  const styles = useThemedStyles(createStyles);
  return (
    <PressableHaptic onPress={onPress} style={styles.card}>
      <View style={styles.words}>
        <PrimaryText type="body-bold" style={[styles.text, styles.title]}>
          {translate('app_components:MGMPromoCard.printForFree')}
        </PrimaryText>
        <PrimaryText style={styles.text}>{translate('app_components:MGMPromoCard.description')}</PrimaryText>
      </View>
      <ExplodingEnvelope width={120} />
    </PressableHaptic>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      padding: 16,
      borderRadius: 12,
      backgroundColor: table['promo-bg'],
    },
    words: { flex: 1, gap: 4 },
    text: { color: table['promo-text'] },
    title: { fontSize: 18, lineHeight: 24, textTransform: 'uppercase' },
  });

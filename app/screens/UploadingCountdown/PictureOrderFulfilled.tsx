import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomBarContainer } from '@/components/BottomBarContainer';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { CheckmarkIcon } from '@/components/Icons/CheckmarkIcon';
import { LateNotificationPrompt } from '@/components/LateNotificationPrompt';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { ScriptText } from '@/components/Text/ScriptText';
import { getColor } from '@/components/theme/colors';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { UploadedBytes } from '@/navigation/headers/ByteTotals';
import { Confetti } from './Confetti';
import { PictureCards } from './PictureCards';
import { PrintFan } from './PrintFan';

interface PictureOrderFulfilledProps {
  orderId: string;
  onContinue: () => void;
}

/** The good end: the photos are being printed. */
export function PictureOrderFulfilled({ orderId, onContinue }: PictureOrderFulfilledProps) {
  const table = useTable();
  return (
    <View style={[styles.screen, { backgroundColor: table['background-basic-color-3'] }]}>
      <ScrollView contentContainerStyle={styles.content}>
        <View>
          <PrintFan orderId={orderId} />
          <View style={styles.bytes}>
            <UploadedBytes />
          </View>
        </View>
        <AllDoneCard />
        <PictureCards />
      </ScrollView>
      <Confetti />
      <LateNotificationPrompt />
      <BottomBarContainer>
        <ButtonPrimary onPress={onContinue}>
          {translate('app_completeorder:Continue.button').toUpperCase()}
        </ButtonPrimary>
      </BottomBarContainer>
    </View>
  );
}

const AllDoneCard = () => (
  <View style={styles.card}>
    <View style={styles.check}>
      <CheckmarkIcon stroke="white" />
    </View>
    <ScriptText accessibilityRole="header" style={styles.ink}>
      {translate('app_completeorder:AllDoneCard.title')}
    </ScriptText>
    <PrimaryText style={styles.ink}>{translate('app_completeorder:AllDoneCard.subtitle')}</PrimaryText>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: {
    width: '100%',
    maxWidth: 532,
    alignSelf: 'center',
    gap: 20,
    paddingHorizontal: 16,
    paddingTop: 24,
    paddingBottom: 100,
  },
  bytes: { maxHeight: 44 },
  card: {
    alignItems: 'center',
    gap: 12,
    padding: 24,
    borderRadius: 10,
    backgroundColor: getColor('TINT_GREEN'),
  },
  check: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: getColor('TITLE_TEXT'),
  },
  // The card is light in the dark too.
  ink: { textAlign: 'center', color: 'black' },
});

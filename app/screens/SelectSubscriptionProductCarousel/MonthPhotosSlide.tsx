import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { VectorIcon } from '@/components/Icons/VectorIcon';
import { Late } from '@/components/Late';
import { FotellaLogo } from '@/components/Logo/FotellaLogo';
import { PressableHaptic } from '@/components/PressableHaptic';
import { Spinner } from '@/components/Spinner';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { ScriptText } from '@/components/Text/ScriptText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { formatDate } from '@/core/dates/dateTexts';
import { translate } from '@/core/texts/translate';
import { openAppSettings } from '@/media/photoSelector/cameraRoll';
import { MonthPhotoStrip } from './MonthPhotoStrip';
import { useMonthPhotos } from './useMonthPhotos';

const text = (path: string, values?: object) =>
  translate(`app_screens:UpsellProductSelection.${path}`, { ...values });

/** Up to here the photos say little of the month. */
const FEW = 5;

interface MonthPhotosSlideProps {
  month: number;
  onNext: () => void;
}

/** What the month has brought, before the member chooses what to make of it. */
export function MonthPhotosSlide({ month, onNext }: MonthPhotosSlideProps) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.slide}>
      <FotellaLogo style={styles.logo} />
      <ScriptText accessibilityRole="header" numberOfLines={2} adjustsFontSizeToFit style={styles.title}>
        {text('cherishYourMemories.title')}
      </ScriptText>
      <View style={styles.middle}>
        <MonthPhotos month={month} />
      </View>
      <PressableHaptic onPress={onNext} style={styles.next}>
        <PrimaryText type="body-bold" fill="white">
          {text('swipeToChoose.label')}
        </PrimaryText>
        <VectorIcon icon="chevron_right" color="white" />
      </PressableHaptic>
    </View>
  );
}

function MonthPhotos({ month }: { month: number }) {
  const styles = useThemedStyles(createStyles);
  const { photos, phase } = useMonthPhotos(month);
  if (phase === 'loading') {
    return (
      <Late>
        <Spinner />
      </Late>
    );
  }
  if (phase === 'denied') {
    return (
      <>
        <PrimaryText type="body-bold" style={styles.note}>
          {text('yourSelectionForTheMonth.error.e_photo_library_auth_denied')}
        </PrimaryText>
        <ButtonPrimary onPress={() => openAppSettings(true)}>{text('openSettings.button')}</ButtonPrimary>
      </>
    );
  }
  if (photos.length <= FEW) {
    return (
      <PrimaryText type="body-bold" style={styles.note}>
        {text('yourSelectionForTheMonth.empty.label')}
      </PrimaryText>
    );
  }
  return (
    <>
      <MonthPhotoStrip photos={photos} />
      <PrimaryText
        type="body-bold"
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.note, styles.capitals]}
      >
        {text('yourSelectionForTheMonth.label', { date: formatDate(month, 'MMMM YYYY') })}
      </PrimaryText>
    </>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    slide: { flex: 1, alignItems: 'center', paddingTop: 80 },
    logo: { width: 80, height: 48 },
    title: {
      fontSize: 50,
      lineHeight: 50,
      paddingHorizontal: 24,
      textAlign: 'center',
      color: table['colors-red'],
      transform: [{ rotate: '-3.5deg' }],
    },
    middle: { flex: 1, minHeight: 0, width: '100%', alignItems: 'center', justifyContent: 'center', gap: 20 },
    note: { textAlign: 'center', paddingHorizontal: 32 },
    capitals: { textTransform: 'uppercase' },
    next: {
      alignSelf: 'flex-end',
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      height: 55,
      marginBottom: 40,
      paddingLeft: 24,
      paddingRight: 12,
      borderTopLeftRadius: 28,
      borderBottomLeftRadius: 28,
      backgroundColor: table['button-1-color'],
    },
  });

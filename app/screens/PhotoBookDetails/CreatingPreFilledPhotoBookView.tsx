import { StyleSheet, View } from 'react-native';
import { LoadingIndicator } from '@/components/indicators/LoadingIndicator';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import type { FillProgress } from '@/photoBooks/photos/filling';
import { TiltedCoverPreview } from '@/photoBooks/views/TiltedCoverPreview';

interface CreatingPreFilledPhotoBookViewProps {
  photoBookId: string;
  initSpreadCount: FillProgress;
}

/** Lies over the book while photos come into it. */
export function CreatingPreFilledPhotoBookView({
  photoBookId,
  initSpreadCount: { current, total },
}: CreatingPreFilledPhotoBookViewProps) {
  const backgroundColor = useTable()['background-primary'];
  return (
    <View
      accessibilityLiveRegion="polite"
      style={[StyleSheet.absoluteFill, styles.view, { backgroundColor }]}
    >
      <View>
        <PrimaryText type="header" style={styles.text}>
          {translate('app_photobooks:CreatingPreFilledPhotoBook.label')}
        </PrimaryText>
        {total > 0 && (
          <PrimaryText type="header" style={styles.text}>
            {`${2 * Math.max(1, current - 1)} / ${2 * (total - 1)}`}
          </PrimaryText>
        )}
      </View>
      <TiltedCoverPreview
        photoBookId={photoBookId}
        scale={0.7}
        photoBookContainerStyle={{ backgroundColor }}
      />
      <LoadingIndicator />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { justifyContent: 'space-evenly' },
  text: { textAlign: 'center' },
});

import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { type MissingSpreadElements, worstOf } from '../model/missingElements';

export const CAPTIONS_HEIGHT = 30;

function Caption({ text = '', isWarning = false }: { text?: string; isWarning?: boolean }) {
  const table = useTable();
  return (
    <PrimaryText
      maxFontSizeMultiplier={1.4}
      type="label"
      numberOfLines={1}
      fill={isWarning ? table['warning-label-red'] : undefined}
      style={[styles.caption, isWarning && styles.warning]}
    >
      {text}
    </PrimaryText>
  );
}

interface PageCaptionsProps {
  missing: MissingSpreadElements;
  /** 1 for the first spread. */
  pageIndex: number;
}

/** Under a spread: the numbers of its pages, or what they lack. */
export const PageCaptions = ({ missing: { leftPage, rightPage }, pageIndex }: PageCaptionsProps) => (
  <View style={styles.row}>
    {[leftPage, rightPage].map((side, index) => {
      const reason = worstOf(side);
      const number = 2 * pageIndex - 1 + index;
      const text = reason ? translate(`app_photobooks:PhotoBookPage.error.${reason}.label`) : String(number);
      return <Caption key={number} text={text} isWarning={Boolean(reason)} />;
    })}
  </View>
);

export const CoverCaption = ({ isIncomplete }: { isIncomplete: boolean }) => (
  <View style={styles.row}>
    <Caption />
    <Caption
      isWarning
      text={isIncomplete ? translate('app_photobooks:PhotoBookPage.missingElements.cover') : ''}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: CAPTIONS_HEIGHT },
  caption: { flex: 1, padding: 8, textAlign: 'center' },
  warning: { fontSize: 9 },
});

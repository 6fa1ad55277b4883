import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { ScriptText } from '@/components/Text/ScriptText';
import { useTable } from '@/components/theme/ThemeProvider';
import { isEnglish } from '@/core/texts/isEnglish';
import { translate } from '@/core/texts/translate';
import type { SlotWithId } from '@/pictureOrders/localOrders/groupSlots';
import { type OnSlotPress, PrintSizeTile } from './PrintSizeTile';

interface PrintSectionProps {
  format: string;
  slots: SlotWithId[];
  scale: number;
  orderId: string;
  onSlotPress: OnSlotPress;
}

/** "Medium photos": English puts the words beside each other, which other languages do not. */
function photosOf(format: string): string {
  if (!isEnglish()) return translate(`app_common:template-${format}-photos`);
  const photos = translate(format === 'xl' ? 'app_common:photo' : 'app_common:photos');
  return `${translate(`app_common:template-${format}`)} ${photos}`;
}

/** All prints of one size. */
export function PrintSection({ format, slots, scale, orderId, onSlotPress }: PrintSectionProps) {
  const table = useTable();
  const prints = format === 'strip' ? [slots] : slots.map((slot) => [slot]);
  return (
    <View>
      <ScriptText type="header-2" accessibilityRole="header" style={styles.title}>
        {photosOf(format)}
      </ScriptText>
      <PrimaryText type="label" fill={table['themed-text-soft']} style={styles.size}>
        {translate(`app_common:template-size-${format}`)}
      </PrimaryText>
      {prints.map((shown, index) => (
        <PrintSizeTile
          key={shown[0]?.pictureOrderPictureId}
          slots={shown}
          place={index + 1}
          scale={scale}
          orderId={orderId}
          onPress={onSlotPress}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 24, lineHeight: 32 },
  size: { textAlign: 'center', marginBottom: 4 },
});

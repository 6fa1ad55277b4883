import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableHaptic } from '@/components/PressableHaptic';
import { ProgressBar } from '@/components/ProgressBar';
import { Spinner } from '@/components/Spinner';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { selectLocalPictureOrder } from '../localOrders/slice';
import { OrderContext } from '../OrderContext';

interface PictureOrderProgressIndicatorProps {
  onPressHandler: () => void;
  inactive?: boolean;
  label?: string;
  isLoading?: boolean;
}

/** Prints the order that is being filled, and shows how many of its slots have a photo of the member's choice. */
export function PictureOrderProgressIndicator({
  onPressHandler,
  inactive = false,
  label = translate('app_components:PictureOrderProgress.button.label'),
  isLoading = false,
}: PictureOrderProgressIndicatorProps) {
  const table = useTable();
  const { order: { orderId = '' } = {} } = useContext(OrderContext);
  const order = useAppSelector((state) => selectLocalPictureOrder(state, orderId));
  const slots = Object.values(order ? order.pictures : {}).filter(({ templateId }) => templateId);
  const filled = slots.filter(({ userPicture }) => userPicture).length;
  const isFilled = filled === slots.length;
  const color = inactive ? 'colors-inactive' : isFilled ? 'colors-green' : 'colors-progress-button';
  return (
    <PressableHaptic
      accessibilityLabel={label}
      aria-busy={isLoading}
      disabled={inactive}
      onPress={() => !isLoading && onPressHandler()}
      style={[styles.button, { backgroundColor: table[color] }]}
    >
      <View style={styles.label}>
        {isLoading ? (
          <Spinner color="white" />
        ) : (
          <PrimaryText type="progress-button" fill="white">
            {label}
          </PrimaryText>
        )}
      </View>
      {!inactive && !isFilled && (
        <ProgressBar
          // A photo can also be taken out again.
          key={filled}
          label={label}
          progress={filled / slots.length}
          color={table['colors-mint-green']}
          trackColor={table['colors-opaque-grey']}
          style={styles.bar}
        />
      )}
    </PressableHaptic>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 100, maxWidth: 150, borderRadius: 5, overflow: 'hidden' },
  label: { minHeight: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 10 },
  bar: { position: 'absolute', bottom: 0, height: 5, borderRadius: 0 },
});

import { StyleSheet } from 'react-native';
import { ProgressBar } from '@/components/ProgressBar';
import { useTable } from '@/components/theme/ThemeProvider';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { selectCurrentUploadItemProgress, selectInProgress, selectUploadItems } from '@/media/uploader/slice';

/** Runs along the top of a screen while a photo of the order goes up. */
export function UploadBar({ orderId }: { orderId: string }) {
  const table = useTable();
  const isUploading = useAppSelector(selectInProgress(orderId)) === true;
  const progress = useAppSelector(selectCurrentUploadItemProgress(orderId));
  const [photo] = useAppSelector(selectUploadItems(orderId));
  if (!isUploading) return null;
  return (
    <ProgressBar
      key={photo?.storagePath}
      label={translate('app_common:loading')}
      progress={progress / 100}
      color={table['color-hot-pink']}
      trackColor="transparent"
      style={styles.bar}
    />
  );
}

const styles = StyleSheet.create({ bar: { position: 'absolute', top: 0, height: 3, borderRadius: 0 } });

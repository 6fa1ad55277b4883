import { StyleSheet, View } from 'react-native';
import { CompatImage } from '@/components/CompatImage';
import { Drawing, Line } from '@/components/Icons/Drawing';
import { useTable } from '@/components/theme/ThemeProvider';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { selectCurrentUploadItemProgress } from '@/media/uploader/slice';

const SIZE = 150;
const RING = 3;
const radius = (SIZE - RING) / 2;
const ring = `M${SIZE / 2} ${RING / 2}a${radius} ${radius} 0 1 1 -0.01 0`;
const length = 2 * Math.PI * radius;

interface UploadProgressCircleProps {
  /** The address of the photo. */
  path: string;
  uploadIdentifier: string;
}

/** A photo on its way to the service, in a ring that closes. */
export function UploadProgressCircle({ path, uploadIdentifier }: UploadProgressCircleProps) {
  const table = useTable();
  const percent = useAppSelector(selectCurrentUploadItemProgress(uploadIdentifier));
  return (
    <View
      accessible
      role="progressbar"
      accessibilityLabel={translate('app_photobooks:SyncingPhotos.label')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      style={styles.circle}
    >
      <Drawing width={SIZE} style={styles.ring}>
        <Line d={ring} stroke={table['border-color']} strokeWidth={RING} />
        {percent > 0 && (
          <Line
            d={ring}
            stroke={table['colors-green']}
            strokeWidth={RING}
            strokeDasharray={`${(length * percent) / 100} ${length}`}
          />
        )}
      </Drawing>
      <CompatImage source={{ uri: path }} resizeMode="cover" style={styles.photo} />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { width: SIZE, height: SIZE, alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute' },
  photo: { width: 144, height: 144, borderRadius: 75 },
});

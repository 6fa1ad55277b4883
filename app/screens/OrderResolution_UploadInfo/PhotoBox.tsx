import { StyleSheet, View } from 'react-native';
import { CompatImage } from '@/components/CompatImage';
import { PhotoPlaceholderIcon } from '@/components/Icons/PhotoPlaceholderIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';

interface PhotoBoxProps {
  /** The address of the photo, once there is one. */
  photo?: string;
  disabled: boolean;
  onPress: () => void;
}

/** Shows the photo, or the place for it. A press takes a new one. */
export function PhotoBox({ photo, disabled, onPress }: PhotoBoxProps) {
  const table = useTable();
  const label = translate('app_smartsupport:UploadInfo.TakePhotoOfOrder.label');
  return (
    <PressableHaptic
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.box, { backgroundColor: table['background-tertiary'] }]}
    >
      {photo ? (
        <CompatImage source={{ uri: photo }} resizeMode="cover" style={styles.photo} />
      ) : (
        <View style={styles.place}>
          <PhotoPlaceholderIcon stroke={table['themed-text']} style={styles.icon} />
          <PrimaryText style={styles.label}>{label}</PrimaryText>
        </View>
      )}
    </PressableHaptic>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', height: 350, maxHeight: 350, alignItems: 'center', borderRadius: 8 },
  photo: { height: '100%', aspectRatio: 0.56, borderRadius: 8 },
  place: { height: '100%', aspectRatio: 0.8, alignItems: 'center', justifyContent: 'center', gap: 10 },
  icon: { width: 50, height: 50 },
  label: { textAlign: 'center' },
});

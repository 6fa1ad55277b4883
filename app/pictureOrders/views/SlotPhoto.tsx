import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CompatImage } from '@/components/CompatImage';
import { PhotoPlaceholderIcon } from '@/components/Icons/PhotoPlaceholderIcon';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { getColor } from '@/components/theme/colors';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import type { SlotPicture } from './useSlotPicture';

interface SlotPhotoProps {
  picture: SlotPicture;
  /** One photo fills the screen: its original is drawn. */
  large?: boolean;
  style?: StyleProp<ViewStyle>;
}

function AddPhoto({ style }: { style?: StyleProp<ViewStyle> }) {
  const table = useTable();
  return (
    <View style={[styles.notice, { backgroundColor: table['colors-mint'] }, style]}>
      <PhotoPlaceholderIcon stroke="#000000" style={styles.icon} />
      <PrimaryText type="label" numberOfLines={1} fill={getColor('DARK_GRAY')}>
        {translate('app_stories:PhotoPlaceholder.addPhoto.label')}
      </PrimaryText>
    </View>
  );
}

function NoPicture({ style }: { style?: StyleProp<ViewStyle> }) {
  const table = useTable();
  return (
    <View style={[styles.notice, { backgroundColor: getColor('TINT_GRAY') }, style]}>
      <PrimaryText type="label" fill={table['system-red']} style={styles.centred}>
        {translate('app_components:PhotoItem.missingImage.label')}
      </PrimaryText>
    </View>
  );
}

/** The photo inside of a print's border, or what stands there without one. */
export function SlotPhoto({ picture: { state, uri, onError }, large = false, style }: SlotPhotoProps) {
  if (state === 'empty') return <AddPhoto style={style} />;
  if (state === 'missing') return <NoPicture style={style} />;
  return <CompatImage source={{ uri }} small={!large} resizeMode="cover" onError={onError} style={style} />;
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  icon: { width: 50, height: 50 },
  centred: { textAlign: 'center' },
});

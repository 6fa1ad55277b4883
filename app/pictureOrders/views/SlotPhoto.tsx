import { useState } from 'react';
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
  style?: StyleProp<ViewStyle>;
}

function AddPhoto({ style }: { style?: StyleProp<ViewStyle> }) {
  const table = useTable();
  return (
    <View style={[styles.notice, { backgroundColor: table['colors-mint'] }, style]}>
      <PhotoPlaceholderIcon stroke="#000000" style={styles.icon} />
      <PrimaryText
        type="label"
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.6}
        fill={getColor('DARK_GRAY')}
      >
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

/** Another photo takes the place of the last one when it can be drawn: nothing flickers. */
function Photo({
  uri,
  onError,
  style,
}: Pick<SlotPicture, 'uri' | 'onError'> & Pick<SlotPhotoProps, 'style'>) {
  const [first, setFirst] = useState(uri);
  if (!first && uri) setFirst(uri);
  const [drawn, setDrawn] = useState<string>();
  const below = drawn ?? uri;
  return (
    <View style={style}>
      {[...new Set([below, uri])].map((address) => (
        <CompatImage
          key={address ?? 'awaited'}
          small
          unfaded={address !== first}
          source={{ uri: address }}
          resizeMode="cover"
          onLoad={() => setDrawn(uri)}
          onError={() => {
            setDrawn(undefined);
            onError?.();
          }}
          style={[StyleSheet.absoluteFill, address !== below && styles.awaited]}
        />
      ))}
    </View>
  );
}

/** The photo inside of a print's border, or what stands there without one. */
export function SlotPhoto({ picture: { state, uri, onError }, style }: SlotPhotoProps) {
  if (state === 'empty') return <AddPhoto style={style} />;
  if (state === 'missing') return <NoPicture style={style} />;
  return <Photo uri={uri} onError={onError} style={style} />;
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  icon: { width: 50, height: 50 },
  centred: { textAlign: 'center' },
  awaited: { opacity: 0 },
});

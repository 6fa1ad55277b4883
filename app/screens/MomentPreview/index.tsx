import { StyleSheet, View } from 'react-native';
import { CompatImage } from '@/components/CompatImage';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { PhotoInFrame } from '@/components/PhotoInFrame';
import { ItalicText } from '@/components/Text/ItalicText';
import { getColor } from '@/components/theme/colors';
import type { ScreenProps } from '@/navigation/routes/params';

/** One photo as large as the screen allows, in the frame of its print. */
export function MomentPreviewScreen({ route }: ScreenProps<'MomentPreview'>) {
  const { source, templateId, subtitle } = route.params;
  return (
    <OfflineBannerContainer style={{ backgroundColor: getColor('DARK_GRAY') }}>
      <View style={styles.centred}>
        <PhotoInFrame size={templateId} source={source} cropDimensionOptions={{ horizontalSpacing: 0.9 }}>
          {({ width, height, borderWidth }) => (
            <CompatImage
              source={source}
              resizeMode="cover"
              style={{ width, height, borderWidth, borderColor: 'white' }}
            />
          )}
        </PhotoInFrame>
        <ItalicText style={styles.subtitle}>{subtitle}</ItalicText>
      </View>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
  subtitle: { color: 'white', textAlign: 'center' },
});

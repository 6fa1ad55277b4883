import { Image, StyleSheet, View } from 'react-native';
import comparison from '@/assets/images/image_quality.png';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { translate } from '@/core/texts/translate';
import { SheetContent } from './SheetContent';
import { SheetText, SheetTitle } from './SheetTexts';

/** Why a photo is too small to be printed well. */
export const ImageQualityModal = () => (
  <SheetContent>
    <SheetTitle>{translate('app_modals:ImageQuality.title.label')}</SheetTitle>
    <View>
      <Image source={comparison} resizeMode="contain" style={styles.comparison} />
      <View style={styles.captions}>
        <PrimaryText type="detail-text">
          {translate('app_modals:ImageQuality.highResolution.detail')}
        </PrimaryText>
        <PrimaryText type="detail-text">
          {translate('app_modals:ImageQuality.lowResolution.detail')}
        </PrimaryText>
      </View>
    </View>
    <SheetText>{translate('app_modals:ImageQuality.detail')}</SheetText>
  </SheetContent>
);

const styles = StyleSheet.create({
  comparison: { width: '100%', height: 180 },
  captions: { flexDirection: 'row', justifyContent: 'space-around' },
});

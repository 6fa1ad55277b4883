import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Carousel } from '@/components/Carousel/Carousel';
import { CompatImage } from '@/components/CompatImage';
import { LoadingIndicator } from '@/components/indicators/LoadingIndicator';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { ProgressBar } from '@/components/ProgressBar';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { delay } from '@/core/device/delay';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { selectPlaceholderItemUploadCount } from '@/media/uploader/slice';
import { UploadedBytes } from '@/navigation/headers/ByteTotals';
import type { ScreenProps } from '@/navigation/routes/params';
import { photoIn } from '@/pictureOrders/localOrders/carryOver';
import { uploadPlaceholderImagesForOrder } from '@/pictureOrders/upload/sendOrder';

/** In milliseconds: the full bar is seen before the sheet goes. */
const LAST_LOOK = 2000;

const PHOTO_STAYS = 2500;

/** Brings photos to the server, all at once, in front of everything else. It closes by itself and then answers. */
export function UploadPictureOrderModal({ navigation, route }: ScreenProps<'UploadPictureOrderModal'>) {
  const { localOrder, missingTemplates, completedCallback, errorCallback } = route.params;
  const [answer, setAnswer] = useState<() => void>();
  usePreventRemove(!answer, () => undefined);

  const upload = useEffectEvent(async () => {
    const outcome = await uploadPlaceholderImagesForOrder({ localOrder, missingTemplates }).then(
      () => () => completedCallback?.(),
      (error: unknown) => () => errorCallback?.(error),
    );
    await delay(LAST_LOOK);
    setAnswer(() => outcome);
  });
  useEffect(() => {
    upload();
  }, []);
  useEffect(() => {
    if (!answer) return;
    navigation.goBack();
    answer();
  }, [answer, navigation]);

  const table = useTable();
  // One photo can fill two prints.
  const photos = new Set(Object.values(localOrder.pictures).flatMap((slot) => photoIn(slot)?.uri ?? []));
  const { width, height } = useWindowDimensions();
  const size = { width, height: height * 0.65 };
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-primary'] }}>
      <Carousel
        label={translate('app_common:photos')}
        items={[...photos]}
        keyOf={(uri) => uri}
        renderItem={(uri) => <CompatImage small source={{ uri }} style={size} />}
        loops
        playsEvery={PHOTO_STAYS}
        dots="none"
      />
      <View style={styles.below}>
        <LoadingIndicator />
        <PrimaryText style={styles.text}>
          {translate('app_sizeSelection:UploadingPlaceholders.InProgress')}
        </PrimaryText>
        <Progress total={missingTemplates.length} />
        <View style={styles.bytes}>
          <UploadedBytes />
        </View>
      </View>
    </OfflineBannerContainer>
  );
}

/** Of all the photos. One that has just begun counts, so that the bar is never empty. */
function Progress({ total }: { total: number }) {
  const left = useAppSelector(selectPlaceholderItemUploadCount);
  // Before the upload has begun, the count is that of the last one.
  const [hasBegun, setBegun] = useState(total === 0);
  useEffect(() => setBegun(true), []);
  const done = hasBegun ? Math.max(1, total - left) : 1;
  return (
    <ProgressBar
      label={translate('app_sizeSelection:UploadingPlaceholders.InProgress')}
      progress={done / Math.max(1, total)}
      color={useTable()['color-darken-green']}
      trackColor="#CCCCCC"
    />
  );
}

const styles = StyleSheet.create({
  below: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 32 },
  text: { textAlign: 'center' },
  bytes: { position: 'absolute', bottom: 0, height: 44 },
});

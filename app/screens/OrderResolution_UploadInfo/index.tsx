import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { FormPage } from '@/components/FormPage';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { TextInput } from '@/components/TextInput/TextInput';
import { useKeyboardRoom } from '@/components/useKeyboardRoom';
import { trackEvent, trackScreenChange } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { useStillHere } from '@/core/useStillHere';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/routes/params';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { dialogs } from '@/platform/dialogs';
import { getUploadStoragePathForSupportImage, uploadImageToStorage } from '@/support/orderIssues/uploadImage';
import { CameraFace } from './CameraFace';
import { PhotoBox } from './PhotoBox';
import { usePhoto } from './usePhoto';

/** Of these the member can say whether the photos are the ones that they sent. */
const REVIEWED = ['pictures', 'coupon', 'album'];

const refuse = (key: string) =>
  dialogs.alert(
    translate(`app_smartsupport:UploadInfo.${key}.title`),
    translate(`app_smartsupport:UploadInfo.${key}.message`),
  );

/** Asks for a photo of what is wrong, and for words. */
export function OrderResolution_UploadInfo({ route }: ScreenProps<'OrderResolution_UploadInfo'>) {
  const { order, supportReason } = route.params;
  const { photo, isCameraOpen, take, openCamera, offerAnotherWay } = usePhoto();
  const [comment, setComment] = useState('');
  const [isSending, run] = useSingleRun();
  const stillHere = useStillHere();
  // The field is at the end.
  const isTyping = useKeyboardRoom() > 0;
  useEffect(() => trackScreenChange('OrderResolution_UploadInfo'), []);

  const send = async () => {
    const { orderId, type } = order;
    const feedback = comment.trim() || undefined;
    trackEvent('smart_support_image', { orderId, supportReason });
    if (supportReason === 'poor_photo_quality' && !feedback) return refuse('Error.FeedbackRequired');
    if (!photo) return refuse('Error.NoPhoto');
    try {
      const photoPath = await uploadImageToStorage(photo, getUploadStoragePathForSupportImage({ orderId }));
      stillHere();
      const isReviewed = supportReason === 'wrong_photos' && REVIEWED.includes(type);
      go(isReviewed ? 'OrderResolution_ReviewOriginalOrder' : 'OrderResolution_Submission', {
        supportReason,
        photoPath,
        feedback,
        order,
      });
    } catch (error) {
      if (!(error instanceof Abandoned)) refuse('Error');
    }
  };
  if (isCameraOpen) return <CameraFace onPhoto={take} onFailure={offerAnotherWay} />;
  return (
    <FormPage news={isTyping}>
      <View style={styles.content}>
        <PrimaryText type="header-3" role="heading">
          {translate('app_smartsupport:DamagedPhotos.Upload.title')}
        </PrimaryText>
        <PhotoBox photo={photo?.address} disabled={isSending} onPress={openCamera} />
        <TextInput
          multiline
          label={translate('app_smartsupport:AdditionalComments.label')}
          placeholder={translate('app_smartsupport:AdditionalComments.placeholder')}
          autoCapitalize="sentences"
          value={comment}
          onChangeText={setComment}
          style={styles.comment}
        />
        <ButtonPrimary isLoading={isSending} onPress={() => run(send)}>
          {translate('app_manageSubscription:CancelReasons.continue.button')}
        </ButtonPrimary>
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  // It scrolls within itself: what is typed stays above the keyboard.
  comment: { height: 112, textAlignVertical: 'top' },
});

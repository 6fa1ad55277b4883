import { ServiceError } from '@/core/backend/ServiceError';
import { translate } from '@/core/texts/translate';
import { UnusablePhotoError } from '@/media/uploader/uploadFile';
import { go } from '@/navigation/go';
import { dialogs } from '@/platform/dialogs';

const toAddresses = () => go('OrderAddresses', { title: translate('app_screens:OrderAddresses_title') });

export const tellOfPayment = () =>
  dialogs.alert(
    translate('app_completeorder:paymentFailed.title'),
    translate('app_completeorder:paymentFailed.message'),
    [{ text: translate('app_common:alert_confirm'), onPress: toAddresses }],
  );

/** The order has not gone off. */
export function tellOfFailure(
  error: unknown,
  orderId: string,
  { retry, back = toAddresses }: { retry: () => void; back?: () => void },
): void {
  const title = translate('app_completeorder:notSent.title');
  if (error instanceof UnusablePhotoError) {
    const choosePhoto = () => go('PictureOrderTemplateSelection', { orderId });
    dialogs.alert(title, translate('app_screens:SizeSelection.uploadFailed.gone'), [
      { text: translate('app_common:alert_confirm'), onPress: choosePhoto },
    ]);
    return;
  }
  const isRefused = error instanceof ServiceError && !error.isUncertain;
  dialogs.alert(title, isRefused ? error.message : translate('app_completeorder:notSent.message'), [
    { text: translate('app_completeorder:notSent.back'), style: 'cancel', onPress: back },
    { text: translate('app_completeorder:notSent.retry'), onPress: retry },
  ]);
}

import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { dialogs } from '@/platform/dialogs';

/** A photo book takes the photo set's place for good. */
export function confirmConversion(orderId: string, convert: () => void): void {
  dialogs.alert(
    translate('app_screens:PhotoSetSelection.convertToPhotoBook.alert.title'),
    translate('app_screens:PhotoSetSelection.convertToPhotoBook.alert.message'),
    [
      {
        text: translate('app_screens:PhotoSetSelection.convertToPhotoBook.alert.cancel'),
        style: 'cancel',
        onPress: () => trackEvent('photo_book_product_cancelled', { orderId }),
      },
      {
        text: translate('app_screens:PhotoSetSelection.convertToPhotoBook.alert.confirm'),
        onPress: () => {
          trackEvent('photo_book_product_confirmed', { orderId });
          convert();
        },
      },
    ],
    { cancelable: true },
  );
}

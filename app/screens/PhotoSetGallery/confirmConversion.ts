import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { dialogs } from '@/platform/dialogs';

/** A photo book takes the photo set's place for good. */
export function confirmConversion(orderId: string, convert: () => void): void {
  const texts = 'app_screens:PhotoSetSelection.convertToPhotoBook.alert';
  dialogs.alert(
    translate(`${texts}.title`),
    translate(`${texts}.message`),
    [
      {
        text: translate(`${texts}.cancel`),
        style: 'cancel',
        onPress: () => trackEvent('photo_book_product_cancelled', { orderId }),
      },
      {
        text: translate(`${texts}.confirm`),
        onPress: () => {
          trackEvent('photo_book_product_confirmed', { orderId });
          convert();
        },
      },
    ],
    { cancelable: true },
  );
}

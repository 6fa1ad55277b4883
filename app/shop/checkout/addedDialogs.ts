import { failureText } from '@/core/backend/ServiceError';
import { translate } from '@/core/texts/translate';
import { goBack } from '@/navigation/go';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { dialogs } from '@/platform/dialogs';
import type { FormattedProduct } from '../shop/types';

const text = (name: string, values?: object) =>
  translate(`app_screens:ProductDetail.alert.${name}`, { ...values });

/** A product is in the cart: the member goes on shopping, on the screen before the one that asks, or checks out. */
export const askToCheckOut = (checkOut: () => void, isStillHere: () => boolean) =>
  dialogs.alert(
    text('continue_to_checkout_title'),
    text('continue_to_checkout_message'),
    [
      { text: text('continue_shopping_action'), onPress: () => isStillHere() && goBack() },
      { text: text('check_out_action'), onPress: checkOut },
    ],
    { cancelable: false },
  );

export function tellNotAdded({ title: product }: FormattedProduct, failure: unknown): void {
  if (failure instanceof Abandoned) return;
  const message = text('not_added_message', { product, reason: failureText(failure) });
  dialogs.alert(text('not_added_title'), message, undefined, { cancelable: false });
}

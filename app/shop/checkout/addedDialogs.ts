import { translate } from '@/core/texts/translate';
import { goBack } from '@/navigation/go';
import { dialogs } from '@/platform/dialogs';

const text = (name: string) => translate(`app_screens:ProductDetail.alert.${name}`);

/** A product is in the cart: the member goes on shopping, on the screen before this one, or checks out. */
export const askToCheckOut = (checkOut: () => void) =>
  dialogs.alert(
    text('continue_to_checkout_title'),
    text('continue_to_checkout_message'),
    [
      { text: text('continue_shopping_action'), onPress: goBack },
      { text: text('check_out_action'), onPress: checkOut },
    ],
    { cancelable: false },
  );

export const tellNotAdded = () =>
  dialogs.alert(text('not_added_title'), text('not_added_message'), undefined, { cancelable: false });

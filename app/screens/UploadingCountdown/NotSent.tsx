import { TextLink } from '@/components/TextLink';
import { refusalText } from '@/core/backend/ServiceError';
import { translate } from '@/core/texts/translate';
import { UnusablePhotoError } from '@/media/uploader/uploadFile';
import { go } from '@/navigation/go';
import { ScreenMessage } from '@/navigation/ScreenMessage';
import { MaybeSentError } from '@/pictureOrders/upload/orders';
import { ChangedElsewhereError } from '@/pictureOrders/upload/unsentSlots';

/** The copies for others were not paid: the order waits for them. */
export class PaymentError extends Error {
  override name = 'PaymentError';
}

interface Reason {
  title: string;
  text: string;
  /** Where it can be put right; with another try when absent. */
  at?: 'addresses' | 'prints';
}

function reasonOf(failure: unknown): Reason {
  const said = (what: string) => ({
    title: translate(`app_completeorder:${what}.title`),
    text: translate(`app_completeorder:${what}.message`),
  });
  if (failure instanceof PaymentError) return { ...said('paymentFailed'), at: 'addresses' };
  if (failure instanceof MaybeSentError) return said('maybeSent');
  if (failure instanceof UnusablePhotoError) {
    const text = translate('app_screens:SizeSelection.uploadFailed.gone');
    return { ...said('notSent'), text, at: 'prints' };
  }
  if (failure instanceof ChangedElsewhereError) {
    const texts = `app_screens:SizeSelection.${failure.isSent ? 'sentElsewhere' : 'changedElsewhere'}`;
    return { title: translate(`${texts}.title`), text: translate(`${texts}.message`), at: 'prints' };
  }
  const { title, text } = said('notSent');
  return { title, text: refusalText(failure) ?? text };
}

interface NotSentProps {
  failure: unknown;
  orderId: string;
  retry: () => void;
  back: () => void;
}

/** Why the order has not gone off, and what the member can do about it. */
export function NotSent({ failure, orderId, retry, back }: NotSentProps) {
  const { at, ...words } = reasonOf(failure);
  if (at) {
    const leave = at === 'prints' ? () => go('PictureOrderTemplateSelection', { orderId }) : back;
    return <ScreenMessage {...words} button={translate('app_common:alert_confirm')} onPress={leave} />;
  }
  return (
    <ScreenMessage {...words} button={translate('app_completeorder:notSent.retry')} onPress={retry}>
      <TextLink onPress={back}>{translate('app_completeorder:notSent.back')}</TextLink>
    </ScreenMessage>
  );
}

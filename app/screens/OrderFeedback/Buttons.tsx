import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { translate } from '@/core/texts/translate';
import type { useFeedback } from './useFeedback';

interface ButtonsProps {
  feedback: ReturnType<typeof useFeedback>;
  onClose: () => void;
}

export function Buttons({ feedback, onClose }: ButtonsProps) {
  switch (feedback.step) {
    case 'review':
      return (
        <>
          <ButtonPrimary onPress={feedback.review}>
            {translate('app_orderFeedback:AppStoreRating.yes.button')}
          </ButtonPrimary>
          <ButtonPrimary styleType="light-green" onPress={feedback.skipReview}>
            {translate('app_orderFeedback:AppStoreRating.no.button')}
          </ButtonPrimary>
        </>
      );
    case 'sent':
      return (
        <ButtonPrimary onPress={onClose}>
          {translate('app_orderFeedback:RateOrder.okay.button')}
        </ButtonPrimary>
      );
    default:
      return (
        <ButtonPrimary isLoading={feedback.isSending} onPress={feedback.goOn}>
          {translate('app_orderFeedback:RateOrder.continue.button')}
        </ButtonPrimary>
      );
  }
}

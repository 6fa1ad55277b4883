import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { ButtonSecondary } from '@/components/buttons/ButtonSecondary';
import { SheetContent } from '@/core/modals/SheetContent';
import { SheetText, SheetTitle } from '@/core/modals/SheetTexts';
import { translate } from '@/core/texts/translate';
import { OrderRatingFaces } from './OrderRatingFaces';

const texts = 'app_modals:OrderFeedback.NegativeExperience';

interface SupportQuestionProps {
  rating: number;
  onGetHelp: () => void;
  onLater: () => void;
}

/** Offers help to who did not like their prints. */
export const SupportQuestion = ({ rating, onGetHelp, onLater }: SupportQuestionProps) => (
  <SheetContent>
    <OrderRatingFaces rating={rating} />
    <SheetTitle>{translate(`${texts}.title`)}</SheetTitle>
    <SheetText>{translate(`${texts}.wouldYouLikeToSubmitSupportTicket.label`)}</SheetText>
    <ButtonPrimary onPress={onGetHelp}>
      {translate(`${texts}.wouldYouLikeToSubmitSupportTicket.yes.button`)}
    </ButtonPrimary>
    <ButtonSecondary onPress={onLater}>
      {translate(`${texts}.wouldYouLikeToSubmitSupportTicket.later.button`)}
    </ButtonSecondary>
  </SheetContent>
);

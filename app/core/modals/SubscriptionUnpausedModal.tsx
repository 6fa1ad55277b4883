import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { translate } from '@/core/texts/translate';
import { SheetContent } from './SheetContent';
import { SheetText, SheetTitle } from './SheetTexts';

export const SubscriptionUnpausedModal = ({ closeHandler }: { closeHandler: () => void }) => (
  <SheetContent>
    <SheetTitle>{translate('app_modals:SubscriptionUnpaused.title')}</SheetTitle>
    <SheetText>{translate('app_modals:SubscriptionUnpaused.detail')}</SheetText>
    <ButtonPrimary onPress={closeHandler}>
      {translate('app_modals:SubscriptionUnpaused.button')}
    </ButtonPrimary>
  </SheetContent>
);

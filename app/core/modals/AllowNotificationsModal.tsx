import { useEffect } from 'react';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { updateShownIOSNotificationsScreen } from '@/core/app/slice';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { systemLinks } from '@/platform/systemLinks';
import { SheetContent } from './SheetContent';
import { SheetText, SheetTitle } from './SheetTexts';

export function AllowNotificationsModal({ closeHandler }: { closeHandler: () => void }) {
  const dispatch = useAppDispatch();
  // Asked once, whichever way the member closes it.
  useEffect(
    () => () => {
      dispatch(updateShownIOSNotificationsScreen(true));
    },
    [dispatch],
  );

  const openSettings = () => {
    systemLinks.openSettings().catch((error) => console.warn('cannot open settings', error));
    closeHandler();
  };
  return (
    <SheetContent>
      <SheetTitle>{translate('app_modals:AllowNotifications.title')}</SheetTitle>
      <SheetText>{translate('app_modals:AllowNotifications.detail')}</SheetText>
      <ButtonPrimary onPress={openSettings}>
        {translate('app_modals:AllowNotifications.turnOn.button')}
      </ButtonPrimary>
      <ButtonPrimary styleType="light-green" onPress={closeHandler}>
        {translate('app_modals:AllowNotifications.notNow.button')}
      </ButtonPrimary>
    </SheetContent>
  );
}

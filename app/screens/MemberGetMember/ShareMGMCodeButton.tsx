import { ShareButton } from '@/components/buttons/ShareButton';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { getLinksfromLocize } from '@/core/texts/webLinks';
import { useSingleRun } from '@/core/useSingleRun';
import { dialogs } from '@/platform/dialogs';
import { shareSheet } from '@/platform/shareSheet';
import { selectCouponCode } from '@/shop/codes/slice';
import { selectMGMLink } from '@/support/appSettings/slice';

function tellFailure({ message }: Error): void {
  trackEvent('user_error', { screen: 'MGM', error_message: 'could not share code 1', message });
  dialogs.alert(
    translate('app_screens:MGM_share_error_title'),
    translate('app_screens:MGM_share_error_message'),
    [{ text: translate('app_common:alert_confirm') }],
    { cancelable: false },
  );
}

/** Invites a friend. Without a code an invitation would be worth nothing: the button waits for it. */
export function ShareMGMCodeButton() {
  const code = useAppSelector(selectCouponCode);
  const link = useAppSelector(selectMGMLink) || getLinksfromLocize().activate;
  const [, run] = useSingleRun();

  const share = async () => {
    trackEvent('mgm_share');
    try {
      const activityType = await shareSheet.open({
        title: translate('app_screens:MGM_share_subject'),
        message: `${translate('app_common:MGM_whatsapp_message')}${link}?couponCode=${code}`,
      });
      if (activityType) trackEvent('mgm_share_select', { activityType });
    } catch (error) {
      tellFailure(error as Error);
    }
  };
  return (
    <ShareButton onPress={code ? () => run(share) : undefined}>
      {translate('app_screens:MGM_share_code')}
    </ShareButton>
  );
}

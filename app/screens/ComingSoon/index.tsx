import paused from '@/assets/images/membership_paused.png';
import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { goBack } from '@/navigation/go';
import { MembershipResult } from '@/subscriptions/views/MembershipResult';

const text = (name: string) => translate(`app_manageSubscription:ComingSoon.${name}`);

/** An offer for who wants to leave that cannot be had yet. */
export function ComingSoon() {
  const next = () => {
    trackEvent('coming_soon_offer_continue_selected');
    goBack();
  };
  return (
    <MembershipResult
      name="CancelOfferSelected"
      picture={paused}
      title={text('title')}
      text={text('subtitle')}
      next={{ label: text('continue.button'), onPress: next }}
    />
  );
}

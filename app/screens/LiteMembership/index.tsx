import paused from '@/assets/images/membership_paused.png';
import { translate } from '@/core/texts/translate';
import { goBack } from '@/navigation/go';
import { MembershipResult } from '@/subscriptions/views/MembershipResult';

const text = (name: string) => translate(`app_manageSubscription:LiteMembership.${name}`);

/** The member pays half from now on. */
export const LiteMembership = () => (
  <MembershipResult
    picture={paused}
    title={text('title')}
    text={text('subtitle')}
    next={{ label: text('continue.button'), onPress: goBack }}
  />
);

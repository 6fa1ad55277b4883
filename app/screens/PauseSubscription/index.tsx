import { FormPage } from '@/components/FormPage';
import { endFlow } from '@/navigation/endFlow';
import type { ScreenProps } from '@/navigation/routes/params';
import { PauseSubscriptionCard } from '@/subscriptions/views/PauseSubscriptionCard';

export const PauseSubscription = ({ navigation }: ScreenProps<'PauseSubscription'>) => (
  <FormPage>
    <PauseSubscriptionCard
      withReason=""
      withComment=""
      onPauseSuccess={(pausedDuration) => endFlow(navigation, 'PauseMembership', { pausedDuration })}
    />
  </FormPage>
);

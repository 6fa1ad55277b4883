import { ScrollView } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { menuScrollContainerContent } from '@/components/theme/layoutStyles';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';
import { Benefits } from './Benefits';

/** A link has brought somebody here who is no member yet. */
export const PlanOffer = () => (
  <OfflineBannerContainer style={{ backgroundColor: useTable()['expanded-background-color-1'] }}>
    <ScrollView contentContainerStyle={menuScrollContainerContent}>
      <Benefits />
      <ButtonPrimary onPress={() => go('SubscriptionPackageTypes')}>
        {translate('app_SubscriptionPlans:SelectPlan.button')}
      </ButtonPrimary>
    </ScrollView>
  </OfflineBannerContainer>
);

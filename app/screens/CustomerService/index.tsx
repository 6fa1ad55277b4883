import { isAnonymousSelector } from '@/account/user/slice';
import { MenuPage } from '@/components/Menu/MenuPage';
import { MenuRow } from '@/components/Menu/MenuRow';
import { MenuSection } from '@/components/Menu/MenuSection';
import { openLink } from '@/core/device/openLink';
import { askSupport } from '@/core/device/supportEmail';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';

import { SelfService } from './SelfService';
import { ServiceDeskSearchBar } from './ServiceDeskSearchBar';

const questions = [1, 2, 3, 4, 5, 6].map((number) => `app_servicedesk:CS.fastQuestion.${number}`);

/** Where a question finds its answer, or a person. */
export function CustomerService() {
  const isAnonymous = useAppSelector(isAnonymousSelector);
  return (
    <MenuPage>
      <ServiceDeskSearchBar />
      {!isAnonymous && <SelfService />}
      <MenuSection title={translate('app_screens:CustomerService.findFastAnswers.title')}>
        {questions.map((question) => (
          <MenuRow
            key={question}
            icon="customer_support"
            trailing="external_link"
            label={translate(`${question}.label`)}
            onPress={() => openLink(translate(`${question}.link`))}
          />
        ))}
        <MenuRow
          icon="compose"
          trailing="external_link"
          label={translate('app_menu:Menu.contactUs.label')}
          onPress={askSupport}
        />
      </MenuSection>
    </MenuPage>
  );
}

import { WebPage } from '@/components/WebPage';
import { translate } from '@/core/texts/translate';
import { getLinksfromLocize } from '@/core/texts/webLinks';
import { platformName } from '@/platform/device';

const embeddedIn = { ios: 'iOS', android: 'Android' };

/** The page on which a member writes to support, without what surrounds it on the website. */
export const Reamaze = () => (
  <WebPage
    url={getLinksfromLocize().contact}
    title={translate('app_menu:Menu.contactUs.label')}
    headers={{ 'X-Reamaze-Embed': embeddedIn[platformName()] }}
  />
);

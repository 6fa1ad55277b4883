import { useNavigation } from '@react-navigation/native';
import { translate } from '@/core/texts/translate';
import { titleText } from './headers/HeaderTitles';
import { ScreenMessage } from './ScreenMessage';

/** Stands in for a screen that is still to come. */
export function NotBuilt({ title }: { title: string }) {
  const navigation = useNavigation();
  return (
    <ScreenMessage
      title={titleText(title) || translate('app_manageSubscription:ComingSoon.title')}
      text="This page is on its way."
      button={translate('app_manageSubscription:ComingSoon.continue.button')}
      onPress={navigation.goBack}
    />
  );
}

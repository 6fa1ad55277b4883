import { View } from 'react-native';
import { FormPage } from '@/components/FormPage';
import { MenuRow } from '@/components/Menu/MenuRow';
import { MenuSection } from '@/components/Menu/MenuSection';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { go } from '@/navigation/go';

const text = (name: string) => translate(`app_manageSubscription:CancelSubscription.${name}`);

/** Warns a member who wants to leave of what is lost with the membership. */
export const CancelSubscription = () => (
  <FormPage backgroundColor={useTable()['expanded-background-color-1']}>
    <View style={{ gap: 16 }}>
      <PrimaryText type="body-bold">{text('title')}</PrimaryText>
      <PrimaryText type="header-3" role="heading">
        {text('openOrders')}
      </PrimaryText>
      <PrimaryText>{text('body')}</PrimaryText>
      <MenuSection>
        <MenuRow icon="my_orders" label={text('back.button')} onPress={() => go('CancelReasons')} />
        <MenuRow icon="warning" label={text('continue.button')} onPress={() => go('CancelReasons')} />
      </MenuSection>
    </View>
  </FormPage>
);

import { useNavigation } from '@react-navigation/native';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import cart from '@/assets/icons/CartTabIcon.png';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { titleText } from './headers/HeaderTitles';
import type { RouteName } from './routes/params';
import { ScreenMessage } from './ScreenMessage';
import { tabLabel, tabs } from './tabBar/tabs';

interface EmptyTabProps {
  icon: ImageSourcePropType;
  text: string;
}

const emptyTabs: { [Name in RouteName]?: EmptyTabProps } = {
  Cart: { icon: cart, text: 'Your cart is empty. What you would like to order comes here.' },
};

function EmptyTab({ name, icon, text }: EmptyTabProps & { name: RouteName }) {
  const table = useTable();
  const tab = tabs[name];
  return (
    <ScreenMessage
      picture={
        <View style={[styles.disc, { backgroundColor: table['background-segment'] }]}>
          <Image source={icon} tintColor={table['colors-green']} style={styles.icon} />
        </View>
      }
      title={tab ? tabLabel(tab) : name}
      text={text}
    />
  );
}

/** Stands in for a screen that is still to come. */
export function NotBuilt({ name, title }: { name: RouteName; title: string }) {
  const navigation = useNavigation();
  const tab = emptyTabs[name];
  if (tab) return <EmptyTab name={name} {...tab} />;
  return (
    <ScreenMessage
      title={titleText(title) || translate('app_manageSubscription:ComingSoon.title')}
      text="This page is on its way."
      button={translate('app_manageSubscription:ComingSoon.continue.button')}
      onPress={navigation.goBack}
    />
  );
}

const styles = StyleSheet.create({
  disc: {
    width: 96,
    height: 96,
    borderRadius: 48,
    marginBottom: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: 40, height: 40 },
});

import { NavigationContainer } from '@react-navigation/native';
import { View } from 'react-native';
import { navigationRef } from '@/navigation/go';
import { RootStackScreen } from '@/navigation/routes/RootStackScreen';
import type { Stack } from '@/navigation/routes/types';
import { StackNavigator } from '@/navigation/StackNavigator';

const Nothing = () => null;

const { PhotoSelector } = RootStackScreen.routes;

/** As much of the app's screens as the photo selector opens over. */
const screens: Stack = {
  routes: {
    RootStackScreen: {
      header: 'none',
      stack: { routes: { Home: { screen: async () => Nothing, header: 'none' }, PhotoSelector } },
    },
  },
};

/** Where the photo selector shows when a part of the kit opens it. */
export const SelectorScreen = () => (
  <View style={{ height: 600 }}>
    <NavigationContainer ref={navigationRef}>
      <StackNavigator stack={screens} />
    </NavigationContainer>
  </View>
);

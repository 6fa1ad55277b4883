import 'react-native-gesture-handler/jestSetup';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, waitFor } from '@testing-library/react-native';
import { StatusBar, type TurboModule, TurboModuleRegistry } from 'react-native';
import { StackNavigator } from './StackNavigator';

// What headers and tabs need of the app; these screens have none.
jest.mock('./headers/headerOptions', () => ({ headerOptions: () => ({ headerShown: false }) }));
jest.mock('./tabBar/HomeTabNavigator', () => ({}));

interface StatusBarManager extends TurboModule {
  setStyle: (style: string) => void;
}

const container = createNavigationContainerRef<Record<string, undefined>>();
const screen = async () => () => null;
const routes = {
  Home: { screen },
  PhotoCropper: { screen, isDark: true },
  PhotoSelector: { screen },
  ResolutionExplanationModal: { screen, look: 'sheet' },
} as const;

test('clock and battery are white over a dark page and around a sheet, while these are in front', async () => {
  const style = jest.spyOn(
    TurboModuleRegistry.getEnforcing<StatusBarManager>('StatusBarManager'),
    'setStyle',
  );
  await render(
    <NavigationContainer ref={container}>
      <StatusBar barStyle="dark-content" />
      <StackNavigator stack={{ routes }} />
    </NavigationContainer>,
  );
  const expectAfter = async (move: () => void, expected: string) => {
    await act(move);
    await waitFor(() => expect(style).toHaveBeenLastCalledWith(expected));
  };
  await expectAfter(() => container.navigate('PhotoCropper'), 'light-content');
  await expectAfter(() => container.navigate('PhotoSelector'), 'dark-content');
  await expectAfter(() => container.goBack(), 'light-content');
  await expectAfter(() => container.goBack(), 'dark-content');
  await expectAfter(() => container.navigate('ResolutionExplanationModal'), 'light-content');
});

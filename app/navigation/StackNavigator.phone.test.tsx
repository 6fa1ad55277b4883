import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act } from 'react';
import { StatusBar, type TurboModule, TurboModuleRegistry } from 'react-native';
import { createRoot } from 'test-renderer';
import { delay } from '@/core/device/delay';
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
  const app = (
    <NavigationContainer ref={container}>
      <StatusBar barStyle="dark-content" />
      <StackNavigator stack={{ routes }} />
    </NavigationContainer>
  );
  await act(async () => createRoot().render(app));
  const expectAfter = async (move: () => void, expected: string) => {
    await act(async () => move());
    for (let wait = 0; wait < 100 && style.mock.lastCall?.[0] !== expected; wait += 1) {
      await act(() => delay(10));
    }
    expect(style.mock.lastCall?.[0]).toBe(expected);
  };
  await expectAfter(() => container.navigate('PhotoCropper'), 'light-content');
  await expectAfter(() => container.navigate('PhotoSelector'), 'dark-content');
  await expectAfter(() => container.goBack(), 'light-content');
  await expectAfter(() => container.goBack(), 'dark-content');
  await expectAfter(() => container.navigate('ResolutionExplanationModal'), 'light-content');
});

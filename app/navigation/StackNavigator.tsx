import {
  createStackNavigator,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { useTable } from '@/components/theme/ThemeProvider';
import { device, platformName } from '@/platform/device';
import { headerOptions } from './headers/headerOptions';
import { routesOf } from './routes/paths';
import type { Route, Stack } from './routes/types';
import { viewOf } from './viewOf';

const { Navigator, Screen } = createStackNavigator();

const looks: Record<NonNullable<Route['look']>, StackNavigationOptions> = {
  sheet: TransitionPresets.ModalPresentationIOS,
  slideUp: TransitionPresets.ModalSlideFromBottomIOS,
  transparent: { presentation: 'transparentModal', cardStyle: { backgroundColor: 'transparent' } },
};

const gestureOptions = (gestures: Route['gestures']): StackNavigationOptions => ({
  gestureEnabled: gestures === 'ios' ? platformName() === 'ios' : gestures && true,
  gestureResponseDistance: gestures === 'anywhere' ? device.window().height : undefined,
});

/** Draws the routes of a table, with their headers. */
export function StackNavigator({ stack }: { stack: Stack }) {
  const table = useTable();
  return (
    <Navigator screenOptions={{ presentation: stack.modal ? 'modal' : 'card', cardStyle: styles.card }}>
      {routesOf(stack).map(([name, route]) => (
        <Screen
          key={name}
          name={name}
          component={viewOf(route)}
          options={(place) => ({
            ...headerOptions(route, stack, place, table),
            ...gestureOptions(route.gestures ?? stack.gestures),
            animation: route.animation,
            ...(route.look && looks[route.look]),
          })}
        />
      ))}
    </Navigator>
  );
}

const styles = StyleSheet.create({
  // Browsers: a page as high as its content would scroll with its header.
  card: { flex: 1 },
});

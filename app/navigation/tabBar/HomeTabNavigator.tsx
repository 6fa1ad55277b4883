import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect, useState } from 'react';
import { platformName } from '@/platform/device';
import { push } from '@/platform/push';
import { initialNavigation } from '../initialNavigation';
import { preload } from '../LazyScreen';
import { routesOf } from '../routes/paths';
import type { Stack } from '../routes/types';
import { viewOf } from '../viewOf';
import { TabBar } from './TabBar';

const { Navigator, Screen } = createBottomTabNavigator();

/** The tabs stand there at once when they are pressed first. */
function usePreloadedTabs(stack: Stack) {
  useEffect(() => {
    // A tab whose code does not arrive now asks for it again when it is opened.
    for (const [, { screen }] of routesOf(stack)) if (screen) preload(screen).catch(() => {});
  }, [stack]);
}

export function HomeTabNavigator({ stack }: { stack: Stack }) {
  const [{ initialRoute, initialAction }] = useState(initialNavigation);
  usePreloadedTabs(stack);
  useEffect(() => {
    if (platformName() === 'ios') push.clearBadge();
  });
  return (
    <Navigator
      initialRouteName={initialRoute in stack.routes ? initialRoute : undefined}
      screenOptions={{ headerShown: false }}
      tabBar={(bar) => <TabBar {...bar} />}
    >
      {routesOf(stack).map(([name, route]) => (
        <Screen key={name} name={name} component={viewOf(name, route)} initialParams={{ initialAction }} />
      ))}
    </Navigator>
  );
}

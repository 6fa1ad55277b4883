import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTable } from '@/components/theme/ThemeProvider';
import { platformName } from '@/platform/device';
import { modality } from '@/platform/modality';
import { push } from '@/platform/push';
import { initialNavigation } from '../initialNavigation';
import { preload } from '../LazyScreen';
import type { RouteName } from '../routes/params';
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

/** Of the pages that are not white. */
const grounds: { [Name in RouteName]?: 'expanded-background-color-1' } = {
  Profile: 'expanded-background-color-1',
};

/**
 * Keeps every tab clear of the status bar: its screens need no room for that, nor for the system's bar below. The tabs
 * that are not shown stay in place, out of the keyboard's reach.
 */
function TabPage({ name, children }: { name: RouteName; children: ReactNode }) {
  const table = useTable();
  const insets = useSafeAreaInsets();
  const inner = useMemo(() => ({ ...insets, top: 0, bottom: 0 }), [insets]);
  const isShown = useIsFocused();
  const page = useRef<View>(null);
  useEffect(() => modality.setReachable(page.current, isShown), [isShown]);
  const backgroundColor = table[grounds[name] ?? 'background-primary'];
  return (
    <View ref={page} style={{ flex: 1, paddingTop: insets.top, backgroundColor }}>
      <SafeAreaInsetsContext value={inner}>{children}</SafeAreaInsetsContext>
    </View>
  );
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
      screenLayout={({ route, children }) => <TabPage name={route.name as RouteName}>{children}</TabPage>}
    >
      {routesOf(stack).map(([name, route]) => (
        <Screen key={name} name={name} component={viewOf(route)} initialParams={{ initialAction }} />
      ))}
    </Navigator>
  );
}

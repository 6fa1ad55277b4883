import { type ParamListBase, type RouteProp, useIsFocused } from '@react-navigation/native';
import { type FunctionComponent, type ReactNode, useContext, useEffect } from 'react';
import { StatusBar, View } from 'react-native';
import { useModality } from '@/components/useModality';
import { AppContext } from '@/core/appContext/AppContext';
import { goBack } from './go';
import { titleText } from './headers/HeaderTitles';
import { titleOf } from './headers/headerOptions';
import { LazyScreen } from './LazyScreen';
import type { Route } from './routes/types';
import { StackNavigator } from './StackNavigator';
import { HomeTabNavigator } from './tabBar/HomeTabNavigator';

interface PlaceProps {
  route: RouteProp<ParamListBase>;
}

const views = new Map<Route, FunctionComponent<PlaceProps>>();

function HoldBackFeedback() {
  const { setAllowModal } = useContext(AppContext);
  useEffect(() => {
    setAllowModal(false);
    return () => setAllowModal(true);
  }, [setAllowModal]);
  return null;
}

/** What the system writes over a dark page. The page stays when another one opens over it, which may be light. */
const LightStatusBar = () => useIsFocused() && <StatusBar barStyle="light-content" />;

interface SheetProps {
  title: string;
  children: ReactNode;
}

/** A route with a drag handle is a sheet over the others. */
function Sheet({ title, children }: SheetProps) {
  const view = useModality(useIsFocused(), goBack);
  return (
    <View ref={view} role="dialog" aria-modal accessibilityLabel={titleText(title)} style={{ flex: 1 }}>
      {children}
    </View>
  );
}

function createView(table: Route): FunctionComponent<PlaceProps> {
  const { screen, stack, holdsBackFeedback, look, isDark = look === 'sheet' } = table;
  if (stack?.kind === 'tabs') return () => <HomeTabNavigator stack={stack} />;
  return (place) => (
    <>
      {holdsBackFeedback && <HoldBackFeedback />}
      {isDark && <LightStatusBar />}
      {stack && <StackNavigator stack={stack} />}
      {screen && <LazyScreen load={screen} {...place} />}
    </>
  );
}

function createSheet(table: Route): FunctionComponent<PlaceProps> {
  const Content = createView(table);
  return (place) => (
    <Sheet title={table.label ?? titleOf(table, place.route.params)}>
      <Content {...place} />
    </Sheet>
  );
}

/** What a route shows. Always the same component: another one would lose what the screen holds. */
export function viewOf(route: Route): FunctionComponent<PlaceProps> {
  const view = views.get(route) ?? (route.handle ? createSheet : createView)(route);
  views.set(route, view);
  return view;
}

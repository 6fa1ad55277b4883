import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { type FunctionComponent, useContext, useEffect } from 'react';
import { AppContext } from '@/core/appContext/AppContext';
import { titleOf } from './headers/headerOptions';
import { LazyScreen } from './LazyScreen';
import { NotBuilt } from './NotBuilt';
import type { RouteName } from './routes/params';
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

function createView(name: RouteName, table: Route): FunctionComponent<PlaceProps> {
  const { screen, stack, holdsBackFeedback } = table;
  if (stack?.kind === 'tabs') return () => <HomeTabNavigator stack={stack} />;
  if (stack || screen) {
    return (place) => (
      <>
        {holdsBackFeedback && <HoldBackFeedback />}
        {stack && <StackNavigator stack={stack} />}
        {screen && <LazyScreen load={screen} {...place} />}
      </>
    );
  }
  return ({ route }) => <NotBuilt name={name} title={titleOf(table, route.params)} />;
}

/** What a route shows. Always the same component: another one would lose what the screen holds. */
export function viewOf(name: RouteName, route: Route): FunctionComponent<PlaceProps> {
  const view = views.get(route) ?? createView(name, route);
  views.set(route, view);
  return view;
}

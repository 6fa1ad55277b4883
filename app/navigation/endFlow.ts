import { CommonActions, type NavigationProp } from '@react-navigation/native';
import type { RouteName, RouteParams } from './routes/params';

/**
 * Shows how a flow has ended, right above the first screen of its stack: there is no way back into what is done. Who
 * has left the flow meanwhile stays where they are.
 */
export function endFlow<Name extends RouteName>(
  { dispatch, isFocused }: Pick<NavigationProp<RouteParams>, 'dispatch' | 'isFocused'>,
  name: Name,
  params?: RouteParams[Name],
): void {
  if (!isFocused()) return;
  dispatch(({ routes: [first], ...state }) =>
    CommonActions.reset({ ...state, routes: [first!, { name, params }], index: 1 }),
  );
}

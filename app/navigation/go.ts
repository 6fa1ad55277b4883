import { CommonActions, createNavigationContainerRef } from '@react-navigation/native';
import { OnboardingNavigator } from './routes/OnboardingNavigator';
import type { RouteName, RouteParams } from './routes/params';
import { pathTo } from './routes/paths';
import { signedInTree } from './routes/signedInTree';
import { firstRoute, type Stack } from './routes/types';

/** The container is created with it; code outside screens moves through it too. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/** What the container tells of a navigator; one that has not drawn yet has no key. */
interface NavigatorState {
  key?: string;
  type?: string;
  index?: number;
  routes: readonly { name: string; state?: NavigatorState }[];
}

interface ShownStack {
  key: string;
  stack: Stack;
  routes: NavigatorState['routes'];
}

/** The stacks around the focused screen, nearest first. */
function shownStacks(): ShownStack[] {
  const shown: ShownStack[] = [];
  let state: NavigatorState | undefined = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  let stack = [signedInTree, OnboardingNavigator].find(
    ({ routes }) => routes[state?.routes[0]?.name as RouteName],
  );
  while (state?.key && stack) {
    shown.unshift({ key: state.key, stack, routes: state.routes });
    const focused: NavigatorState['routes'][number] | undefined = state.routes[state.index ?? 0];
    stack = stack.routes[focused?.name as RouteName]?.stack;
    state = focused?.state;
  }
  return shown;
}

/** Whether the person is past the sign-in screens. */
export const isInApp = () => shownStacks().at(-1)?.stack === signedInTree;

interface Opening {
  name: string;
  params?: object;
  pop: true;
}

/**
 * What a stack is opened with goes on to the screen that it names, or to its first one: also when the stack is
 * open already. `pop` goes back to a screen that is open, instead of opening it twice.
 */
function opening(stack: Stack, name: string, params?: object): Opening {
  const inner = stack.routes[name as RouteName]?.stack;
  if (!inner || !params) return { name, params, pop: true };
  const { screen, params: screenParams, ...own } = params as { screen?: string; params?: object };
  const handedOn = screenParams || Object.keys(own).length > 0 ? { ...own, ...screenParams } : undefined;
  const { name: first, ...rest } = opening(inner, screen ?? firstRoute(inner, own), handedOn);
  return { name, params: { screen: first, ...rest }, pop: true };
}

/** Names that no stack holds. */
const landings: Record<string, RouteName> = { PhotoBooksHome: 'Drafts' };

type Arguments<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

/**
 * Shows a route. Twenty names stand in several stacks: the nearest one around the focused screen takes it. Only a
 * name that none of these has is opened from the root. A name that the shown tree does not know moves nothing.
 */
export function go<Name extends RouteName>(route: Name, ...[params]: Arguments<Name>): void {
  const name = landings[route] ?? route;
  const shown = shownStacks();
  const nearest = shown.find(({ stack }) => stack.routes[name]);
  if (nearest) {
    dispatch(nearest, name, params);
    return;
  }
  // The nearest stack that leads there: it asks the screens that it closes, which one further out does not.
  const outer = shown.find(({ stack }) => pathTo(name, stack));
  const [first, ...path] = (outer && pathTo(name, outer.stack)) ?? [];
  if (!outer || !first) return;
  if (outer.routes.some(({ name: open, state }) => open === first && state?.type === 'stack')) {
    // It lies below what is shown. Once that has gone, its own stacks ask the screens that they close.
    dispatch(outer, first);
    if (shownStacks()[0]?.key !== shown[0]?.key) go(route, ...([params] as Arguments<Name>));
    return;
  }
  const nested = path.reduceRight<object | undefined>((inner, screen) => ({ screen, params: inner }), params);
  dispatch(outer, first, nested);
}

function dispatch({ key, stack }: ShownStack, name: string, params?: object): void {
  const { params: handedOn, pop } = opening(stack, name, params);
  navigationRef.dispatch({ ...CommonActions.navigate(name, handedOn, { pop }), target: key });
}

const holds = (state: NavigatorState | undefined, name: string): boolean =>
  state?.routes.some((route) => route.name === name || holds(route.state, name)) ?? false;

/** Whether a screen is open, be it below others. */
export const isOpen = (name: RouteName): boolean => holds(navigationRef.getRootState(), name);

export function goBack(): void {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
}

/** Shows one route of the root and forgets every other. */
export function changeStack(name: RouteName): void {
  if (navigationRef.isReady()) navigationRef.reset({ index: 0, routes: [{ name }] });
}

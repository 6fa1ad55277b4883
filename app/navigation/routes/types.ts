import type { ComponentType } from 'react';
import type { RouteName, RouteParams } from './params';

type Given<Name extends RouteName> = Partial<NonNullable<RouteParams[Name]>>;

/**
 * Back, close and done leave one screen, `closeStack` the whole stack that the screen lies in. `closeWhenSent` leads to
 * the tabs, once the picture order that is uploaded has been sent.
 */
export type HeaderButton =
  | 'back'
  | 'backRow'
  | 'close'
  | 'closeStack'
  | 'closeWhenSent'
  | 'done'
  | 'cart'
  | 'leaveBook'
  | 'copyBook'
  | 'deleteSpread'
  | 'showPages'
  | 'none';

export type WholeHeader = 'momentEdit' | 'pictureOrder' | 'babyBook';

/** One route of a stack. What it does not say, the stack says for all its routes. */
export interface Route<Name extends RouteName = RouteName> {
  /** Loaded when the route is first opened. A route has this or a stack. */
  // biome-ignore lint/suspicious/noExplicitAny: each screen takes the props of its own route
  screen?: () => Promise<ComponentType<any>>;
  /** The route holds a stack, whose screens bring their own headers. */
  stack?: Stack;

  /** A text key, or a text that is the same in every language; a function of what the route is given. */
  title?: string | ((params: Given<Name>) => string);
  /** Stands in the place of the title. */
  titleView?: 'logo' | 'downloadedBytes' | 'uploadedBytes' | 'pictureOrderName';
  left?: HeaderButton;
  leftColor?: string;
  right?: HeaderButton;
  /** Runs before the button on the left leaves the screen. */
  beforeLeaving?: (params: Given<Name>) => void;
  /** No header, a header drawn as a whole, or the drag handle of a sheet. */
  header?: 'none' | WholeHeader;
  handle?: 'addresses' | 'photo-set-gallery' | 'add-spread' | 'moment-selector';
  /** The text key of what a screen reader calls a sheet without a title. */
  label?: string;
  /** A key of the theme. */
  headerBackground?: 'background-tertiary' | 'colors-salmon';
  /** What parts the header from the screen; `flat` is a thin line on Android and nothing on iOS. */
  headerEdge?: 'shadow' | 'flat' | 'none';

  /** Whether a swipe closes it: from the edge, or from anywhere on a page that does not scroll that way. */
  gestures?: boolean | 'ios' | 'anywhere';
  animation?: 'none';
  /** Behind a `sheet` lies black. */
  look?: 'sheet' | 'slideUp' | 'transparent';
  /** The page is dark in the light too. */
  isDark?: true;
  /** The order-feedback sheet waits while the route is open. */
  holdsBackFeedback?: true;
}

/** The routes of one navigator, in their order. */
export interface Stack extends Pick<Route, 'left' | 'gestures' | 'headerEdge'> {
  kind?: 'tabs';
  modal?: true;
  /** The route that it opens with, when that is not the first one. */
  // biome-ignore lint/suspicious/noExplicitAny: what the route that holds the stack is given
  opensWith?: (params: any) => RouteName;
  routes: { [Name in RouteName]?: Route<Name> };
}

export const firstRoute = ({ routes, opensWith }: Stack, params: object = {}): string =>
  opensWith?.(params) ?? Object.keys(routes)[0]!;

/** For headers that show what the caller says. */
export const titleParam =
  (otherwise = '') =>
  (params: object): string =>
    ('title' in params && String(params.title ?? '')) || otherwise;

import type { RouteName } from './params';
import type { Route, Stack } from './types';

export const routesOf = ({ routes }: Stack): [RouteName, Route][] =>
  Object.entries(routes) as [RouteName, Route][];

/** The names to open one inside the other until the route is reached; the shortest way there. */
export function pathTo(name: string, stack: Stack): string[] | undefined {
  let level = [{ stack, path: [] as string[] }];
  while (level.length > 0) {
    const found = level.find(({ stack: { routes } }) => Object.hasOwn(routes, name));
    if (found) return [...found.path, name];
    level = level.flatMap(({ stack: outer, path }) =>
      routesOf(outer).flatMap(([route, { stack: inner }]) =>
        inner ? [{ stack: inner, path: [...path, route] }] : [],
      ),
    );
  }
}

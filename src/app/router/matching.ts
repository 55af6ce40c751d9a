import type { ComponentType } from 'react';
import { decode } from './escaping';
import type { Location, Router } from './router';

/** What a routed component receives, and (without the router) what an enter hook is called with. */
export type RouteProps = NextRoute & { router: Router };
export type NextRoute = { location: Location; params: Record<string, string>; routes: Route[] };

/** `path` knows ":name" for one segment, "*" for any text in a segment and "**" for any number of segments. */
export type Route = {
  path?: string;
  name?: string;
  component?: ComponentType<RouteProps>;
  /** Loads the component when the route is first entered. */
  getComponent?: () => Promise<ComponentType<RouteProps>>;
  onEnter?: (next: NextRoute, replace: (to: string) => void) => void;
  /** For exactly this route's path. */
  indexRoute?: Route;
  childRoutes?: Route[];
};

const special = /\/\*\*|\*\*|\*|:(\w+)|[.+?^${}()|[\]\\]/g;

function toExpression(mark: string, name?: string) {
  if (name) return '([^/]+)';
  if (mark === '/**') return '(?:/[^/]*)*';
  if (mark === '**') return '.*';
  return mark === '*' ? '[^/]*' : `\\${mark}`;
}

export function compile(pattern: string) {
  const names = [...pattern.matchAll(/:(\w+)/g)].map((found) => found[1] as string);
  const expression = new RegExp(`^${pattern.replace(special, toExpression)}/?$`);
  return (path: string): Record<string, string> | null => {
    const found = expression.exec(path);
    return found && Object.fromEntries(names.map((name, index) => [name, decode(found[index + 1] ?? '')]));
  };
}

/** The first route of the list, or of its children, whose whole path fits. */
export function match(routes: Route[], location: Location, base = '', above: Route[] = []): NextRoute | null {
  for (const route of routes) {
    const path = route.path?.startsWith('/') ? route.path : `${base}/${route.path ?? ''}`.replace(/\/$/, '');
    const chain = [...above, route];
    const params = compile(path)(location.pathname);
    if (params) return { location, params, routes: route.indexRoute ? [...chain, route.indexRoute] : chain };
    const child = route.childRoutes && match(route.childRoutes, location, path, chain);
    if (child) return child;
  }
  return null;
}

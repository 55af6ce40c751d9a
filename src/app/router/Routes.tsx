import {
  type AnchorHTMLAttributes,
  type ComponentType,
  createContext,
  useContext,
  useEffect,
  useMemo,
  useState,
  useSyncExternalStore,
} from 'react';
import { loadCode } from '../../loadCode';
import { match, type NextRoute, type Route, type RouteProps } from './matching';
import type { Router } from './router';

const RouterContext = createContext<Router | null>(null);

export function useRouter() {
  const router = useContext(RouterContext);
  if (!router) throw new Error('The router is used outside the page');
  return router;
}

/** The place on show, as the address says it. */
export function useLocation() {
  const router = useRouter();
  return useSyncExternalStore(router.listen, router.getLocation);
}

type LinkProps = AnchorHTMLAttributes<HTMLAnchorElement> & { to: string };
export const Link = ({ to, ...rest }: LinkProps) => <a {...rest} href={`#${to}`} />;

/** Runs the enter hooks; answers the component to show, or nothing when a hook went elsewhere. */
function enter(next: NextRoute, router: Router) {
  let isElsewhere = false;
  for (const route of next.routes)
    route.onEnter?.(next, (to) => {
      isElsewhere = true;
      router.replace(to);
    });
  return isElsewhere ? undefined : next.routes.findLast((route) => route.component ?? route.getComponent);
}

type Shown = { next: NextRoute; Page: ComponentType<RouteProps> };

/** Shows the page of the address. While its code loads, the page before stays. */
export function Routes({ router, routes }: { router: Router; routes: Route[] }) {
  const location = useSyncExternalStore(router.listen, router.getLocation);
  const next = useMemo(() => match(routes, location), [routes, location]);
  const [shown, setShown] = useState<Shown | null>(null);
  const [failure, setFailure] = useState<{ error: unknown } | null>(null);

  useEffect(() => {
    const route = next && enter(next, router);
    if (!next || !route) {
      if (!next) setShown(null);
      return;
    }
    const { component, getComponent } = route;
    if (component) return setShown({ next, Page: component });
    if (!getComponent) return;
    let isCurrent = true;
    loadCode(getComponent).then(
      (Page) => isCurrent && setShown({ next, Page }),
      (error: unknown) => isCurrent && setFailure({ error }),
    );
    return () => {
      isCurrent = false;
    };
  }, [next, router]);

  if (failure) throw failure.error;
  return (
    <RouterContext value={router}>{shown && <shown.Page {...shown.next} router={router} />}</RouterContext>
  );
}

import { createHashHistory } from 'history';
import type { Dispatch, Middleware, UnknownAction } from 'redux';

export type Location = { pathname: string; search: string; query: Record<string, string> };

export const LOCATION_CHANGE = 'router/LOCATION_CHANGE';
const NAVIGATE = 'router/NAVIGATE';

type Move = { how: 'push' | 'replace'; to: string } | { how: 'back' };
/** A store action that moves the page; the router's middleware performs it. */
export const navigate = (move: Move) => ({ type: NAVIGATE, payload: move });

/** Called with the place to go to; false keeps the page where it is. */
export type LeaveHook = (next: Location) => boolean;

/** Called in place of leaving the page, whichever way leads out of it. `leave` goes there after all. */
export type Guard = (leave: () => void) => void;

const toLocation = ({ pathname, search }: { pathname: string; search: string }): Location => ({
  pathname: pathname.replace(/^(?!\/)/, '/'), // somebody typed "#sx"
  search,
  query: Object.fromEntries(new URLSearchParams(search)),
});

export type Router = ReturnType<typeof createRouter>;

/** Pages live in the address's hash. */
export function createRouter() {
  const history = createHashHistory();
  const leaveHooks = new Set<LeaveHook>();
  let guard: Guard | undefined;
  /** The guard has let the page go: the browser is on its way. */
  let isLeaving = false;
  let location = toLocation(history.location);
  const isOtherPage = ({ pathname }: Location) => pathname !== location.pathname;
  const isHere = (next: Location) => !isOtherPage(next) && next.search === location.search;

  const go = (how: 'push' | 'replace') => (to: string) => {
    const next = toLocation(new URL(to, 'http://page'));
    const move = () => {
      if (![...leaveHooks].every((mayLeave) => mayLeave(next))) return;
      history[isHere(next) ? 'replace' : how](to); // as links do: after a double click, one step back leads away
    };
    if (isOtherPage(next)) leave(move);
    else move();
  };
  history.listen(({ action, location: to }) => {
    const next = toLocation(to);
    const stopping = action === 'POP' && !isLeaving && isOtherPage(next) ? guard : undefined;
    isLeaving = false;
    if (!stopping) {
      location = next;
      return;
    }
    // A link or the browser's Back has moved the address already. With the page's own in front of it again, one step
    // back leads there.
    history.push(location.pathname + location.search);
    stopping(() => {
      isLeaving = true;
      history.back();
    });
  });
  /** Also what leads out of the client, such as signing out, asks as links do. */
  const leave = (go: () => void) => (guard ? guard(go) : go());
  const listen = (listener: (location: Location) => void) => history.listen(() => listener(location));

  const router = {
    push: go('push'),
    replace: go('replace'),
    leave,
    /** A page that was opened in a tab of its own has nothing behind it: its way out leads home. */
    goBack: () => (window.history.length > 1 ? history.back() : router.push('/')),
    getLocation: () => location,
    listen,
    /** Links and the browser's own Back do not ask. Returns the way to take the hook back. */
    setLeaveHook(hook: LeaveHook) {
      leaveHooks.add(hook);
      return () => {
        leaveHooks.delete(hook);
      };
    },
    /** Links and the browser's Back ask too. Returns the way to take the guard back. */
    setGuard(next: Guard) {
      guard = next;
      return () => {
        if (guard === next) guard = undefined;
      };
    },
    middleware: (() => (next) => (action) => {
      const { type, payload } = action as ReturnType<typeof navigate>;
      if (type !== NAVIGATE) return next(action);
      if (payload.how === 'back') router.goBack();
      else router[payload.how](payload.to);
    }) as Middleware,
    /** Every location, the first included, becomes a store action. */
    mirror(dispatch: Dispatch<UnknownAction>) {
      const send = (payload: Location) => dispatch({ type: LOCATION_CHANGE, payload });
      send(location);
      return listen(send);
    },
  };
  return router;
}

export const routing = (state: Partial<Location> = {}, action: UnknownAction): Partial<Location> =>
  action.type === LOCATION_CHANGE ? (action.payload as Location) : state;

import { loadPatiently } from '../../sleep';
import { growingPause, wait } from '../growingPause';
import { hasExpired, secondsNow, type User } from '../user';
import { askInHiddenFrame, watchSession } from './hiddenFrame';
import { createIdentityHost, SignInRefused } from './identityHost';

type Settings = {
  authority: string;
  client_id: string;
  redirect_uri: string;
  silent_redirect_uri: string;
  /** How long a hidden frame may take, in milliseconds. */
  silentTimeout?: number;
};

type Events = {
  userLoaded: User;
  userUnloaded: undefined;
  userSignedOut: undefined;
  /** Somebody else has signed in at this browser. The user is forgotten already. */
  userReplaced: undefined;
  silentRenewError: Error;
  accessTokenExpiring: undefined;
};
/** A sign-in that is under way: its answer must carry the same nonce. */
type Pending = { nonce: string; at: number };

const STATE_PREFIX = 'oidc.state:';
const STALE_AFTER = 15 * 60_000;
const LONGEST_DOUBT = 5000; // milliseconds: a slow machine must not show the last child

export type UserManager = ReturnType<typeof createUserManager>;

/**
 * Signs users in at the identity host and keeps their tokens fresh.
 * School computers are shared, so what it holds ends with the tab.
 */
export function createUserManager(settings: Settings) {
  const { authority, client_id, redirect_uri, silent_redirect_uri, silentTimeout = 10_000 } = settings;
  const host = createIdentityHost(authority, client_id);
  const userKey = `oidc.user:${authority}:${client_id}`;

  const handlers = new Map<keyof Events, Set<(value: never) => void>>();
  function raise<K extends keyof Events>(event: K, value: Events[K]) {
    for (const handler of [...(handlers.get(event) ?? [])]) handler(value as never);
  }

  const readUser = () => JSON.parse(sessionStorage.getItem(userKey) ?? 'null') as User | null;
  function writeUser(user: User | null) {
    if (user) sessionStorage.setItem(userKey, JSON.stringify(user));
    else sessionStorage.removeItem(userKey);
    keepFresh(user);
  }

  let stopKeepingFresh: (() => void) | undefined;
  /** Looks at the clock every second, so that a sleeping laptop misses no moment. */
  function keepFresh(user: User | null) {
    stopKeepingFresh?.();
    stopKeepingFresh = undefined;
    if (!user) return;
    const left = user.expires_at - secondsNow();
    let nextTry = user.expires_at - Math.min(60, left / 3);
    let failures = 0;
    let isCurrent = true;

    async function renew() {
      if (failures === 0) raise('accessTokenExpiring', undefined);
      nextTry = Number.POSITIVE_INFINITY;
      try {
        await signinSilent();
      } catch (error) {
        if (!isCurrent) return;
        if (error instanceof SignInRefused) return raise('silentRenewError', error);
        failures += 1; // no network: the page stays
        nextTry = secondsNow() + growingPause(failures) / 1000;
      }
    }
    const timer = setInterval(() => {
      if (secondsNow() >= nextTry) renew();
    }, 1000);
    const stopWatching = watchForSignOut(user);
    stopKeepingFresh = () => {
      isCurrent = false;
      clearInterval(timer);
      stopWatching();
    };
  }

  /** Notices when the user signs out in another tab. */
  function watchForSignOut({ session_state }: User) {
    let stop = () => {};
    let isOver = false;
    let isAsking = false;
    async function onAnswer(isSame: boolean) {
      if (isSame || isAsking) return;
      isAsking = true;
      try {
        await signinSilent();
      } catch (error) {
        if (!isOver && error instanceof SignInRefused) raise('userSignedOut', undefined);
      }
      isAsking = false;
    }
    if (session_state)
      host.sessionFrame().then(
        (address) => {
          if (address && !isOver) stop = watchSession(address, `${client_id} ${session_state}`, onAnswer);
        },
        () => {}, // the renewal notices a sign-out too, only later
      );
    return () => {
      isOver = true;
      stop();
    };
  }

  /** Whether the browser's session is still this user's. Without an answer in time it counts as such. */
  async function isStillSignedIn({ session_state }: User) {
    const tooLate = wait(LONGEST_DOUBT);
    const found = host.sessionFrame().catch(() => undefined);
    const address = session_state && (await Promise.race([found, tooLate]));
    if (!address) return true;
    let stop = () => {};
    const answer = new Promise<boolean>((resolve) => {
      stop = watchSession(address, `${client_id} ${session_state}`, resolve);
    });
    return Promise.race([answer, tooLate.then(() => true)]).finally(stop);
  }

  function startSignIn(parameters: Record<string, string>) {
    const state = crypto.randomUUID();
    const pending: Pending = { nonce: crypto.randomUUID(), at: Date.now() };
    sessionStorage.setItem(STATE_PREFIX + state, JSON.stringify(pending));
    return host.signInAddress({ state, nonce: pending.nonce, ...parameters });
  }

  async function finishSignIn(address: string, sameSubject?: string) {
    const answer = new URLSearchParams(address.slice(address.lastIndexOf('?') + 1).split('#')[0]);
    const stateKey = STATE_PREFIX + answer.get('state');
    const pending = JSON.parse(sessionStorage.getItem(stateKey) ?? 'null') as Pending | null;
    sessionStorage.removeItem(stateKey);
    if (!pending) throw new SignInRefused('No matching state found in storage');
    const error = answer.get('error');
    if (error) throw new SignInRefused(error);
    const check = () => host.userOfAnswer(answer, pending.nonce);
    const user = await loadPatiently(check, (error) => !(error instanceof SignInRefused));
    if (sameSubject && readUser()?.profile.sub !== sameSubject)
      throw new SignInRefused('The user signed out meanwhile');
    if (sameSubject && user.profile.sub !== sameSubject) {
      writeUser(null);
      raise('userReplaced', undefined);
      throw new SignInRefused('Another user has signed in');
    }
    writeUser(user);
    raise('userLoaded', user);
    return user;
  }

  let renewal: Promise<User> | undefined;
  /** Asks for fresh tokens without showing anything. Who asks meanwhile gets the same answer. */
  function signinSilent() {
    renewal ??= renewInFrame().finally(() => {
      renewal = undefined;
    });
    return renewal;
  }
  async function renewInFrame() {
    const subject = readUser()?.profile.sub;
    await host.reach(); // a frame that loads nothing would keep everybody waiting for its time-out
    const address = await startSignIn({ redirect_uri: silent_redirect_uri, prompt: 'none' });
    return finishSignIn(await askInHiddenFrame(address, silentTimeout), subject);
  }

  return {
    on<K extends keyof Events>(event: K, handler: (value: Events[K]) => void) {
      const all = handlers.get(event) ?? new Set();
      handlers.set(event, all.add(handler));
      return () => {
        all.delete(handler);
      };
    },
    /** The stored user, whose tokens are kept fresh from now on. */
    getUser() {
      const user = readUser();
      if (user && !hasExpired(user) && !stopKeepingFresh) keepFresh(user);
      return user;
    },
    isStillSignedIn,
    /** Storing nothing forgets the user without an event. */
    storeUser: writeUser,
    removeUser() {
      writeUser(null);
      raise('userUnloaded', undefined);
    },
    /** Settles once the identity host answers, however long that takes. */
    whenReachable: () => host.whenReachable(),
    async signinRedirect() {
      location.assign(await startSignIn({ redirect_uri }));
    },
    signinRedirectCallback: (address = location.href) => finishSignIn(address),
    signinSilent,
    /** Stores the user of tokens that came with the start address, if they are sound. */
    async acceptTokens(tokens: URLSearchParams) {
      writeUser(await host.userOfTokens(tokens));
    },
    /** Forgets sign-ins that never came back. */
    clearStaleState() {
      for (const key of Object.keys(sessionStorage).filter((each) => each.startsWith(STATE_PREFIX))) {
        const { at } = JSON.parse(sessionStorage.getItem(key) ?? '{"at":0}') as Pending;
        if (Date.now() - at > STALE_AFTER) sessionStorage.removeItem(key);
      }
    },
  };
}

import { type ReactNode, useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { IDENTITY_URL, STUDENT_HOME, TEACHER_HOME } from '../../settings';
import { loadPatiently } from '../../sleep';
import { type Location, useRouter } from '../router';
import type { State } from '../store';
import type { User } from '../user';
import { FrameIsSilent } from './hiddenFrame';
import { SignInRefused } from './identityHost';
import { canAskUnseen, landingPath, openIdUserManager } from './openIdUserManager';

const NEW_SESSION = 'session=new';

/** Set while the visitor is at the login page. */
const SENT_TO_LOGIN = 'quorvel.sentToLogin';

/**
 * In this browser for as long as the identity host has not heard of a sign-out. The page that waits to tell it may be
 * closed: then the next page does, before anybody enters.
 */
const SIGN_OUT_TO_TELL = 'quorvel.signOutToTell';

const loginPage = (returnTo: string) => `${IDENTITY_URL}/login?return_to=${encodeURIComponent(returnTo)}`;

/**
 * The identity host ends its own session when it reads the mark: the next child never enters as the last. It belongs to
 * the page's own query, behind the "#".
 */
const withNewSession = (address: string) => `${address}${/#.*\?/.test(address) ? '&' : '?'}${NEW_SESSION}`;

/**
 * Fetches the tokens through a hidden frame: in an address they would stay in the browser's history, where the next
 * child finds them. Gives no user where nobody is signed in, and undefined where frames get no answer.
 */
async function signInUnseen(): Promise<User | null | undefined> {
  if (!canAskUnseen()) return undefined;
  const isWorthIt = (error: unknown) => !(error instanceof SignInRefused || error instanceof FrameIsSilent);
  return loadPatiently(openIdUserManager.signinSilent, isWorthIt).catch((error) =>
    error instanceof SignInRefused ? null : undefined,
  );
}

/** False where this browser's storage is full. */
function noteSignOut() {
  try {
    localStorage.setItem(SIGN_OUT_TO_TELL, 'yes');
    return true;
  } catch {
    return false;
  }
}

async function askToSignIn(trigger: 'silent' | 'prompt' | null | undefined, goOn: (user: User) => void) {
  const isUnnoted = trigger === 'prompt' && !noteSignOut();
  if (trigger === 'prompt' || location.href.includes(NEW_SESSION)) openIdUserManager.storeUser(null);
  await openIdUserManager.whenReachable();
  const isToTell = isUnnoted || localStorage.getItem(SIGN_OUT_TO_TELL) !== null;
  localStorage.removeItem(SIGN_OUT_TO_TELL);
  if (isToTell) return location.assign(loginPage(withNewSession(location.href)));
  if (trigger === 'prompt') return location.assign(loginPage(location.origin)); // another page has told it
  openIdUserManager.clearStaleState();

  const user = await signInUnseen();
  const wasAtLogin = sessionStorage.getItem(SENT_TO_LOGIN) !== null;
  sessionStorage.removeItem(SENT_TO_LOGIN);
  if (user) return goOn(user);
  // Who has just signed in and is still unknown here has a browser that keeps frames signed out.
  if (user === undefined || wasAtLogin) return openIdUserManager.signinRedirect();
  sessionStorage.setItem(SENT_TO_LOGIN, 'yes');
  location.assign(loginPage(location.origin));
}

/** A link shows its page in a new tab, too. From a home that is not theirs, everyone is led to their own. */
function linkedPlace({ pathname, search }: Location, user: User) {
  const home = landingPath(user);
  const isOpen = pathname === home || !['/', STUDENT_HOME, TEACHER_HOME].includes(pathname);
  return isOpen && !search.includes(NEW_SESSION) ? pathname + search : home;
}

/** Sends a visitor without a user to sign in, once. What shows meanwhile is up to the children. */
export function WithOauth({ children }: { children: ReactNode }) {
  const router = useRouter();
  const user = useSelector(({ openId }: State) => openId.user);
  const hasUser = user !== null;
  const trigger = useSelector(({ oidcPrompt }: State) => oidcPrompt.trigger);
  const isAsking = useRef(false);
  const hadUser = useRef(false);

  useEffect(() => {
    if (!hasUser && isAsking.current) return;
    isAsking.current = !hasUser;
    if (hasUser) {
      hadUser.current = true;
      return;
    }
    const place = router.getLocation();
    const isFirst = !hadUser.current; // what the last child left open is not for the next one
    const goOn = (user: User) => router.replace(isFirst ? linkedPlace(place, user) : landingPath(user));
    askToSignIn(trigger, goOn).catch((error: Error) => {
      console.error(error.message);
      router.replace('/error_page');
    });
  }, [hasUser, trigger, router]);

  useEffect(() => {
    // The browser's Back may bring this page back as it was left: waiting for an answer that is gone, or with the pages
    // and tokens of somebody who has signed out.
    const onShow = ({ persisted }: PageTransitionEvent) => {
      if (!persisted || (user && openIdUserManager.getUser()?.access_token === user.access_token)) return;
      document.body.hidden = true; // until the page is there anew
      location.reload();
    };
    addEventListener('pageshow', onShow);
    return () => removeEventListener('pageshow', onShow);
  }, [user]);

  return children;
}

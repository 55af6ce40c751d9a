/** The addresses that belong to signing in and out. */
import { useEffect, useRef, useState } from 'react';
import { css } from '../../core_styles/style';
import { IDENTITY_URL } from '../../settings';
import { ErrorScene, errorButton } from '../errors';
import { Link, type Route, useRouter } from '../router';
import { landingPath, openIdUserManager } from './openIdUserManager';

const underSpinner = css({
  position: 'absolute',
  top: 'calc(50% + 56px)',
  width: '100%',
  textAlign: 'center',
  fontFamily: 'Lato, sans-serif',
});

/** An answer that cannot be used (an old address, a slow sign-in) may still belong to a signed-in browser. */
async function finishSignIn() {
  try {
    return await openIdUserManager.signinRedirectCallback();
  } catch (error) {
    console.error('OIDC error', (error as Error).message);
    openIdUserManager.storeUser(null);
    await openIdUserManager.whenReachable();
    return await openIdUserManager.signinSilent();
  } finally {
    openIdUserManager.clearStaleState();
  }
}

function CallbackPage() {
  const router = useRouter();
  const isFinishing = useRef(false); // an answer counts once
  useEffect(() => {
    if (isFinishing.current) return;
    isFinishing.current = true;
    // replaced, so that no tokens stay in the browser's history
    finishSignIn().then(
      (user) => router.replace(landingPath(user)),
      () => router.replace('/error_page'),
    );
  }, [router]);
  return <div className={underSpinner}>Redirecting...</div>;
}

const signInAgain = (
  <Link to="/" className={errorButton}>
    Try again
  </Link>
);

/** Some schools forbid it, and nobody can be signed in then. */
function canKeepData() {
  const name = 'quorvel.canKeepData';
  try {
    for (const storage of [sessionStorage, localStorage]) {
      storage.setItem(name, 'yes');
      storage.removeItem(name);
    }
    return true;
  } catch {
    return false;
  }
}

const loadAgain = (
  <a href="/" className={errorButton}>
    Try again
  </a>
);

export function ErrorPage() {
  const [isBlocked] = useState(() => !canKeepData());
  return (
    <ErrorScene buttons={isBlocked ? loadAgain : signInAgain}>
      <h1>Error Logging In</h1>
      <p>
        {isBlocked
          ? 'This browser blocks cookies and site data. Allow them for this page in its settings, then try again.'
          : 'Please try again. If it does not help, check the date and time of this computer.'}
      </p>
    </ErrorScene>
  );
}

const reason = 'Something went wrong. Please try and login again';
const logoutAddress = `${IDENTITY_URL}/logout?reason=${encodeURIComponent(reason)}`;

/** Leaves for the identity host's logout page; stays only when that does not load. */
function Logout() {
  const [isStuck, setIsStuck] = useState(false);
  useEffect(() => {
    openIdUserManager.storeUser(null); // whoever comes back from there is nobody yet
    location.assign(logoutAddress);
    const timer = setTimeout(() => setIsStuck(true), 2000);
    return () => clearTimeout(timer);
  }, []);
  if (!isStuck) return null;
  return (
    <ErrorScene buttons={signInAgain}>
      <h1>Something happened checking authentication.</h1>
      <p>
        please <a href={logoutAddress}>log out</a> and try again.
      </p>
    </ErrorScene>
  );
}

export const sessionRoutes: Route[] = [
  { path: '/auth/callback', component: CallbackPage },
  { path: '/error_page', component: ErrorPage },
  { path: '/logout', component: Logout },
];

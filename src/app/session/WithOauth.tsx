import { type ReactNode, useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { IDENTITY_URL } from '../../settings';
import { useRouter } from '../router';
import type { State } from '../store';
import { openIdUserManager } from './openIdUserManager';

const NEW_SESSION = 'session=new';

/** The identity host ends its own session when it reads the mark: the next child never enters as the last. */
function loginPageAddress(current: string) {
  const returnTo = `${current}${current.includes('?') ? '&' : '?'}${NEW_SESSION}`;
  return `${IDENTITY_URL}/login?return_to=${encodeURIComponent(returnTo)}`;
}

async function askToSignIn(trigger: 'silent' | 'prompt' | null | undefined) {
  if (trigger === 'prompt' || location.href.includes(NEW_SESSION)) openIdUserManager.storeUser(null);
  await openIdUserManager.whenReachable();
  if (trigger === 'prompt') return location.assign(loginPageAddress(location.href));
  openIdUserManager.clearStaleState();
  await openIdUserManager.signinRedirect();
}

/** Sends a visitor without a user to sign in, once. What shows meanwhile is up to the children. */
export function WithOauth({ children }: { children: ReactNode }) {
  const router = useRouter();
  const hasUser = useSelector(({ openId }: State) => openId.user !== null);
  const trigger = useSelector(({ oidcPrompt }: State) => oidcPrompt.trigger);
  const isAsking = useRef(false);

  useEffect(() => {
    if (!hasUser && isAsking.current) return;
    isAsking.current = !hasUser;
    if (hasUser) return;
    askToSignIn(trigger).catch((error: Error) => {
      console.error(error.message);
      router.replace('/error_page');
    });
  }, [hasUser, trigger, router]);

  useEffect(() => {
    // The browser's Back may bring this page back as it was left: waiting for an answer that is gone.
    const onShow = ({ persisted }: PageTransitionEvent) => persisted && isAsking.current && location.reload();
    addEventListener('pageshow', onShow);
    return () => removeEventListener('pageshow', onShow);
  }, []);

  return children;
}

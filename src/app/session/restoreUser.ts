import { hasExpired } from '../user';
import { SignInRefused } from './identityHost';
import { openIdUserManager } from './openIdUserManager';

/** Before the first page is drawn, so that a reload keeps its place, also after a laptop's long sleep. */
export async function restoreUser(tokens: URLSearchParams | null) {
  if (tokens)
    await openIdUserManager
      .acceptTokens(tokens)
      .catch((error: Error) => console.warn(`Tokens of the address: ${error.message}`));
  const user = openIdUserManager.getUser();
  // without new tokens the login gate asks
  if (!user || (!hasExpired(user) && (await openIdUserManager.isStillSignedIn(user)))) return;
  await openIdUserManager.signinSilent().catch((error) => {
    if (error instanceof SignInRefused) openIdUserManager.storeUser(null);
  });
  // somebody else is at work: what the last child left open is not for the next one
  if (!openIdUserManager.getUser()) history.replaceState(null, '', '/#/');
}

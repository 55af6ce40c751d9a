import type { Dispatch, UnknownAction } from 'redux';
import {
  IDENTITY_URL,
  OVERIDE_OAUTH_CLIENT_ID,
  OVERIDE_OAUTH_REDIRECT_URL,
  STUDENT_HOME,
  TEACHER_HOME,
} from '../../settings';
import * as actions from '../store/openId';
import { hasExpired, type User } from '../user';
import { SignInRefused } from './identityHost';
import { createUserManager, type UserManager } from './userManager';

/** The client's one user manager. */
export const openIdUserManager = createUserManager({
  authority: IDENTITY_URL,
  client_id: OVERIDE_OAUTH_CLIENT_ID,
  redirect_uri: `${OVERIDE_OAUTH_REDIRECT_URL}/auth/callback`,
  silent_redirect_uri: `${OVERIDE_OAUTH_REDIRECT_URL}/auth/silent_callback`,
});

type Store = { dispatch: Dispatch<UnknownAction> };

/** Brings the stored user into the store. */
export function openIdLoadUser({ dispatch }: Store, userManager: UserManager) {
  dispatch(actions.loadingUser());
  try {
    const user = userManager.getUser();
    if (!user) dispatch(actions.userNotFound());
    else dispatch(hasExpired(user) ? actions.userExpired() : actions.userFound(user));
  } catch (error) {
    console.error((error as Error).message);
    dispatch(actions.loadUserError());
  }
}

/** The user manager tells the store what happens to the user, for as long as the page lives. */
export function mirrorSession({ dispatch }: Store, userManager: UserManager) {
  userManager.on('userLoaded', (user) => dispatch(actions.userFound(user)));
  userManager.on('silentRenewError', (error) => dispatch(actions.silentRenewError(error)));
  userManager.on('userUnloaded', () => dispatch(actions.sessionTerminated()));
  userManager.on('accessTokenExpiring', () => dispatch(actions.userExpiring()));
  userManager.on('userSignedOut', () => dispatch(actions.userSignedOut()));
  // The page follows to the new user; asking for a new session would sign that one out again.
  userManager.on('userReplaced', () => dispatch(actions.userExpired()));
}

/** The phone app's shell takes answers at an address of its own: no hidden frame gets them there. */
export const canAskUnseen = () =>
  new URL(OVERIDE_OAUTH_REDIRECT_URL, location.href).origin === location.origin;

/**
 * Fetches new tokens for a request that was refused. False when the user has to sign in again. Where the user is gone
 * meanwhile, the page follows to the next one already: it fails, and nobody is signed out.
 */
export async function renewTokens() {
  if (!openIdUserManager.getUser() || !canAskUnseen()) return false;
  try {
    await openIdUserManager.signinSilent();
    return true;
  } catch (error) {
    if (error instanceof SignInRefused && openIdUserManager.getUser()) return false;
    throw error;
  }
}

/** Where a user begins. */
export const landingPath = (user?: User | null) =>
  user?.profile.user_type === 'teacher' ? TEACHER_HOME : STUDENT_HOME;

import { sendSignInMessage } from './appShell';
import { openIdUserManager } from './openIdUserManager';

let finishWork = async () => {};

/** What a user has done is sent before the user is forgotten. */
export function beforeSignOut(finish: () => Promise<void>) {
  finishWork = finish;
}

/** Forgets the user, whom the service no longer knows; the login gate then opens the login page. */
export function expel() {
  openIdUserManager.removeUser();
  sendSignInMessage();
}

export async function signOut() {
  await finishWork();
  expel();
}

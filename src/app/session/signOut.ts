import { sendSignInMessage } from './appShell';
import { openIdUserManager } from './openIdUserManager';

let leavePage = (go: () => void) => go();
let finishWork = async () => {};

/** A page with something unsaved asks first. What a user has done is sent before the user is forgotten. */
export function beforeSignOut(leave: typeof leavePage, finish: typeof finishWork) {
  leavePage = leave;
  finishWork = finish;
}

/** Forgets the user, whom the service no longer knows; the login gate then opens the login page. */
export function expel() {
  openIdUserManager.removeUser();
  sendSignInMessage();
}

export const signOut = () =>
  leavePage(async () => {
    await finishWork();
    expel();
  });

type Handler = { postMessage(message: { param1: string; param2: string }): void };
type Shell = {
  webkit?: { messageHandlers?: { signInMessageHandler?: Handler } };
  bridge?: { signInMessageHandler?(text: string): void };
};

/** Tells the app around the page, where there is one, that the user has to sign in again. */
export function sendSignInMessage() {
  const { webkit, bridge } = window as Shell;
  webkit?.messageHandlers?.signInMessageHandler?.postMessage({ param1: 'Signing in', param2: '1000' });
  bridge?.signInMessageHandler?.('Signing in');
}

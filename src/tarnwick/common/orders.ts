/** How systems talk: each has a sub-state in a singleton, which others set to give it an order. */
export const SLEEP = 'sleep';

/** A sub-state that sleeps until it gets one of these orders; no other name compiles. */
export const orders = <const Order extends string>(..._orders: readonly Order[]) =>
  SLEEP as Order | typeof SLEEP;

/** The step that a game is at; acted on once, in the frame after it was set. */
export const globalStep = () => ({ globalState: 'preload', globalStateUpdated: true });

export function setGlobalState(state: ReturnType<typeof globalStep>, step: string) {
  state.globalState = step;
  state.globalStateUpdated = true;
}

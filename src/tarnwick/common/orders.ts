/** How systems talk: each has a sub-state in a singleton, which others set to give it an order. */
export const SLEEP = 'sleep';

/** A sub-state that sleeps until it gets one of these orders; no other name compiles. */
export const orders = <const Order extends string>(..._orders: readonly Order[]) =>
  SLEEP as Order | typeof SLEEP;

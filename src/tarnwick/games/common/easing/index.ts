export * as backEasing from './backEasing';
export * as bounceEasing from './bounceEasing';
export * as cubicEasing from './cubicEasing';
export type { Curve } from './curve';
export * as elasticEasing from './elasticEasing';
export * as expoEasing from './expoEasing';
export * as quadEasing from './quadEasing';
export * as sineEasing from './sineEasing';

export { configureStore } from './configureStore';
export * from './openId';
export type { State } from './state';

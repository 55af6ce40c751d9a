import type { StoreEnhancer } from 'redux';
import { afterEach, expect, test, vi } from 'vitest';
import { configureStore } from './configureStore';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.unstubAllEnvs();
});

test.each([
  { isDevelopment: true, seen: ['page/OPENED'], why: 'developers see every action' },
  { isDevelopment: false, seen: [], why: 'nobody reads tokens from the store of a school' },
])('the browser inspects the store in development alone: $why', ({ isDevelopment, seen }) => {
  const inspected: string[] = [];
  vi.stubEnv('DEV', isDevelopment);
  const inspector: StoreEnhancer = (create) => (reducer, state) =>
    create((before, action) => {
      if (!action.type.startsWith('@@')) inspected.push(action.type);
      return reducer(before, action);
    }, state);
  vi.stubGlobal('devToolsExtension', () => inspector);
  const { store } = configureStore({}, { reducers: { page: (state = null) => state }, middlewares: [] });
  store.dispatch({ type: 'page/OPENED' });
  expect(inspected).toEqual(seen);
});

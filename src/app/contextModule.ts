import { createContext, useContext } from 'react';

/** A shared record for the pages below its provider; `api` is what they get without one. */
export function createContextModule<T>(api: T) {
  const context = createContext(api);
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each context, at module level
  const useRecord = () => useContext(context);
  return { context, api, Provider: context.Provider, use: useRecord };
}

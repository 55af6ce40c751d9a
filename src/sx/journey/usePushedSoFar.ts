import { useMemo, useRef } from 'react';

/**
 * All that was pushed since the page opened, each thing once in its latest form. A push holds those before it too, but
 * after an outage the service begins anew.
 */
export function usePushedSoFar<Item extends { id: unknown }>(pushed: Item[] | undefined) {
  const all = useRef(new Map<unknown, Item>());
  return useMemo(() => {
    for (const item of pushed ?? []) all.current.set(item.id, item);
    return pushed && [...all.current.values()];
  }, [pushed]);
}

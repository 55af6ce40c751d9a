/** How the student came to a mission's activities: the elder there greets accordingly. */
import { useEffect } from 'react';
import { KeyValueContext } from '../../app/session';

export type Referrer = 'mission' | 'activityComplete' | 'activityAbort' | 'pageRefresh';
const KEY = 'referrer';

export const useReferrer = () => (KeyValueContext.useGetter(KEY) ?? 'pageRefresh') as Referrer;

export function useReferrerSetter(): (referrer: Referrer) => void {
  const set = KeyValueContext.useSetter();
  return (referrer) => set(KEY, referrer);
}

export function useReferrerOnLoad(referrer: Referrer) {
  const set = useReferrerSetter();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => set(referrer), []);
}

import { useEffect, useMemo, useRef, useState } from 'react';
import type { Saving } from '../common';

/**
 * An exercise may be open in several tabs and on several computers. Who comes back to this one goes on from what was
 * saved since: then `visit` is another one. `saved` is the state as the service knows it; a text that was never saved here
 * was written elsewhere.
 */
export function useSavedElsewhere(saved: string | undefined, askAgain: () => void) {
  const [visit, setVisit] = useState(0);
  const known = useRef(new Set<string>());
  const isSaving = useRef(false);
  const isOutdated = useRef(false);
  const newest = useRef(askAgain);
  newest.current = askAgain;

  useEffect(() => {
    if (saved === undefined) return;
    if (isSaving.current && !known.current.has(saved)) {
      isOutdated.current = true;
      setVisit((before) => before + 1);
    }
    known.current.add(saved);
  }, [saved]);

  // Cleanups of the old visit run before effects of the new one.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each visit begins with the newest answers
  useEffect(() => {
    isOutdated.current = false;
  }, [visit]);

  useEffect(() => {
    const onReturn = () => {
      if (isSaving.current && !document.hidden) newest.current();
    };
    document.addEventListener('visibilitychange', onReturn);
    window.addEventListener('focus', onReturn);
    return () => {
      document.removeEventListener('visibilitychange', onReturn);
      window.removeEventListener('focus', onReturn);
    };
  }, []);

  const saving = useMemo(
    (): Saving => ({
      onSaved(state) {
        isSaving.current = true;
        known.current.add(state);
      },
      isOutdated: () => isOutdated.current,
    }),
    [],
  );
  return { visit, saving };
}

import { useEffect, useMemo, useRef, useState } from 'react';
import type { Saving } from '../common';

/** The attempt that is open now, as the service knows it; null when the student has the activity no longer. */
export type OpenAttempt = { id: number; state: string | null } | null;

const BOTH_EVENTS_MS = 50; // a tab that is chosen comes into sight and gets the focus

/**
 * An exercise may be open in several tabs and on several computers. Who comes back to this one goes on from what was
 * saved since: then `visit` is another one. A state that was never saved here was saved elsewhere, and an attempt that
 * did not end here ended there.
 */
export function useSavedElsewhere(attempt: OpenAttempt | undefined, askAgain: () => void) {
  const [visit, setVisit] = useState(0);
  /** Games save no state, and stay "unsaved". */
  const phase = useRef<'unsaved' | 'saved' | 'outdated' | 'ended'>('unsaved');
  const known = useRef({ id: attempt?.id, states: new Set<string>() });

  const hasAnswer = attempt !== undefined;
  const id = attempt?.id;
  const state = attempt?.state ?? '';
  useEffect(() => {
    if (!hasAnswer) return;
    const { states } = known.current;
    const isKnown = known.current.id === id && states.has(state);
    known.current = { id, states: states.add(state) };
    if (isKnown || phase.current !== 'saved') return;
    phase.current = 'outdated';
    setVisit((before) => before + 1);
  }, [hasAnswer, id, state]);

  // Cleanups of the old visit run before effects of the new one.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each visit begins with the newest answers
  useEffect(() => {
    if (phase.current === 'outdated') phase.current = 'saved';
  }, [visit]);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    function onReturn() {
      clearTimeout(timer);
      if (phase.current === 'saved' && !document.hidden) timer = setTimeout(askAgain, BOTH_EVENTS_MS);
    }
    document.addEventListener('visibilitychange', onReturn);
    window.addEventListener('focus', onReturn);
    return () => {
      clearTimeout(timer);
      document.removeEventListener('visibilitychange', onReturn);
      window.removeEventListener('focus', onReturn);
    };
  }, [askAgain]);

  const saving = useMemo(
    (): Saving => ({
      onSaved(newest) {
        if (phase.current === 'unsaved') phase.current = 'saved';
        known.current.states.add(newest);
      },
      onEnded() {
        phase.current = 'ended';
      },
      isOutdated: () => phase.current === 'outdated',
    }),
    [],
  );
  return { visit, saving };
}

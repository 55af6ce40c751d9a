import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { Saving } from '../common';

/** The attempt that is open now, as the service knows it; null when the student has the activity no longer. */
export type OpenAttempt = { id: number; state: string | null } | null;

/**
 * Each visit begins with the newest state: the one that another tab has told, or else the service's. It waits while that
 * has yet to hear that the attempt is over.
 */
type Visit = { number: number; told?: Told; isWaiting?: boolean };
type Told = { id?: number; state: string };

/** Tabs tell each other what they save and end: on a slow line, their child comes sooner than the service's answer. */
const otherTabs = new BroadcastChannel('quorvel.exercises');
type Message = { attemptId?: number; state?: string }; // an attempt that has ended has no state

const BOTH_EVENTS_MS = 50; // a tab that is chosen comes into sight and gets the focus
const ASK_AGAIN_MS = 2000;

/**
 * An activity may be open in several tabs and on several computers. Who comes back to this one goes on from what was
 * saved since: then `visit` is another one. A state that was never saved here was saved elsewhere, and an attempt that
 * did not end here ended there. Games save no state: they begin anew once their attempt has ended.
 */
export function useSavedElsewhere(attempt: OpenAttempt | undefined, askAgain: () => void) {
  const newestVisit = useRef<Visit>({ number: 0 });
  const [visit, setVisit] = useState(newestVisit.current);
  const phase = useRef<'unopened' | 'open' | 'outdated' | 'ended'>('unopened');
  const known = useRef({ id: attempt?.id, states: new Set<string>() });
  /** What this tab has saved last, and what another has since. */
  const newest = useRef<{ here?: string; told?: string }>({});
  /** The attempt that another tab has ended, however long the service needs to hear of it. */
  const endedElsewhere = useRef<number | undefined>(0);

  const beginVisit = useCallback((state: string, more: Omit<Visit, 'number'> = {}) => {
    phase.current = 'outdated';
    newest.current = { here: state };
    newestVisit.current = { number: newestVisit.current.number + 1, ...more };
    setVisit(newestVisit.current);
  }, []);

  const hasAnswer = attempt !== undefined;
  const id = attempt?.id;
  const state = attempt?.state ?? '';
  useEffect(() => {
    if (!hasAnswer) return;
    const { states } = known.current;
    const isKnown = known.current.id === id && states.has(state);
    known.current = { id, states: states.add(state) };
    if (phase.current === 'unopened') phase.current = 'open';
    else if (!isKnown && phase.current === 'open' && endedElsewhere.current !== id) beginVisit(state);
  }, [hasAnswer, id, state, beginVisit]);

  // Cleanups of the old visit run before effects of the new one.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each visit begins with the newest answers
  useEffect(() => {
    if (phase.current === 'outdated') phase.current = 'open';
  }, [visit]);

  const { isWaiting } = visit;
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setInterval(askAgain, ASK_AGAIN_MS);
    return () => clearInterval(timer);
  }, [isWaiting, askAgain]);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    function goOn() {
      const { here, told } = newest.current;
      const { id } = known.current;
      if (phase.current === 'open' && endedElsewhere.current === id) beginVisit('', { isWaiting: true });
      else if (phase.current === 'open' && told !== undefined && told !== here)
        beginVisit(told, { told: { id, state: told } });
      askAgain();
    }
    function onReturn() {
      clearTimeout(timer);
      if (phase.current === 'open' && !document.hidden) timer = setTimeout(goOn, BOTH_EVENTS_MS);
    }
    function onMessage({ data: { attemptId, state: told } }: MessageEvent<Message>) {
      if (attemptId !== known.current.id) return;
      newest.current.told = told;
      if (told === undefined) {
        endedElsewhere.current = attemptId; // its child sees the results there first
        return;
      }
      known.current.states.add(told);
      if (document.hasFocus()) onReturn(); // the child was quicker
    }
    otherTabs.addEventListener('message', onMessage);
    document.addEventListener('visibilitychange', onReturn);
    window.addEventListener('focus', onReturn);
    return () => {
      clearTimeout(timer);
      otherTabs.removeEventListener('message', onMessage);
      document.removeEventListener('visibilitychange', onReturn);
      window.removeEventListener('focus', onReturn);
    };
  }, [askAgain, beginVisit]);

  const saving = useMemo((): Saving => {
    const tell = (saved?: string) =>
      otherTabs.postMessage({ attemptId: known.current.id, state: saved } satisfies Message);
    return {
      onSaved(saved) {
        known.current.states.add(saved);
        const { here = saved } = newest.current;
        if (saved !== here && phase.current !== 'ended') tell(saved);
        newest.current = { here: saved };
      },
      onFound: (state) => void known.current.states.add(state),
      onEnded() {
        if (visit !== newestVisit.current) return; // a game's last frame comes after its visit
        phase.current = 'ended';
        tell();
      },
      hasEndedElsewhere: () => endedElsewhere.current === known.current.id,
      isOutdated: () => phase.current === 'outdated',
    };
  }, [visit]);
  return { visit, saving };
}

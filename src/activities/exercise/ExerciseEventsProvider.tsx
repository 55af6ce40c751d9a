import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  type ExerciseEvents,
  ExerciseEventsContext,
  useExerciseStore,
  writeState,
} from '../../exercises/model';
import type { Playing } from '../common';
import { type HeldBack, toStatements } from './exerciseStatements';
import { useAnswersElsewhere } from './useAnswersElsewhere';

type Props = {
  playing: Playing;
  onExit: () => void;
  /** Question results wait for the end, and go together. */
  holdsBack: boolean;
  children: ReactNode;
};

/** Lets an exercise tell its page what happens, beginning with its start. */
export function ExerciseEventsProvider({ playing, onExit, holdsBack, children }: Props) {
  const [heldBack] = useState<HeldBack>({ questions: [], state: '' });
  const events = useKeptAnswers(toStatements(playing, onExit, holdsBack ? heldBack : undefined), playing);
  // Before the effects of its questions: an exercise that opens with all its marks is completed at once.
  // biome-ignore lint/correctness/useExhaustiveDependencies: one visit has one start
  useLayoutEffect(() => {
    events.onActivityStarted();
    events.onQuestionStarted(playing.state.questionIndex, playing.state.persistedState ?? '');
  }, []);
  return <ExerciseEventsContext.Provider value={events}>{children}</ExerciseEventsContext.Provider>;
}

/**
 * Answers are told with the next question or with their mark. Whoever leaves before that keeps them too: by the exit,
 * by the browser's own buttons or by closing the window.
 */
function useKeptAnswers(events: ExerciseEvents, playing: Playing): ExerciseEvents {
  const { saving } = playing;
  const { getState } = useExerciseStore();
  const { lookElsewhere, onEnded } = useAnswersElsewhere(playing);
  const told = useRef({ state: getState(), questionIndex: 0 });

  const remembering =
    (tell: ExerciseEvents['onQuestionStarted']) => (questionIndex: number, savedState: string) => {
      told.current = { state: getState(), questionIndex };
      saving?.onSaved(savedState);
      tell(questionIndex, savedState);
    };
  const onQuestionStarted = remembering(events.onQuestionStarted);
  function tellTheRest() {
    if (getState() !== told.current.state && !saving?.isOutdated())
      onQuestionStarted(told.current.questionIndex, writeState(getState()));
  }

  const newest = useRef(tellTheRest);
  newest.current = tellTheRest;
  useEffect(() => {
    const onVisibilityChange = () => document.hidden && newest.current();
    const onBlur = () => newest.current(); // another window may lie beside this one
    document.addEventListener('visibilitychange', onVisibilityChange);
    window.addEventListener('blur', onBlur);
    return () => {
      document.removeEventListener('visibilitychange', onVisibilityChange);
      window.removeEventListener('blur', onBlur);
      newest.current();
    };
  }, []);

  const answering =
    (tell: ExerciseEvents['onQuestionPassed']) => (questionIndex: number, savedState: string) => {
      remembering(tell)(questionIndex, savedState);
      lookElsewhere();
    };
  return {
    ...events,
    lookElsewhere,
    onQuestionStarted,
    onQuestionPassed: answering(events.onQuestionPassed),
    onQuestionFailed: answering(events.onQuestionFailed),
    onActivityCompleted() {
      saving?.onEnded();
      events.onActivityCompleted();
      onEnded();
    },
    onExit() {
      tellTheRest();
      events.onExit();
    },
  };
}

import { useRef } from 'react';
import { useRequest } from '../../app/graphql';
import { findMark, readState, useExerciseStore } from '../../exercises/model';
import type { Playing } from '../common';
import { attemptsQuery } from './attemptsQuery';

/**
 * An exercise may be open on a phone and on a tablet that both stay awake. `lookElsewhere` adds what the other one has
 * saved since; once the attempt has ended, the results show what counts. Without a network all stays as it is.
 */
export function useAnswersElsewhere({ userId, studentActivityId, state, dispatch, saving }: Playing) {
  const { getState, dispatch: change } = useExerciseStore();
  const ask = useRequest(attemptsQuery);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hasEndedHere = useRef(false);
  const { studentMissionId, currentAttemptId } = state;

  async function look() {
    const { currentStudent } = await ask({ userId, studentMissionId });
    const activities = currentStudent?.findStudentMission.activities ?? [];
    const activity = activities.find(({ id }) => id === studentActivityId);
    if (!activity) return;
    const { currentAttempt, attemptAggregates } = activity;
    if (currentAttempt.id !== currentAttemptId) {
      // The best of several scores may be another attempt's.
      const percentCorrect = attemptAggregates?.attempts === 1 ? attemptAggregates.bestScore : undefined;
      if (!hasEndedHere.current) dispatch({ type: 'AttemptEndedElsewhere' });
      dispatch({ type: 'AttemptCounted', percentCorrect });
    } else if (!hasEndedHere.current) addAnswers(currentAttempt.state ?? '');
  }

  function addAnswers(saved: string) {
    const elsewhere = saved && readState(saved);
    if (!elsewhere) return;
    const before = getState();
    const { markStates } = change({ type: 'AddAnswers', elsewhere });
    for (const { questionIndex, mark } of markStates) {
      if (!mark || findMark(before, questionIndex)) continue;
      const type = mark.questionCorrect ? 'QuestionPassedAt' : 'QuestionFailedAt';
      dispatch({ type, question: questionIndex + 1 });
    }
    saving?.onFound(saved);
  }

  function lookElsewhere() {
    clearTimeout(timer.current); // one look is enough for all that is marked together
    if (saving) timer.current = setTimeout(() => look().catch(() => {}));
  }
  return {
    lookElsewhere,
    onEnded() {
      hasEndedHere.current = true;
      lookElsewhere();
    },
  };
}

/** What an exercise tells its page: each event is first an action of the activity, then a learning event. */

import type { ExerciseEvents } from '../../exercises/model';
import { eventsOfAll, type Playing } from '../common';

/** Results that wait for the end of an assessment, in the order in which they came. */
export type HeldBack = { questions: { questionIndex: number; passed: boolean }[]; state: string };

export function toStatements(playing: Playing, onExit: () => void, heldBack?: HeldBack): ExerciseEvents {
  const { dispatch, state } = playing;
  const { ids, send, events } = eventsOfAll(playing, onExit);

  /** The activity counts questions from 1. */
  const onAnswered = (passed: boolean) => (questionIndex: number, savedState: string) => {
    dispatch({ type: passed ? 'QuestionPassedAt' : 'QuestionFailedAt', question: questionIndex + 1 });
    if (heldBack) {
      heldBack.questions.push({ questionIndex, passed });
      heldBack.state = savedState;
      return;
    }
    const kind = passed ? 'QuestionPassed' : 'QuestionFailed';
    send({ kind, ...ids, questionIndex, state: savedState, answers: '' }); // the answers are in the state
  };

  return {
    ...events,
    onQuestionStarted: (questionIndex, savedState) =>
      send({ kind: 'QuestionStarted', ...ids, questionIndex, state: savedState }),
    onQuestionPassed: onAnswered(true),
    onQuestionFailed: onAnswered(false),
    onActivityCompleted() {
      dispatch({ type: 'ActivityCompleted' });
      const { questions, state: savedState } = heldBack ?? { questions: [], state: '' };
      if (state.assessment) send({ kind: 'AssessmentCompleted', ...ids, questions, state: savedState });
      else send({ kind: 'TaskCompleted', ...ids });
    },
  };
}

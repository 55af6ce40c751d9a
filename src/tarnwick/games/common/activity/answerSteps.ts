import * as events from './hostEvents';
import { settle } from './stepMachine';

type Played = Parameters<typeof settle>[0] & { questions: { hasMadeTooManyWrongAttempts(): boolean } };

/** The steps that follow a right choice, at once or at last. */
export const rightChoice = <EachPlay extends Played>(react: (play: EachPlay) => void) => {
  const settled = (event: string) => (play: EachPlay) => {
    react(play);
    settle(play, event);
  };
  return {
    correctAnswerOnFirstAttempt: settled(events.QUESTION_PASSED),
    correctAnswerOnRepeatAttempt: settled(events.QUESTION_PASSED_ON_REPEAT_ATTEMPT),
  };
};

/** The host hears of every wrong answer; one too many ends the question, and the answer is true. */
export function failQuestion(play: Played) {
  const isLast = play.questions.hasMadeTooManyWrongAttempts();
  if (isLast) settle(play, events.QUESTION_FAILED);
  else play.tell(events.QUESTION_FAILED);
  return isLast;
}

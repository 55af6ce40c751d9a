import type { AnyQuestions } from './activitySystem';

type Mark = 'correctAnswerOnFirstAttempt' | 'correctAnswerOnRepeatAttempt' | 'wrongAnswer';
type Play = {
  game: { setGlobalState(step: Mark): void };
  questions: Pick<
    AnyQuestions,
    'getCurrentWordStr' | 'setCurrentEnteredAnswer' | 'addWrongAnswer' | 'isFirstAttemptForThisQuestion'
  >;
  hotStreakCounter: Components['hotStreakCounter'];
};

/** Marks the word that was chosen and goes on to the step for it; only a right first choice chimes. */
export function markChoice(
  { game, questions, hotStreakCounter }: Play,
  word: string,
  isRight = word === questions.getCurrentWordStr(),
) {
  questions.setCurrentEnteredAnswer(word);
  if (!isRight) {
    questions.addWrongAnswer(word);
    game.setGlobalState('wrongAnswer');
    return 'wrong';
  }
  const isFirst = questions.isFirstAttemptForThisQuestion();
  if (isFirst) hotStreakCounter.soundFirst();
  game.setGlobalState(isFirst ? 'correctAnswerOnFirstAttempt' : 'correctAnswerOnRepeatAttempt');
  return 'right';
}

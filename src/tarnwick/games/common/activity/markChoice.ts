import type { AnyGame, AnyQuestions } from './activitySystem';

type Play = {
  game: Pick<AnyGame, 'setGlobalState'>;
  questions: Pick<
    AnyQuestions,
    'getCurrentWordStr' | 'setCurrentEnteredAnswer' | 'addWrongAnswer' | 'isFirstAttemptForThisQuestion'
  >;
  hotStreakCounter: Components['hotStreakCounter'];
};

/** Marks the word that was chosen and goes on to the step for it; only a right first choice chimes. */
export function markChoice({ game, questions, hotStreakCounter }: Play, word: string) {
  questions.setCurrentEnteredAnswer(word);
  if (word !== questions.getCurrentWordStr()) {
    questions.addWrongAnswer(word);
    game.setGlobalState('wrongAnswer');
    return 'wrong';
  }
  const isFirst = questions.isFirstAttemptForThisQuestion();
  if (isFirst) hotStreakCounter.soundFirst();
  game.setGlobalState(isFirst ? 'correctAnswerOnFirstAttempt' : 'correctAnswerOnRepeatAttempt');
  return 'right';
}

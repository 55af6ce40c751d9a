import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { fadeCan, refillCan } from './cans';
import { SILENT_E_CAN } from './silentE';
import { currentSquare, fillSquare, isSilentEThere, silentESquare } from './squares';
import { paint, RIGHT, RIGHT_AT_LAST, WRONG } from './tins';
import { isSamePhoneme } from './words';

/** At least so many seconds; what is said about a wrong answer may last longer. */
const FEEDBACKS = {
  rightAtOnce: { seconds: 1.5, isSpoken: false, can: RIGHT, square: RIGHT, after: RIGHT },
  rightAtLast: { seconds: 1.5, isSpoken: false, can: RIGHT, square: RIGHT, after: RIGHT_AT_LAST },
  wrong: { seconds: 2, isSpoken: true, can: WRONG, square: WRONG, after: null },
  shown: { seconds: 2, isSpoken: true, can: undefined, square: null, after: WRONG },
} as const;

/** Marks what has been poured; after the second slip the right can follows by itself. */
export const feedback = (context: Context) => {
  const { destroy, hasEntity } = context.engine.entityApi;

  return defineSystem({
    id: 'mc_phoneme_feedback',
    singleton: [
      { name: 'game', component: 'mcGameState' },
      { name: 'questions', component: 'mcQuestionData' },
      { name: 'hotStreakCounter', component: 'hotStreakCounter' },
    ],
    entities: [{ name: 'cans', components: ['mcLetterCan'] }],
    state: { seconds: 0, wasHeard: false },
    system({ game, questions, hotStreakCounter, cans, state: memory }, dt) {
      const { state } = game;
      if (state.feedbackState !== 'showFeedback' && state.feedbackState !== 'waitForFeedbackComplete') return;
      const { seconds, isSpoken, can, square, after } = FEEDBACKS[state.answer];
      /** Those that were filled just now: an e that was there before is not judged again. */
      const filled = [currentSquare(questions)];
      if (hasEntity(SILENT_E_CAN) && !isSilentEThere(questions)) filled.push(silentESquare(questions));

      function show() {
        const tins = hasEntity(SILENT_E_CAN) ? [state.pouredCan, SILENT_E_CAN] : [state.pouredCan];
        for (const tin of tins) fadeCan(context, tin, can);
        if (square) for (const each of filled) paint(context, each, square);
        if (state.answer === 'wrong') hotStreakCounter.reset();
        else if (state.answer !== 'shown') hotStreakCounter.increment();
        Object.assign(memory, { seconds: 0, wasHeard: !isSpoken });
        state.feedbackState = 'waitForFeedbackComplete';
      }

      function end() {
        for (const each of filled) {
          if (after) paint(context, each, after);
          else fillSquare(context, each, '');
        }
        refillCan(context, state.pouredCan);
        if (hasEntity(SILENT_E_CAN)) destroy(SILENT_E_CAN);
        state.feedbackState = SLEEP;
        if (state.answer !== 'wrong') game.setGlobalState('cleanupPhonemeSection');
        else if (!questions.hasMadeTooManyWrongAttempts()) game.setGlobalState('reenable');
        else pourRightOne();
      }
      function pourRightOne() {
        const { name, audio } = questions.getCurrentPhoneme();
        const right = cans.find(
          ({ mcLetterCan: { state: it } }) => isSamePhoneme(it.phoneme, name) && it.clip === audio.source,
        );
        state.pouredCan = right?.id ?? '';
        state.answer = 'shown';
        state.feedbackState = 'startTimer';
      }

      if (state.feedbackState === 'showFeedback') return show();
      memory.seconds += dt;
      memory.wasHeard ||= state.vocalState === 'playlistComplete';
      if (memory.wasHeard && memory.seconds >= seconds) end();
    },
  });
};

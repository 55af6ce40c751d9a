import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP, type StepOf } from '../common/activity';
import { TOP_CART } from './platform';
import { showFace } from './sign';
import { BOTTOM_CARTS, nextPlace, sendAboard } from './train';

const EXPECTED_WAY = 0.4; // seconds

/** Sign and engineer answer; a question ends when all has been said and its picture is on the train. */
export const feedback = (context: Context) =>
  defineSystem({
    id: 'st_feedback',
    singleton: [
      { name: 'game', component: 'stGameState' },
      { name: 'questions', component: 'stQuestionData' },
    ],
    entities: [
      { name: 'signs', components: ['stSign'] },
      { name: 'engineers', components: ['stEngineer', 'character'] },
      { name: 'platform', components: [...TOP_CART] },
      BOTTOM_CARTS,
    ],
    state: { next: SLEEP as StepOf<'st'>, wasHeard: false },
    system({ game, questions, signs, engineers, platform, train, state: memory }) {
      const { state } = game;
      const waitThen = (next: typeof memory.next) => {
        Object.assign(memory, { next, wasHeard: false });
        state.feedbackState = 'waitForFeedbackComplete';
      };
      switch (state.feedbackState) {
        case 'showCorrectAnswerFeedback':
          showFace(context, signs, 'isGlad');
          for (const { character } of engineers) character.playWonPoint();
          return waitThen('exit');
        case 'showWrongAnswerFeedback':
          showFace(context, signs, 'isSad');
          for (const { character } of engineers) character.playLostPoint();
          if (questions.hasMadeTooManyWrongAttempts()) return waitThen('showExpectedAnswer');
          state.feedbackState = SLEEP; // the next try may come while the first is still talked about
          return;
        case 'showExpectedAnswerFeedback': {
          const right = platform.find(({ stCart }) => stCart.state.load?.word.isCorrect);
          const place = nextPlace(train);
          if (right && place) sendAboard(right, place, EXPECTED_WAY);
          return waitThen('exit');
        }
        case 'waitForFeedbackComplete': {
          memory.wasHeard ||= state.vocalState === 'playlistComplete';
          const isUnderway = platform.some(({ stTopCart }) => stTopCart.state.goesTo);
          if (!memory.wasHeard || isUnderway) return;
          state.feedbackState = SLEEP;
          game.setGlobalState(memory.next);
        }
      }
    },
  });

import { CORRECT_AR, WRONG_01 } from '../../common/commonGameAssets';
import { createRotation } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { degreesToRadians } from '../../core/helpers/unitConversions';
import { SLEEP } from '../common/activity';
import { atFirstAct, inTurn } from '../common/inTurn';
import { CARD, createCards } from './cards';

const VOLUME = 0.5;
/** Seconds. */
const LAST_LOOK = 0.6;
const ROCK = { degrees: 11, duration: 0.1, cycles: 6 };

/** A right card turns and stays; a wrong one only rocks. */
export const feedback = (context: Context) => {
  const { addComponent, getComponent } = context.engine.entityApi;
  const { turn, backOf } = createCards(context);

  function rock(card: string) {
    const back = backOf(card);
    addComponent(back, createRotation({ pivotX: CARD.width / 2, pivotY: CARD.height / 2 }));
    const tween = getComponent(back, 'tween');
    tween.clearAll();
    tween.add({
      target: getComponent(back, 'rotation'),
      duration: ROCK.duration,
      values: { rotation: degreesToRadians(ROCK.degrees) },
      props: { repeatCount: ROCK.cycles, reflect: true },
    });
  }

  return defineSystem({
    id: 'wbc_feedback',
    singleton: [
      { name: 'game', component: 'wbcGameState' },
      { name: 'questions', component: 'wbcQuestionData' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [{ name: 'row', components: ['wbcSmallCard'] }],
    state: atFirstAct(),
    system({ game, questions, soundEffect, row, state: progress }, dt) {
      const { state } = game;
      const takeMarked = (mark: 'right' | 'wrong') => {
        const marked = row.filter(({ wbcSmallCard }) => wbcSmallCard.state.mark === mark);
        for (const { wbcSmallCard } of marked) wbcSmallCard.state.mark = 'none';
        return marked;
      };

      if (state.feedbackState === 'showCorrectAnswerFeedback') {
        const show = () => {
          for (const { id } of takeMarked('right')) turn(id, true);
          const isFaultless = !questions.isThereAnotherLetter() && questions.isFirstAttemptForThisQuestion();
          if (isFaultless) soundEffect.add({ assetKey: CORRECT_AR[0], volume: VOLUME });
        };
        if (!inTurn(progress, dt, [show, (seconds) => seconds >= LAST_LOOK])) return;
        state.feedbackState = SLEEP;
        state.cardState = 'hideHeroCard';
      } else if (state.feedbackState === 'showWrongAnswerFeedback') {
        state.feedbackState = SLEEP;
        for (const { id } of takeMarked('wrong')) rock(id);
        soundEffect.add({ assetKey: WRONG_01, volume: VOLUME });
      }
    },
  });
};

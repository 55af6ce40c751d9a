import { dropCard, startMove, wordOf } from '../../characters/vaveriza';
import { burst, playOneOf } from '../../common/effects';
import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { PROGRESS_BAR } from '../../hud';
import { UPDATE_PROGRESS_BAR } from '../../ui';
import { SFX_FLASHES, SFX_SMASHES } from './assets';
import { CARD_BITS, CARD_FLASH, CARD_STARS, DUST_RING } from './bursts';
import { FLYING_LAYER } from './vaverizas';

const RIGHT = { kinds: [DUST_RING, CARD_STARS, CARD_FLASH], sounds: SFX_FLASHES, volume: 0.5 };
const WRONG = { kinds: [DUST_RING, CARD_BITS], sounds: SFX_SMASHES, volume: 0.75 };

/** Whoever strikes in a hurry slips: it is enough to let go over a card. */
const isStruck = ({ click, mousePress, hitTest }: EntityView<'click' | 'mousePress' | 'hitTest'>) =>
  click.state.clicked || (mousePress.state.released && hitTest.state.topMost);

/** A whacked card bursts: into stars when it was right, else into scraps, and that costs a life. */
export const whacking = (context: Context) => {
  const { entityApi } = context.engine;
  return defineSystem({
    id: 'wam_vaveriza_interaction',
    singleton: [
      { name: 'game', component: 'wamGameState' },
      { name: 'questions', component: 'wamQuestionData' },
      { name: 'hotStreakCounter', component: 'hotStreakCounter' },
      { name: 'soundEffect', component: 'soundEffect' },
      { name: 'uiState', component: 'uiState' },
    ],
    entities: [
      {
        name: 'vaverizas',
        components: ['wamVaveriza', 'character', 'loiter', 'click', 'mousePress', 'hitTest'],
      },
    ],
    system({ game, questions, hotStreakCounter, soundEffect, uiState, vaverizas }) {
      const whacked = vaverizas.find((each) => !each.wamVaveriza.state.isLocked && isStruck(each));
      if (!whacked) return;
      const { state } = whacked.wamVaveriza;
      state.isLocked = true;
      state.phase = state.isCorrect ? 'right' : 'wrong';
      whacked.hitTest.state.enabled = false;
      questions.setCurrentEnteredAnswer(state.phoneme.trim());

      const { kinds, sounds, volume } = state.isCorrect ? RIGHT : WRONG;
      const { x, y, scaleY } = entityApi.getComponent(wordOf(whacked.id), 'display').state;
      burst(context, { x, y, scale: 2 * scaleY, width: 0, height: 0, layer: FLYING_LAYER, kinds });
      playOneOf(soundEffect, sounds, { volume });
      dropCard(context, whacked.id);
      startMove([whacked], state.isCorrect ? 'correct' : 'wrong');

      if (state.isCorrect) {
        questions.clearCorrectAnswerIsActive();
        questions.incrementNumCorrect();
        hotStreakCounter.increment();
        uiState.notify(PROGRESS_BAR, UPDATE_PROGRESS_BAR, questions.getPercentDone());
        if (!questions.enoughAreCorrect()) return;
        game.state.vocalState = 'hearCorrectAnswerFeedback';
        game.setGlobalState('levelComplete');
      } else {
        questions.addWrongAnswer(state.phoneme);
        questions.loseLife();
        hotStreakCounter.reset();
        if (!questions.isOutOfLives()) game.state.vocalState = 'hearWrongPrompt';
      }
    },
  });
};

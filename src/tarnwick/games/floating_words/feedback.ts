import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { PLAYBACK_ONCE } from '../../core/render/animationConstants';
import { SLEEP } from '../common/activity';
import { WRONG_01 } from '../common/commonGameAssets';
import { createKillOnTweenComplete, playOneOf } from '../common/effects';
import { POPS_AR } from './assets';
import { FILM, passengerOf, WORD } from './bubbles';

/** The picture of the burst is larger than the bubble: so far its corner lies from that of the bubble's. */
const BURST = { x: -121.5, y: -80.5 };
const BURST_LAYER = 250; // over all words
/** The passenger swims off. Seconds; stage units for a sixtieth of a second. */
const LEAVE = { delay: 0.3, duration: 0.4, yVeloc: -1.5 };

/** The right bubble bursts, a wrong one shudders; nobody has to wait for it. */
export const feedback = ({ engine: { entityApi } }: Context) => {
  const { getComponent } = entityApi;

  /** Plays a move of the bubble's film once. */
  function play(id: string, move: 'correct' | 'wrong') {
    const frames = passengerOf(getComponent(id, 'fwBubble'))[move];
    const animation = getComponent(`${id}_${FILM}`, 'animation');
    getComponent(`${id}_${FILM}`, 'texture').updateTexture(frames[0] ?? '');
    animation.play({ frames, playback: PLAYBACK_ONCE });
    return animation;
  }
  function shudder(id: string) {
    play(id, 'wrong').addToQueue({ frames: passengerOf(getComponent(id, 'fwBubble')).idle });
  }
  function burst(id: string) {
    play(id, 'correct');
    const { state: film } = getComponent(`${id}_${FILM}`, 'position');
    Object.assign(film, { x: film.x + BURST.x, y: film.y + BURST.y });
    getComponent(id, 'layer').state.layer = BURST_LAYER;
    getComponent(id, 'movement').state.yVeloc = LEAVE.yVeloc;
    const { delay, duration } = LEAVE;
    const target = getComponent(id, 'alpha');
    getComponent(id, 'tween').add({ target, duration, values: { alpha: 0 }, props: { delay } });
    entityApi.destroy(`${id}_${WORD}`);
    entityApi.removeComponent(id, ['fwBubble', 'wordChoice', 'keyChoice', 'customCursor']);
    entityApi.addComponent(id, createKillOnTweenComplete());
  }

  return defineSystem({
    id: 'fw_feedback',
    singleton: [
      { name: 'game', component: 'fwGameState' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [{ name: 'bubbles', components: ['fwBubble', 'wordChoice'] }],
    system({ game, soundEffect, bubbles }) {
      const { state } = game;
      const isRight = state.feedbackState === 'showCorrectAnswerFeedback';
      if (!isRight && state.feedbackState !== 'showWrongAnswerFeedback') return;
      state.feedbackState = SLEEP;
      for (const { id, wordChoice } of bubbles) {
        const { mark } = wordChoice.state;
        wordChoice.state.mark = 'none';
        if (mark === 'right') burst(id);
        if (mark === 'wrong') shudder(id);
      }
      if (isRight) playOneOf(soundEffect, POPS_AR);
      else soundEffect.add({ assetKey: WRONG_01 });
      game.setGlobalState(isRight ? 'incrementQuestionIndex' : 'enable');
    },
  });
};

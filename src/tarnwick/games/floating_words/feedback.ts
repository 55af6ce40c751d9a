import { WRONG_01 } from '../../common/commonGameAssets';
import { createKillOnTweenComplete, playOneOf } from '../../common/effects';
import { playFrames } from '../../common/parts';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { POPS_AR } from './assets';
import { FILM, passengerOf, WORD } from './bubbles';

/** The picture of the burst is larger than the bubble: so far its corner lies from that of the bubble's. */
const BURST = { x: -121.5, y: -80.5 };
const BURST_LAYER = 250; // over all words
/** The passenger swims off. Seconds; stage units for a sixtieth of a second. */
const LEAVE = { delay: 0.3, duration: 0.4, yVeloc: -1.5 };

/** The right bubble bursts, a wrong one shudders; nobody has to wait for it. */
export const feedback = (context: Context) => {
  const { entityApi } = context.engine;
  const { getComponent } = entityApi;

  function shudder(id: string) {
    const { wrong, idle } = passengerOf(getComponent(id, 'fwBubble'));
    playFrames(context, `${id}_${FILM}`, wrong).addToQueue({ frames: idle });
  }
  function burst(id: string) {
    playFrames(context, `${id}_${FILM}`, passengerOf(getComponent(id, 'fwBubble')).correct);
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

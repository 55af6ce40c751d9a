import { WRONG_01 } from '../../common/commonGameAssets';
import { createKillOnStageExit } from '../../common/effects';
import { playFrames } from '../../common/parts';
import { PLAYBACK_ONCE } from '../../core/components/animationConstants';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { RIP, TEAMS, type Team } from './assets';
import { BODY, WORD } from './characters';

type Moves = (typeof TEAMS)[Team]['jumpers'][number];

const FALL = 5; // stage units for a sixtieth of a second
const HEAD_SHAKES = 3;

/** The page of the right one rips, and down it goes, for joy; a wrong one shakes its head. Nobody has to wait for it. */
export const feedback = (context: Context) => {
  const { entityApi } = context.engine;
  const { getComponent } = entityApi;

  function shakeHead(id: string, { wrong, idle }: Moves) {
    const animation = playFrames(context, `${id}_${BODY}`, wrong);
    for (let shakes = 1; shakes < HEAD_SHAKES; shakes += 1)
      animation.addToQueue({ frames: wrong, playback: PLAYBACK_ONCE });
    animation.addToQueue({ frames: idle });
  }
  function fall(id: string) {
    getComponent(id, 'movement').state.yVeloc = FALL;
    entityApi.destroy(`${id}_${WORD}`);
    entityApi.removeComponent(id, ['fwaCharacter', 'wordChoice', 'keyChoice', 'customCursor']);
    entityApi.addComponent(id, createKillOnStageExit());
  }

  return defineSystem({
    id: 'fwa_feedback',
    singleton: [
      { name: 'game', component: 'fwaGameState' },
      { name: 'questions', component: 'fwaQuestionData' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [{ name: 'characters', components: ['fwaCharacter', 'wordChoice'] }],
    system({ game, questions, soundEffect, characters }) {
      const { state } = game;
      const isRight = state.feedbackState === 'showCorrectAnswerFeedback';
      if (!isRight && state.feedbackState !== 'showWrongAnswerFeedback') return;
      state.feedbackState = SLEEP;
      const { jumpers } = TEAMS[questions.state.team];
      for (const { id, fwaCharacter, wordChoice } of characters) {
        const { mark } = wordChoice.state;
        wordChoice.state.mark = 'none';
        const moves = jumpers[fwaCharacter.state.number % jumpers.length] ?? jumpers[0];
        if (mark === 'wrong') shakeHead(id, moves);
        if (mark !== 'right') continue;
        playFrames(context, `${id}_${BODY}`, moves.correct);
        fall(id);
      }
      soundEffect.add({ assetKey: isRight ? RIP : WRONG_01 });
      if (isRight) state.vocalState = 'hearWord';
      game.setGlobalState(isRight ? 'incrementWordIndex' : 'enable');
    },
  });
};

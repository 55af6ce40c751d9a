import { characterPoses as poses } from '../../characters/common';
import { quadEasing } from '../../common/easing';
import { createKillOnTweenComplete } from '../../common/effects';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { entityQueries } from '../../ui';
import { SLEEP } from '../common/activity';
import { atFirstAct, inTurn } from '../common/inTurn';
import { PAN_SECONDS } from './background';
import { EAT_BAD_WORD, EAT_GREAT_WORD, EAT_OK_WORD, WORD_MONSTER_SFX } from './wordMonster';

/** On the plate, in the 1024 by 768 layout. */
const PLATE = { x: 310, y: 450 };
/** The monster has it in its mouth by then. */
const BITTEN = { delay: 1, duration: 0.2 };

function tasteOf(accuracy: number, { percentToMaster, percentToPass }: Components['studentData']['state']) {
  if (accuracy >= percentToMaster) return EAT_GREAT_WORD;
  return accuracy >= percentToPass ? EAT_OK_WORD : EAT_BAD_WORD;
}

/** The word is served on the terrace and eaten: the better it was cooked, the better it tastes. */
export const delivery = ({ engine }: Context) =>
  defineSystem({
    id: 'mc_word_delivery',
    singleton: [
      { name: 'game', component: 'mcGameState' },
      { name: 'questions', component: 'mcQuestionData' },
      { name: 'studentData', component: 'studentData' },
      { name: 'camera', component: 'camera' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [
      { name: 'tiles', components: ['mcMergedWord', 'tween', 'position', 'scale', 'alpha'] },
      { name: 'monsters', components: ['mcWordMonster', 'character', 'spine'] },
    ],
    state: atFirstAct(),
    system({ game, questions, studentData, camera, soundEffect, tiles, monsters, state: progress }, dt) {
      const { state } = game;
      const act = (pose: string) => {
        for (const { character } of monsters) character.setPendingPose(pose);
      };
      function leave() {
        act(poses.IDLE);
        Object.assign(progress, atFirstAct());
        state.mergedWordState = SLEEP;
        game.setGlobalState('cleanupWordSection');
      }
      function carry() {
        const values = { x: camera.translateX(PLATE.x), y: camera.translateY(PLATE.y) };
        const props = { ease: quadEasing.easeInOut };
        for (const { tween, position, scale } of tiles) {
          tween.clearAll();
          tween.add({ target: position, duration: PAN_SECONDS, values, props });
          tween.add({ target: scale, duration: PAN_SECONDS, values: { x: 1, y: 1 }, props });
        }
      }
      function eat() {
        const { duration, ...props } = BITTEN;
        for (const { id, tween, alpha } of tiles) {
          tween.add({ target: alpha, duration, values: { alpha: 0 }, props });
          engine.entityApi.addComponent(id, createKillOnTweenComplete());
        }
        act(tasteOf(questions.getAccuracyForThisWord(), studentData.state));
      }

      if (state.mergedWordState === 'skipDeliverWordToWordMonster') {
        engine.entityApi.destroyAllEntitiesInList(tiles);
        soundEffect.deleteAllSoundsWithTag(WORD_MONSTER_SFX);
        leave();
      } else if (state.mergedWordState === 'deliverWordToWordMonster') {
        const isOver = inTurn(progress, dt, [
          carry,
          () => entityQueries.areAllTweensComplete(tiles),
          eat,
          () => monsters.every(({ spine }) => spine.haveAllSpineBitsInTrackFinished()),
        ]);
        if (isOver) leave();
      }
    },
  });

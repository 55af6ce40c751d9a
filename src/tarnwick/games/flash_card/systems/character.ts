import { characterPoses, createCharacterFactory } from '../../../characters/common';
import { createZozirezi } from '../../../characters/zozirezi';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { SLEEP } from '../../common/activity';
import { CHARACTER } from '../constants';

const ZOZIREZI_ID = 'zozirezi';

const POSES: Record<string, string> = {
  look: characterPoses.LOOK,
  say: characterPoses.SAY,
  cover: characterPoses.COVER,
  write: characterPoses.WRITE,
  correctAnswer: characterPoses.WON_POINT,
  wrongAnswer: characterPoses.LOST_POINT,
  exit: characterPoses.IDLE,
};

/** Zozirezi acts out the step that the student is at. */
export const character = ({ engine }: Context) =>
  defineSystem({
    id: 'fc_character',
    singleton: [
      { name: 'game', component: 'fcGameState' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [{ name: 'characters', components: ['character'] }],
    system({ game, camera, characters }) {
      const step = game.state.characterState;
      if (step === SLEEP) return;
      game.state.characterState = SLEEP;
      if (step === 'init') {
        const place = { x: camera.translateX(CHARACTER.x), y: camera.translateY(CHARACTER.y) };
        createCharacterFactory({ engine }).createCharacter({ ...CHARACTER, ...place, id: ZOZIREZI_ID });
        engine.entityApi.addComponent(ZOZIREZI_ID, createZozirezi());
      }
      const pose = POSES[step];
      if (pose) for (const { character } of characters) character.setPendingPose(pose);
    },
  });

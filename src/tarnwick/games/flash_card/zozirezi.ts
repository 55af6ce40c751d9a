import { characterPoses, createCharacterFactory } from '../../characters/common';
import { createZozirezi } from '../../characters/zozirezi';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';

const ZOZIREZI = { id: 'zozirezi', scale: 0.5, layer: 20 };
const PLACE = { x: 500, y: 550 }; // in the 1024 by 768 layout

const POSES = {
  look: characterPoses.LOOK,
  say: characterPoses.SAY,
  cover: characterPoses.COVER,
  write: characterPoses.WRITE,
  exit: characterPoses.IDLE,
};

/** Zozirezi acts out the step that the student is at. The step labels, which come later, put it back to "sleep". */
export const zozirezi = ({ engine }: Context) =>
  defineSystem({
    id: 'fc_character',
    singleton: [
      { name: 'game', component: 'fcGameState' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [{ name: 'characters', components: ['character'] }],
    system({ game, camera, characters }) {
      const { stepLabelState: step, feedbackState } = game.state;
      if (step === SLEEP) return;
      if (step === 'init') {
        const place = { x: camera.translateX(PLACE.x), y: camera.translateY(PLACE.y) };
        createCharacterFactory({ engine }).createCharacter({ ...ZOZIREZI, ...place });
        engine.entityApi.addComponent(ZOZIREZI.id, createZozirezi());
        return;
      }
      const isRight = feedbackState === 'showCorrectAnswerFeedback';
      const reaction = isRight ? characterPoses.WON_POINT : characterPoses.LOST_POINT;
      for (const { character } of characters)
        character.setPendingPose(step === 'check' ? reaction : POSES[step]);
    },
  });

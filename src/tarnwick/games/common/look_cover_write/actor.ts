import { characterPoses, createCharacterFactory } from '../../../characters/common';
import { type ComponentType, defineSystem } from '../../../core/declare';
import { type CreateSystem, gameOf, type Prefix, SLEEP } from '../activity';
import type { LookCoverWriteState } from './steps';

const POSES = {
  look: characterPoses.LOOK,
  say: characterPoses.SAY,
  cover: characterPoses.COVER,
  write: characterPoses.WRITE,
  exit: characterPoses.IDLE,
};

/** `kind` is the tag of its package; the place is that in the 1024 by 768 layout. */
type Actor = { id: string; kind: ComponentType; x: number; y: number; scale?: number };
const LAYER = 20;

/** Somebody acts out the step that the student is at. The step labels, which come later, put it back to "sleep". */
export const createStepActor =
  (prefix: Prefix, { id, kind, x, y, scale }: Actor): CreateSystem =>
  ({ engine }) =>
    defineSystem({
      id: `${prefix}_character`,
      singleton: [{ name: 'camera', component: 'camera' }],
      entities: [{ name: 'actors', components: ['character', kind] }],
      system({ camera, actors }) {
        const { state } = gameOf(engine, prefix) as unknown as { state: LookCoverWriteState };
        const step = state.stepLabelState;
        if (step === SLEEP) return;
        if (step === 'init') {
          const place = { x: camera.translateX(x), y: camera.translateY(y) };
          createCharacterFactory({ engine }).createCharacter({ id, scale, layer: LAYER, ...place });
          engine.entityApi.addComponent(id, kind);
          return;
        }
        const isRight = state.feedbackState === 'showCorrectAnswerFeedback';
        const reaction = isRight ? characterPoses.WON_POINT : characterPoses.LOST_POINT;
        for (const { character } of actors)
          character.setPendingPose(step === 'check' ? reaction : POSES[step]);
      },
    });

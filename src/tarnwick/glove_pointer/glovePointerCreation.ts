import { quadEasing } from '../common/easing';
import { createRotation, createTexture, createTween } from '../core/componentFactories';
import type { Context } from '../core/context';
import { defineSystem, type EntityView } from '../core/declare';
import { degreesToRadians } from '../core/helpers/unitConversions';
import { GLOVE_POINTER } from './assets';
import * as glove from './glovePointerTypes';

type Glove = EntityView<'glovePointer' | 'position' | 'alpha'>;

/** Seconds. */
const START = 0.5;
const TAP = { duration: 0.6, repeatCount: 4, fadeAfter: 3.4 };
const SHAKE = { duration: 0.15, repeatCount: 6, fadeAfter: 1.9 };
const FADE = 0.8;

export const glovePointerCreation = ({ engine }: Context) => {
  function start({ id, glovePointer, position, alpha }: Glove) {
    engine.entityApi.addComponent(id, [
      createTexture(GLOVE_POINTER),
      createRotation({ rotation: 0, pivotX: 0, pivotY: 0 }),
      createTween(),
      'killOnTweenComplete',
    ]);
    const tween = engine.entityApi.getComponent(id, 'tween');
    const rotation = engine.entityApi.getComponent(id, 'rotation');
    const fade = (delay: number) =>
      tween.add({ target: alpha, duration: FADE, values: { alpha: 0 }, props: { delay } });

    function tapFrom(dx: number, dy: number) {
      const { x, y } = position.state;
      position.move({ x: x + dx, y: y + dy });
      const { duration, repeatCount, fadeAfter } = TAP;
      const props = { delay: START, repeatCount, ease: quadEasing.easeIn };
      tween.add({ target: position, duration, values: { x, y }, props });
      fade(fadeAfter);
    }

    switch (glovePointer.state.type) {
      case glove.TAP:
        return tapFrom(50, 50);
      case glove.TAP_FROM_RIGHT:
        rotation.setPivotToCenter(glove.GLOVE_W, glove.GLOVE_H);
        rotation.state.rotation = degreesToRadians(-55);
        return tapFrom(100, 0);
      case glove.NOT_ALLOWED_SHAKE: {
        rotation.setPivot(106, 130);
        const { duration, repeatCount, fadeAfter } = SHAKE;
        const props = { delay: START, repeatCount, reflect: true };
        tween.add({ target: rotation, duration, values: { rotation: degreesToRadians(45) }, props });
        fade(fadeAfter);
      }
    }
  }

  return defineSystem({
    id: 'glove_pointer_creation',
    entities: [{ name: 'gloves', components: ['glovePointer', 'position', 'alpha'] }],
    system({ gloves }) {
      const next = gloves.find(({ glovePointer }) => !glovePointer.state.initialised);
      if (!next) return;
      engine.entityApi.destroyAllEntitiesInList(gloves.filter((each) => each !== next));
      start(next);
      next.glovePointer.state.initialised = true;
    },
  });
};

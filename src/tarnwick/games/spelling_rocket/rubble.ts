import type { spelling_rocket } from '#art';
import { expoEasing } from '../../common/easing';
import { createKillOnStageExit } from '../../common/effects';
import type { TextureOf } from '../../core/assets/art';
import { createCoreFactory, createRotation, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { randomDecimalNumber, randomNumber } from '../../core/helpers/randomUtils';

const ROCKS_AR = ['rock01.png', 'rock02.png', 'rock03.png', 'rock04.png'] as const satisfies TextureOf<
  typeof spelling_rocket
>[];
const LAYER = 10; // behind whoever stands on the bridge: nobody is hit
const ROCKS = [40, 100] as const;
const DELAY = [0.6, 2.2] as const; // seconds
const FALL_SECONDS = 0.5;
/** They come from so far above the stage and beyond its sides. */
const MARGIN = 200;
const BELOW = 300;

/** The mountains answer Rocket's laughter: stones rain into the lake. */
export function dropRubble({ engine }: Context) {
  const { virtualWidth, virtualHeight } = engine.getSingleton('camera').state;
  const { addComponent, getComponent } = engine.entityApi;
  const count = randomNumber(...ROCKS);
  for (let rock = 0; rock < count; rock += 1) {
    const id = createCoreFactory({ engine }).createSprite({
      id: `rock_${rock}`,
      texture: chooseRandomElement(ROCKS_AR),
      scale: randomDecimalNumber(0.5, 1),
      x: randomNumber(-MARGIN, virtualWidth + MARGIN),
      y: -MARGIN,
      layer: LAYER,
    });
    const rotation = createRotation({ rotation: randomDecimalNumber(0, 360) });
    addComponent(id, [createTween(), rotation, createKillOnStageExit()]);
    getComponent(id, 'tween').add({
      target: getComponent(id, 'position'),
      duration: FALL_SECONDS,
      values: { y: virtualHeight + BELOW },
      props: { delay: randomDecimalNumber(...DELAY), ease: expoEasing.easeIn },
    });
  }
}

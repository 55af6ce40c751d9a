import { createGravity, createKillOnStageExit } from '../../common/effects';
import { createCoreFactory, createMovement } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import type { ComponentRequest } from '../../core/declare';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { randomDecimalNumber } from '../../core/helpers/randomUtils';
import { createRESPBigConfetti, createRESPSmallConfetti } from '../components';
import { CONFETTI, CONFETTI_POP, PLANET } from '../resultsAssets';
import { CONFETTI_LAYER, soundNames } from '../resultsConstants';
import { GOLD_TROPHY, SILVER_TROPHY, type TrophyName } from '../trophyRules';
import { play } from './play';

const BURSTS = {
  [GOLD_TROPHY]: {
    colours: ['#fcd822', '#f5e6b3', '#e3bc00', '#bea10c'],
    numSmall: 60,
    numBig: 10,
    spread: 2000,
  },
  [SILVER_TROPHY]: {
    colours: ['#c6c3ae', '#f5f5f5', '#a5a5a5', '#bebebe'],
    numSmall: 20,
    numBig: 0,
    spread: 800,
  },
};
const SMALL_CONFETTI_AR = ['confetti_anim5', 'confetti_anim6'];
const BIG_CONFETTI_AR = ['confetti_anim1', 'confetti_anim2', 'confetti_anim3', 'confetti_anim4'];
const CONFETTI_GRAVITY_ACCEL = 0.0652;

export const NUM_PLANETS_FOR_HIDDEN_KEYS = 20;
const PLANET_SPREAD = 2000;
const PLANET_SIZE = 90;
const PLANET_GRAVITY_ACCEL = 0.25;

const LOWEST_START = 200;
const MIDDLE = 512;

type Sky = { camera: Components['camera']; soundEffect: Components['soundEffect'] };

/** Somewhere above the stage or at its top; pieces drift away from the middle. */
function chooseStart({ camera }: Sky, left: number, right: number, spread: number) {
  const x = randomDecimalNumber(left, right);
  const y = randomDecimalNumber(LOWEST_START - spread, LOWEST_START);
  return { x: camera.translateX(x), y: camera.translateY(y), drift: x < MIDDLE ? -1 : 1 };
}

export function createFallingPieces({ engine }: Pick<Context, 'engine'>) {
  const core = createCoreFactory({ engine });

  function letFall(id: string, xVeloc: number, yAccel: number, ...more: ComponentRequest[]) {
    const components = [createGravity(), createMovement({ xVeloc }), createKillOnStageExit(), ...more];
    engine.entityApi.addComponent(id, components);
    engine.entityApi.getComponent(id, 'gravity').state.yAccel = yAccel;
  }

  function dropConfetti(
    sky: Sky,
    anims: readonly string[],
    spread: number,
    tint: string,
    tag: ComponentRequest,
  ) {
    const { drift, ...place } = chooseStart(sky, 212, 812, spread);
    const scale = randomDecimalNumber(0.3, 0.5);
    const id = core.createSpineAnim({ assetKey: CONFETTI, ...place, layer: CONFETTI_LAYER, scale, tint });
    const spine = engine.entityApi.getComponent(id, 'spine');
    spine.setAnimation({ anim: chooseRandomElement(anims), loop: true });
    spine.setTimeScale(randomDecimalNumber(0.7, 1.3)); // else all pieces turn over at once
    letFall(id, drift, CONFETTI_GRAVITY_ACCEL, tag);
  }

  return {
    burstConfetti(sky: Sky, trophy: TrophyName) {
      if (trophy !== GOLD_TROPHY && trophy !== SILVER_TROPHY) return;
      const { colours, numSmall, numBig, spread } = BURSTS[trophy];
      const drop = (anims: readonly string[], tag: ComponentRequest) =>
        dropConfetti(sky, anims, spread, chooseRandomElement(colours), tag);
      for (let i = 0; i < numSmall; i += 1) drop(SMALL_CONFETTI_AR, createRESPSmallConfetti());
      for (let i = 0; i < numBig; i += 1) drop(BIG_CONFETTI_AR, createRESPBigConfetti());
      play(sky.soundEffect, { assetKey: CONFETTI_POP, instanceName: soundNames.CONFETTI });
    },

    burstPlanets(sky: Sky) {
      for (let i = 0; i < NUM_PLANETS_FOR_HIDDEN_KEYS; i += 1) {
        const { drift, ...place } = chooseStart(sky, 100, 950, PLANET_SPREAD);
        const id = core.createSprite({ texture: PLANET, ...place, layer: CONFETTI_LAYER });
        const speed = randomDecimalNumber(0.2, 0.6) * drift;
        letFall(id, drift, PLANET_GRAVITY_ACCEL, { type: 'rotation', params: { speed } });
        engine.entityApi.getComponent(id, 'rotation').setPivotToCenter(PLANET_SIZE, PLANET_SIZE);
      }
    },
  };
}

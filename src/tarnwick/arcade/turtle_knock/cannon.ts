import { sineEasing } from '../../common/easing';
import { clamp } from '../../common/mathHelpers';
import { SLEEP } from '../../common/orders';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { CANNON_X_POS, CANNON_Y_POS, GAME_CANNON, layers, SFX_VOLUME } from './constants';
import { createEffects } from './effects';
import { createPob } from './pobs/pob';

export const MIN_CANNON_ANGLE = -1.518;
export const MAX_CANNON_ANGLE = 0;
const FIRE_POWER = 0.06; // newton seconds

/** The barrel's rotation towards a point of the world, in radians: 0 is level, negative raised. */
export const aimAt = ({ x, y }: { x: number; y: number }) =>
  clamp(Math.atan2(y - CANNON_Y_POS, x - CANNON_X_POS), MIN_CANNON_ANGLE, MAX_CANNON_ANGLE);

const RECOIL = { distance: 9, seconds: 0.25 }; // back, and how long it takes to its place

/** Fires where the barrel points. */
export const cannonballManager = ({ engine }: Pick<Context, 'engine'>) => {
  const effects = createEffects({ engine });
  const { getComponent } = engine.entityApi;

  function recoil() {
    const target = getComponent(GAME_CANNON, 'position');
    target.state.x = CANNON_X_POS - RECOIL.distance;
    const values = { x: CANNON_X_POS };
    const props = { ease: sineEasing.easeInOut };
    getComponent(GAME_CANNON, 'tween').add({ target, duration: RECOIL.seconds, values, props });
  }

  return defineSystem({
    id: 'cannonballManager',
    singleton: [
      { name: 'game', component: 'tkGameState' },
      { name: 'data', component: 'tkData' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [],
    state: { fired: 0 },
    system({ game, data, soundEffect, state }) {
      const isAsked = game.state.cannonballState === 'fireCannonball';
      game.state.cannonballState = SLEEP;
      if (!isAsked || !data.thereAreShotsRemaining()) return;

      const { rotation } = getComponent(GAME_CANNON, 'rotation').state;
      const ball = createPob(
        { engine },
        {
          id: `cannonball_${state.fired}`,
          pobType: 'cannonball',
          x: CANNON_X_POS,
          y: CANNON_Y_POS,
          rotation: 0,
          layer: layers.CANNONBALL,
        },
      );
      state.fired += 1;
      getComponent(ball, 'physics').addLinearImpulse({
        impulseVec: { x: Math.cos(rotation) * FIRE_POWER, y: -Math.sin(rotation) * FIRE_POWER },
      });
      recoil();
      effects.smoke(rotation);
      soundEffect.add({ assetKey: 'sfxFireCannon', volume: SFX_VOLUME });
      data.deductShot();
      if (!data.thereAreShotsRemaining()) game.setGlobalState('endRound');
    },
  });
};

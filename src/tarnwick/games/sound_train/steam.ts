import { clamp } from '../../common/mathHelpers';
import { createChild, createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import type { ParticleConfig } from '../../core/particles/config';
import { picture, sound } from './assets';
import { LAYERS } from './layers';
import { FAST_SPEED, REGULAR_SPEED } from './riding';
import { WORLD } from './sections';

/** On the stage at 1024 by 768: the mouth of the horn. */
const FUNNEL = { x: 962, y: 434 };
const STEAM = 'steam';
const CHUG = 'chug';

/** A puff swells and pales as it rises. */
const PUFF: ParticleConfig = {
  alpha: { start: 1, end: 0 },
  scale: { start: 0.6, end: 2, minimumScaleMultiplier: 0.9 },
  speed: { start: 0, end: 0 },
  acceleration: { x: 0, y: -200 },
  maxSpeed: 125,
  startRotation: { min: 0, max: 360 },
  rotationSpeed: { min: -10, max: 10 },
  lifetime: { min: 2, max: 2.6 },
  frequency: 1,
  maxParticles: 30,
  addAtBack: true,
};

/** How fast the sound of the engine is played. */
const RATES = { regular: 0.5, fast: 1.5 };
const SECONDS_A_BREATH = 0.19; // at its own rate
/** Slower, its puffs would pile up over whatever it comes to. */
const SLOWEST_WITH_PUFFS = 4;

function chugRateAt(speed: number) {
  if (speed === 0) return 0;
  const share = clamp((speed - REGULAR_SPEED) / (FAST_SPEED - REGULAR_SPEED), 0, 1);
  return RATES.regular + (RATES.fast - RATES.regular) * share;
}

/** The train chugs as fast as it goes; each breath that is heard is a puff, and stays behind with the landscape. */
export const steam = (context: Context) => {
  const { addComponent, getComponent, hasEntity } = context.engine.entityApi;

  function create() {
    createCoreFactory(context).createParticle({ id: STEAM, layer: LAYERS.smoke });
    addComponent(STEAM, createChild(WORLD));
    getComponent(STEAM, 'particle').add({ assetKeys: [picture('trainSmoke.png')], config: PUFF });
  }
  function chug(soundEffect: Components['soundEffect'], rate: number, lastRate: number) {
    if (rate === lastRate) return;
    if (rate === 0) return soundEffect.deleteSound(CHUG);
    const assetKey = sound('trainChug');
    if (lastRate === 0) soundEffect.add({ assetKey, instanceName: CHUG, volume: 0.3, loopForever: true });
    soundEffect.updateRate(CHUG, rate);
  }

  return defineSystem({
    id: 'st_steam',
    singleton: [
      { name: 'game', component: 'stGameState' },
      { name: 'camera', component: 'camera' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [],
    state: { rate: 0, breath: 0 },
    system({ game, camera, soundEffect, state: memory }, dt) {
      const { speed } = game.state;
      if (speed > 0 && !hasEntity(STEAM)) create();
      if (!hasEntity(STEAM)) return;
      const rate = chugRateAt(speed);
      chug(soundEffect, rate, memory.rate);
      memory.rate = rate;

      const particle = getComponent(STEAM, 'particle');
      particle.setOwnerXPos(camera.translateX(FUNNEL.x) - getComponent(WORLD, 'position').state.x);
      particle.setOwnerYPos(camera.translateY(FUNNEL.y));
      memory.breath += (dt * rate) / SECONDS_A_BREATH;
      if (memory.breath >= 1 && speed > SLOWEST_WITH_PUFFS) particle.enable();
      else particle.disable();
      memory.breath %= 1;
    },
  });
};

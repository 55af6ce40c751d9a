import { cubicEasing } from '../../common/easing';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { randomDecimalNumber } from '../../core/helpers/randomUtils';
import { overLife, type ParticleConfig } from '../../core/particles/config';
import { SLEEP } from '../common/activity';
import { CAVE, FLAKES, GLOW, SKY } from './assets';
import { createWalrus } from './walrus';

const LAYERS = { sky: 1, snow: 10, cave: 20, glow: 25 };
const WIDTH = 1280; // of the pictures; they lie in the middle of the stage
const GLOW_FLICKER_DUR = 1; // seconds

/** Falls from above the stage, near flakes larger and faster than far ones. */
const snow = (size: number, speed: number, drift: number): ParticleConfig => ({
  alpha: overLife([0, 1], [0.8, 0.75], [1, 0]),
  scale: { start: size, end: size * 0.5, minimumScaleMultiplier: 0.5 },
  color: { start: '#fdfeff', end: '#b7e5fc' },
  speed: { start: speed, end: speed, minimumSpeedMultiplier: 0.6 },
  startRotation: { min: 90 - drift, max: 90 + drift },
  rotationSpeed: { min: -60, max: 60 },
  lifetime: { min: 600 / speed, max: 800 / speed },
  frequency: 30 / speed,
  emitterLifetime: 0,
  maxParticles: 40,
  addAtBack: true,
  spawnType: 'rect',
  spawnRect: { x: 0, y: -40, w: 1000, h: 20 },
});

/** An ice cave: snow falls outside, behind the cards, and the light of its lantern flickers. */
export const scenery = (context: Context) =>
  defineSystem({
    id: 'ws_background',
    singleton: [
      { name: 'game', component: 'wsGameState' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [{ name: 'glows', components: ['wsGlow', 'tween', 'alpha'] }],
    system({ game, camera, glows }) {
      if (game.state.backgroundState === 'init') {
        game.state.backgroundState = SLEEP;
        const { entityApi } = context.engine;
        const { createSprite, createParticle } = createCoreFactory(context);
        const x = (camera.state.virtualWidth - WIDTH) / 2;
        createSprite({ texture: SKY, x, layer: LAYERS.sky });
        createSprite({ texture: CAVE, x, layer: LAYERS.cave });
        const glow = createSprite({ texture: GLOW, x, layer: LAYERS.glow });
        entityApi.addComponent(glow, ['wsGlow', createTween()]);
        createWalrus(context, camera);
        const flakes = createParticle({ x: x + 140, layer: LAYERS.snow });
        const { add } = entityApi.getComponent(flakes, 'particle');
        for (const config of [snow(0.9, 110, 12), snow(0.45, 60, 20)]) add({ assetKeys: FLAKES, config });
      }
      for (const { tween, alpha } of glows) {
        if (!tween.isComplete()) continue;
        const props = { repeatCount: 2, reflect: true, ease: cubicEasing.easeIn };
        const values = { alpha: randomDecimalNumber(0.6, 0.8) };
        tween.add({ target: alpha, duration: GLOW_FLICKER_DUR, values, props });
      }
    },
  });

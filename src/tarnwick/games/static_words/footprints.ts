import type { createPartsOf } from '../../common/parts';
import type { Point } from '../../common/pointHelpers';
import { createMovement, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { overLife, type ParticleConfig } from '../../core/particles/config';
import { FOOTPRINTS, GRIT } from './assets';
import { BEACH_SPEED } from './beach';

type Maker = Pick<Context, 'engine'>;
type Parts = ReturnType<typeof createPartsOf>;

const GRIT_LAYER = -50;
const FOOTPRINT_LAYER = -100;
const FADE_SECONDS = 0.05;

/** Sand flies from under the feet. */
const GRIT_CONFIG: ParticleConfig = {
  scale: overLife([0, 3], [0.35, 4], [1, 1]),
  speed: { start: 250, end: 250, minimumSpeedMultiplier: 0.5 },
  acceleration: { x: 0, y: 980 },
  startRotation: { min: -160, max: -120 },
  rotationSpeed: { min: -200, max: 200 },
  lifetime: { min: 0.2, max: 0.4 },
  frequency: 0.05,
  maxParticles: 8,
  blendMode: 'multiply',
  pos: { x: 70, y: 65 },
  spawnType: 'rect',
  spawnRect: { x: 0, y: 0, w: 25, h: 25 },
};
const FOOTPRINT_CONFIG: ParticleConfig = {
  alpha: overLife([0, 0], [0.05, 0.7], [0.25, 0.7], [1, 0]),
  noRotation: true,
  lifetime: { min: 5, max: 5 },
  frequency: 0.75,
  maxParticles: 8,
  blendMode: 'multiply',
  pos: { x: 140, y: 90 },
  spawnType: 'rect',
  spawnRect: { x: 0, y: 0, w: 25, h: 10 },
};

const PRINTS = 'footprintParticle';

/** Sand and prints under a crab; `at` is where its card begins. */
export function makeTracks({ engine: { entityApi } }: Maker, parts: Parts, at: Point) {
  const grit = parts.particle('gritParticle', { ...at, layer: GRIT_LAYER });
  entityApi.getComponent(grit, 'particle').add({ assetKeys: GRIT, config: GRIT_CONFIG });
  const prints = parts.particle(PRINTS, { ...at, layer: FOOTPRINT_LAYER });
  entityApi.getComponent(prints, 'particle').add({ assetKeys: FOOTPRINTS, config: FOOTPRINT_CONFIG });
  entityApi.addComponent(prints, ['swFootprints', createMovement({ xVeloc: BEACH_SPEED }), createTween()]);
}

/** They would slide along with a crab that runs. */
export function fadeTracks({ engine: { entityApi } }: Maker, crab: string) {
  const prints = `${crab}_${PRINTS}`;
  entityApi.getComponent(prints, 'particle').disable();
  const target = entityApi.getComponent(prints, 'alpha');
  entityApi.getComponent(prints, 'tween').add({ target, duration: FADE_SECONDS, values: { alpha: 0 } });
}

/** What has been printed drifts away with the sand; new prints come where the crab is. */
export const footprints = () =>
  defineSystem({
    id: 'sw_crab_footprints',
    entities: [{ name: 'tracks', components: ['swFootprints', 'particle', 'position'] }],
    system({ tracks }) {
      for (const { particle, position } of tracks) particle.setOwnerXPos(-position.state.x);
    },
  });

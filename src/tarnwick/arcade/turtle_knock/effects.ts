import type { turtle_knock } from '#art';
import { expoEasing, sineEasing } from '../../common/easing';
import { clamp } from '../../common/mathHelpers';
import type { TextureOf } from '../../core/assets/art';
import { generateFramesAr } from '../../core/assets/assetDescriptors';
import { MIKADO_BITMAP_80 } from '../../core/assets/fonts';
import { createChild, createCoreFactory, createTween } from '../../core/componentFactories';
import { PLAYBACK_ONCE } from '../../core/components/animationConstants';
import type { Context } from '../../core/context';
import { defineComponent, defineSystem, defineTag, type Instance, type Tag } from '../../core/declare';
import type { ParticleConfig } from '../../core/particles/config';
import { CANNON_X_POS, CANNON_Y_POS, GAME_WORLD, layers, WATER_Y_POS } from './constants';

type Picture = TextureOf<typeof turtle_knock>;
type Point = { x: number; y: number };

const RISE = { seconds: 1.25, distance: 75 };
const POINTS_ROOM = { width: 80, height: 26 };
const POINTS_STYLE = { fontSize: 25, fontName: MIKADO_BITMAP_80.name, textColour: '#575757' };
const EFFECT_SECONDS = 1;

const ring = {
  pos: { x: 64, y: 64 },
  addAtBack: true,
  spawnType: 'ring',
  spawnCircle: { x: 0, y: 0, r: 64, minR: 56 },
} as const;
const fadesAtTheEnd = {
  alpha: {
    list: [
      { value: 1, time: 0 },
      { value: 1, time: 0.8 },
      { value: 0, time: 1 },
    ],
  },
  color: { start: '#ffffff', end: '#ffffff' },
};
const SHARDS: ParticleConfig = {
  ...fadesAtTheEnd,
  scale: { start: 0.9, end: 1, minimumScaleMultiplier: 0.7 },
  speed: { start: 200, end: 100, minimumSpeedMultiplier: 0.5 },
  acceleration: { x: 0, y: 980 },
  rotationSpeed: { min: -200, max: 200 },
  lifetime: { min: 0.3, max: 0.5 },
  frequency: 0.001,
  emitterLifetime: 0.1,
  maxParticles: 5,
  ...ring,
};
const SMOKE: ParticleConfig = {
  ...fadesAtTheEnd,
  scale: {
    list: [
      { value: 0.1, time: 0 },
      { value: 1.5, time: 0.1 },
      { value: 0.8, time: 0.5 },
      { value: 0.1, time: 1 },
    ],
    minimumScaleMultiplier: 0.75,
  },
  speed: {
    list: [
      { value: 500, time: 0 },
      { value: 10, time: 0.5 },
      { value: 1, time: 1 },
    ],
    minimumSpeedMultiplier: 0.75,
  },
  noRotation: true,
  lifetime: { min: 0.5, max: 0.8 },
  frequency: 0.001,
  emitterLifetime: 0.3,
  maxParticles: 8,
  ...ring,
};

const DROPS: ParticleConfig = {
  ...fadesAtTheEnd,
  scale: { start: 1, end: 0.6, minimumScaleMultiplier: 0.5 },
  speed: { start: 340, end: 340, minimumSpeedMultiplier: 0.6 },
  acceleration: { x: 0, y: 980 },
  startRotation: { min: 245, max: 295 }, // upwards
  lifetime: { min: 0.35, max: 0.6 },
  frequency: 0.001,
  emitterLifetime: 0.05,
  maxParticles: 9,
  pos: { x: 60, y: 80 },
  spawnType: 'rect',
  spawnRect: { x: -26, y: 0, w: 52, h: 4 },
};

type Particles = { assetKeys: readonly Picture[]; config: ParticleConfig };

/** Little stars that fly out from a place of the entity, behind it. */
export const createGlitter = (pos: Point): Particles => ({
  assetKeys: ['tk_glitter_gold.png', 'tk_glitter_blue.png', 'tk_glitter_coral.png'],
  config: {
    ...fadesAtTheEnd,
    scale: { start: 2.2, end: 1.4, minimumScaleMultiplier: 0.5 },
    speed: { start: 420, end: 420, minimumSpeedMultiplier: 0.5 },
    acceleration: { x: 0, y: 700 },
    rotationSpeed: { min: -300, max: 300 },
    lifetime: { min: 0.5, max: 0.9 },
    frequency: 0.001,
    emitterLifetime: 0.1,
    maxParticles: 18,
    pos,
    addAtBack: true,
    spawnType: 'ring',
    spawnCircle: { x: 0, y: 0, r: 40, minR: 30 },
  },
});

type Burst = {
  frames: readonly string[];
  /** From the upper left corner of its frames. */
  middle: Point;
  particles?: readonly Particles[];
};
const CLOUD = { frames: generateFramesAr('tk_explosion_cloud', 8), middle: { x: 64, y: 63 } };
const BURSTS = {
  smoke: CLOUD,
  wood: { ...CLOUD, particles: [{ assetKeys: ['tk_wood_shard.png'], config: SHARDS }] },
  glass: { ...CLOUD, particles: [{ assetKeys: ['tk_glass_shard.png'], config: SHARDS }] },
  splash: {
    frames: generateFramesAr('tk_splash', 7),
    middle: { x: 60, y: 80 },
    particles: [{ assetKeys: ['tk_drop.png'], config: DROPS }],
  },
  bomb: {
    frames: generateFramesAr('tk_bomb_flash', 4),
    middle: { x: 48.5, y: 61.5 },
    particles: [
      { assetKeys: ['tk_bomb_puff_large.png', 'tk_bomb_puff_small.png'], config: SMOKE },
      createGlitter({ x: 48.5, y: 61.5 }),
    ],
  },
} satisfies Record<string, Burst>;
const MUZZLE = { distance: 82, scale: 0.4 };
const SPLASH_WIDTH = 55; // of what falls in: the splash is as large as it is drawn

const tkPoints = defineTag('tkPoints');
const tkEffect = defineComponent({ type: 'tkEffect', state: { secondsLeft: EFFECT_SECONDS } });
export const effectParts = [tkPoints, tkEffect];

declare global {
  interface Components {
    tkPoints: Tag;
    tkEffect: Instance<typeof tkEffect>;
  }
}

/** What is seen when something happens to a pob; places are the world's. */
export function createEffects({ engine }: Pick<Context, 'engine'>) {
  const factory = createCoreFactory({ engine });
  const { addComponent, getComponent } = engine.entityApi;

  function burst(kind: keyof typeof BURSTS, { x, y }: Point, scale = 1) {
    const { frames, middle, particles = [] }: Burst = BURSTS[kind];
    const place = { x: x - middle.x * scale, y: y - middle.y * scale, scale, layer: layers.EFFECTS };
    const id = factory.createSpriteAnim({ frames, ...place });
    addComponent(id, ['tkEffect', 'particle', createChild(GAME_WORLD)]);
    getComponent(id, 'animation').play({ frames, playback: PLAYBACK_ONCE });
    particles.forEach(getComponent(id, 'particle').add);
  }

  /** Above the numbers that stand there already. */
  function findFreePlace({ x, y }: Point) {
    const others = engine
      .getIDsOfFilteredEntities(['tkPoints'])
      .map((id) => getComponent(id, 'position').state)
      .filter((other) => Math.abs(other.x - x) < POINTS_ROOM.width)
      .sort((a, b) => b.y - a.y);
    return others.reduce(
      (free, other) => (Math.abs(other.y - free) < POINTS_ROOM.height ? other.y - POINTS_ROOM.height : free),
      y,
    );
  }

  return {
    explode: (kind: 'wood' | 'glass' | 'bomb', centre: Point) => burst(kind, centre),
    /** Out of the barrel, as it points. */
    smoke(rotation: number) {
      const x = CANNON_X_POS + Math.cos(rotation) * MUZZLE.distance;
      burst('smoke', { x, y: CANNON_Y_POS + Math.sin(rotation) * MUZZLE.distance }, MUZZLE.scale);
    },
    splash: (x: number, width: number) =>
      burst('splash', { x, y: WATER_Y_POS }, clamp(width / SPLASH_WIDTH, 0.6, 1.6)),
    showPoints(place: Point, points: number) {
      const { x } = place;
      const y = findFreePlace(place);
      const id = factory.createBitmapText({
        text: `+${points}`,
        style: POINTS_STYLE,
        x,
        y,
        layer: layers.FLOATING_POINTS,
      });
      addComponent(id, ['tkPoints', createTween(), createChild(GAME_WORLD)]);
      const rise = (
        target: Components['position' | 'alpha'],
        values: Record<string, number>,
        ease: typeof sineEasing.easeOut,
      ) => getComponent(id, 'tween').add({ target, duration: RISE.seconds, values, props: { ease } });
      rise(getComponent(id, 'position'), { y: y - RISE.distance }, sineEasing.easeOut);
      rise(getComponent(id, 'alpha'), { alpha: 0 }, expoEasing.easeIn);
    },
  };
}

/** Takes away what has been seen. */
export const effectsManager = ({ engine }: Pick<Context, 'engine'>) =>
  defineSystem({
    id: 'effectsManager',
    entities: [
      { name: 'floatingPoints', components: ['tkPoints', 'tween'] },
      { name: 'effects', components: ['tkEffect', 'animation'] },
    ],
    system({ floatingPoints, effects }, dt) {
      for (const { id, tween } of floatingPoints) if (tween.isComplete()) engine.entityApi.destroy(id);
      for (const { id, tkEffect, animation } of effects) {
        tkEffect.state.secondsLeft -= dt;
        if (tkEffect.state.secondsLeft <= 0 && animation.state.finished) engine.entityApi.destroy(id);
      }
    },
  });

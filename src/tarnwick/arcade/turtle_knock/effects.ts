import type { turtle_knock } from '#art';
import { expoEasing, sineEasing } from '../../common/easing';
import type { TextureOf } from '../../core/assets/art';
import { generateFramesAr } from '../../core/assets/assetDescriptors';
import { MIKADO_BITMAP_80 } from '../../core/assets/fonts';
import { createChild, createCoreFactory, createTween } from '../../core/componentFactories';
import { PLAYBACK_ONCE } from '../../core/components/animationConstants';
import type { Context } from '../../core/context';
import { defineComponent, defineSystem, defineTag, type Instance, type Tag } from '../../core/declare';
import type { ParticleConfig } from '../../core/particles/config';
import { GAME_WORLD, layers } from './constants';

type Picture = TextureOf<typeof turtle_knock>;
type Point = { x: number; y: number };

const RISE = { seconds: 1.25, distance: 75 };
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

type Explosion = {
  frames: readonly string[];
  /** From the upper left corner of its frames. */
  middle: Point;
  config: ParticleConfig;
  particles: readonly Picture[];
};
const CLOUD = { frames: generateFramesAr('tk_explosion_cloud', 8), middle: { x: 64, y: 63 }, config: SHARDS };
const EXPLOSIONS = {
  wood: { ...CLOUD, particles: ['tk_wood_shard.png'] },
  glass: { ...CLOUD, particles: ['tk_glass_shard.png'] },
  bomb: {
    frames: generateFramesAr('tk_bomb_flash', 4),
    middle: { x: 48.5, y: 61.5 },
    config: SMOKE,
    particles: ['tk_bomb_puff_large.png', 'tk_bomb_puff_small.png'],
  },
} satisfies Record<string, Explosion>;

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
  return {
    showPoints({ x, y }: Point, points: number) {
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
    explode(kind: keyof typeof EXPLOSIONS, centre: Point) {
      const { frames, middle, config, particles }: Explosion = EXPLOSIONS[kind];
      const place = { x: centre.x - middle.x, y: centre.y - middle.y, layer: layers.EFFECTS };
      const id = factory.createSpriteAnim({ frames, ...place });
      addComponent(id, ['tkEffect', 'particle', createChild(GAME_WORLD)]);
      getComponent(id, 'animation').play({ frames, playback: PLAYBACK_ONCE });
      getComponent(id, 'particle').add({ assetKeys: particles, config });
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

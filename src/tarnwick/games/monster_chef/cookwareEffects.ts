import type { monster_chef } from '#art';
import type { BurstKind } from '../../common/effects';
import type { SkinOf } from '../../core/assets/art';
import { overLife, type ParticleConfig } from '../../core/particles/config';
import { picture } from './assets';

export type PotSkin = SkinOf<typeof monster_chef.skeletons.cookware>;

const UP = { min: -90, max: -90 };

const BUBBLES: ParticleConfig = {
  alpha: overLife([0, 0], [0.2, 0.9], [0.8, 0.9], [1, 0]),
  scale: { start: 0.5, end: 0.8, minimumScaleMultiplier: 0.5 },
  speed: { start: 50, end: 40 },
  startRotation: UP,
  noRotation: true,
  lifetime: { min: 0.35, max: 0.45 },
  frequency: 0.1,
  emitterLifetime: -1,
  maxParticles: 10,
};

const STEAM: ParticleConfig = {
  alpha: overLife([0, 0], [0.2, 0.5], [1, 0]),
  scale: { start: 0.6, end: 2, minimumScaleMultiplier: 0.7 },
  color: { start: '#ffffff', end: '#dddddd' },
  speed: { start: 60, end: 90, minimumSpeedMultiplier: 0.8 },
  startRotation: { min: -98, max: -82 },
  rotationSpeed: { min: -30, max: 30 },
  lifetime: { min: 1.2, max: 1.5 },
  frequency: 0.15,
  emitterLifetime: -1,
  maxParticles: 16,
};

const STARS: ParticleConfig = {
  alpha: overLife([0, 1], [0.7, 1], [1, 0]),
  scale: { start: 1, end: 0.4, minimumScaleMultiplier: 0.5 },
  speed: { start: 750, end: 750, minimumSpeedMultiplier: 0.5 },
  acceleration: { x: 0, y: 1200 },
  startRotation: { min: -115, max: -65 },
  rotationSpeed: { min: -200, max: 200 },
  lifetime: { min: 0.8, max: 1.2 },
  frequency: 0.0001,
  emitterLifetime: 0.25,
  maxParticles: 32,
};

/** On the stove, where the soup has run over. */
const SPILT: ParticleConfig = {
  alpha: overLife([0, 0], [0.3, 1], [1, 0]),
  scale: { start: 0.6, end: 1, minimumScaleMultiplier: 0.5 },
  noRotation: true,
  lifetime: { min: 0.25, max: 0.25 },
  frequency: 0.02,
  emitterLifetime: 1.8,
  maxParticles: 16,
  spawnType: 'rect',
  spawnRect: { x: -80, y: 0, w: 160, h: 15 },
};

const HOT_STEAM: ParticleConfig = {
  ...STEAM,
  alpha: overLife([0, 0.2], [0.2, 0.7], [1, 0]),
  speed: { start: 350, end: 150, minimumSpeedMultiplier: 0.8 },
  startRotation: { min: -110, max: -70 },
  lifetime: { min: 0.75, max: 0.85 },
  frequency: 0.05,
  emitterLifetime: 2,
  addAtBack: true,
};

const FOAM: ParticleConfig = {
  alpha: overLife([0, 1], [0.8, 1], [1, 0]),
  scale: { start: 0.6, end: 1, minimumScaleMultiplier: 0.6 },
  speed: { start: 500, end: 500, minimumSpeedMultiplier: 0.5 },
  acceleration: { x: 0, y: 1250 },
  startRotation: { min: -120, max: -60 },
  rotationSpeed: { min: -200, max: 200 },
  lifetime: { min: 0.5, max: 0.5 },
  frequency: 0.05,
  emitterLifetime: 2,
  maxParticles: 32,
  addAtBack: true,
};

const FLAMES: ParticleConfig = {
  alpha: overLife([0, 0.4], [0.3, 1], [1, 0]),
  scale: { start: 1, end: 3, minimumScaleMultiplier: 0.5 },
  color: overLife([0, '#000000'], [0.2, '#ffffff'], [0.7, '#732501'], [1, '#000000']),
  speed: { start: 80, end: 160 },
  startRotation: UP,
  noRotation: true,
  lifetime: { min: 0.35, max: 0.35 },
  blendMode: 'add',
  frequency: 0.05,
  emitterLifetime: 1.8,
  maxParticles: 16,
};

const SMOKE: ParticleConfig = {
  alpha: overLife([0, 0], [0.2, 0.7], [1, 0]),
  scale: { start: 0.6, end: 1.8, minimumScaleMultiplier: 0.7 },
  color: overLife([0, '#cc4733'], [0.4, '#806460'], [1, '#1a0906']),
  speed: { start: 160, end: 120, minimumSpeedMultiplier: 0.8 },
  startRotation: UP,
  rotationSpeed: { min: -60, max: 60 },
  lifetime: { min: 1, max: 1.2 },
  frequency: 0.075,
  emitterLifetime: 2,
  maxParticles: 16,
  addAtBack: true,
};

type Opening = readonly [x: number, y: number, width: number, height: number];
/** From the middle of the pot's foot. */
const from = ([x, y, w, h]: Opening, config: ParticleConfig): ParticleConfig => ({
  ...config,
  spawnType: 'rect',
  spawnRect: { x, y, w, h },
});

const stars = (opening: Opening): BurstKind => ({
  textures: [picture('star.png'), picture('bubble.png')],
  config: from(opening, STARS),
});
const steam = (opening: Opening, config = STEAM): BurstKind => ({
  textures: [picture('steam1.png')],
  config: from(opening, config),
});

type Openings = Record<'bubbles' | 'steam' | 'stars' | 'foam', Opening>;
const soupPot = (opening: Openings) => ({
  always: [
    { textures: [picture('bubble.png')], config: from(opening.bubbles, BUBBLES) },
    steam(opening.steam),
  ],
  correct: [stars(opening.stars)],
  wrong: [
    {
      textures: [picture('foam1.png'), picture('foam2.png')],
      config: from(opening.foam, FOAM),
    },
    steam(opening.steam, HOT_STEAM),
    { textures: [picture('halfBubble.png')], config: SPILT },
  ],
});

/** What comes out of each pot: all the time, and when it has tasted a sound. */
export const EFFECTS: Record<PotSkin, Record<'always' | 'correct' | 'wrong', readonly BurstKind[]>> = {
  pot1: soupPot({
    bubbles: [-30, -130, 60, 10],
    steam: [-20, -135, 40, 0],
    stars: [-20, -115, 40, 0],
    foam: [-45, -115, 90, 0],
  }),
  pot2: soupPot({
    bubbles: [-40, -60, 80, 10],
    steam: [-25, -70, 50, 0],
    stars: [-20, -60, 40, 0],
    foam: [-35, -65, 70, 0],
  }),
  kettle: soupPot({
    bubbles: [-25, -100, 50, 10],
    steam: [-15, -100, 30, 0],
    stars: [-15, -85, 30, 0],
    foam: [-40, -75, 80, 0],
  }),
  frypan: {
    always: [steam([-25, -55, 50, 0])],
    correct: [stars([-30, -30, 60, 0])],
    wrong: [
      {
        textures: [picture('flame1.png'), picture('flame2.png')],
        config: from([-35, -45, 70, 0], FLAMES),
      },
      {
        textures: [picture('dustPuff1.png'), picture('dustPuff2.png'), picture('dustPuff3.png')],
        config: from([-40, -55, 80, 0], SMOKE),
      },
    ],
  },
};

/** Coloured stars stay behind the silent e on its way. */
export const SILENT_E_TRAIL: BurstKind = {
  textures: [
    picture('redStar.png'),
    picture('purpleStar.png'),
    picture('blueStar.png'),
    picture('greenStar.png'),
    picture('orangeStar.png'),
  ],
  config: {
    scale: { start: 1.5, end: 0.25, minimumScaleMultiplier: 0.5 },
    speed: { start: 1000, end: 0, minimumSpeedMultiplier: 0.1 },
    acceleration: { x: 100, y: 1500 },
    startRotation: { min: -145, max: -120 },
    lifetime: { min: 0.3, max: 0.8 },
    frequency: 0.01,
    maxParticles: 50,
  },
};

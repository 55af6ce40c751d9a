import type { common } from '#art';
import type { TextureOf } from '../../core/assets/art';
import { overLife, type ParticleConfig } from '../../core/particles/config';

type Texture = TextureOf<typeof common>;
/** What flies; a game may change the colours of one. Without a shape of its own it comes from all over the place. */
export type BurstKind = { textures: readonly string[]; config: ParticleConfig };

const white = { start: '#ffffff', end: '#ffffff' };
const puffs: readonly Texture[] = ['dustPuff1.png', 'dustPuff2.png', 'dustPuff3.png'];
const twinkles: readonly Texture[] = ['twinkle1.png', 'twinkle2.png', 'twinkle3.png'];
const star: Texture = 'starParticle.png';
const glow: Texture = 'glow.png';

/** Dust, where something leaves its place or lands. */
export const PUFFS: BurstKind = {
  textures: puffs,
  config: {
    alpha: { start: 0.75, end: 0 },
    scale: { ...overLife([0, 0.1], [0.1, 2], [0.5, 1.5], [1, 1]), minimumScaleMultiplier: 0.75 },
    color: { start: '#ffffff', end: '#bbbbbb' },
    speed: { start: 100, end: 0, minimumSpeedMultiplier: 0.75 },
    startRotation: { min: -140, max: -90 },
    rotationSpeed: { min: -100, max: 100 },
    lifetime: { min: 0.6, max: 0.8 },
    frequency: 0.001,
    emitterLifetime: 0.3,
    maxParticles: 8,
    addAtBack: true,
  },
};

/** Lights that spray up and fall, for a right answer at the first try. */
export const SPARKLES: BurstKind = {
  textures: twinkles,
  config: {
    scale: { ...overLife([0, 0.01], [0.01, 1], [0.5, 0.8], [1, 0.1]), minimumScaleMultiplier: 0.5 },
    color: white,
    speed: { start: 250, end: 5, minimumSpeedMultiplier: 0.25 },
    acceleration: { x: 0, y: 350 },
    maxSpeed: 150,
    startRotation: { min: -150, max: -30 },
    rotationSpeed: { min: -150, max: 150 },
    lifetime: { min: 0.8, max: 1.2 },
    blendMode: 'add',
    frequency: 0.01,
    emitterLifetime: 0.2,
    maxParticles: 12,
    addAtBack: true,
  },
};

/** Stars thrown high. */
export const STARS: BurstKind = {
  textures: [star],
  config: {
    alpha: overLife([0, 1], [0.8, 1], [1, 0]),
    scale: { ...overLife([0, 1.25], [0.5, 1.25], [1, 0.1]), minimumScaleMultiplier: 0.75 },
    color: { start: '#ffc93c', end: '#ffc93c' },
    speed: { start: 650, end: 300, minimumSpeedMultiplier: 0.5 },
    acceleration: { x: 0, y: 980 },
    startRotation: { min: -110, max: -70 },
    rotationSpeed: { min: -100, max: 100 },
    lifetime: { min: 0.8, max: 1.2 },
    frequency: 0.001,
    emitterLifetime: 0.1,
    maxParticles: 16,
    addAtBack: true,
  },
};

/** One light that goes out, from the middle. */
export const FLASH: BurstKind = {
  textures: [glow],
  config: {
    scale: overLife([0, 1], [0.1, 3], [1, 3]),
    color: { start: '#ffffff', end: '#000000' },
    lifetime: { min: 0.5, max: 0.5 },
    noRotation: true,
    blendMode: 'add',
    frequency: 0.01,
    emitterLifetime: 0.1,
    maxParticles: 1,
    spawnType: 'point',
  },
};

/** Lights that stay behind something that flies. */
export const TRAIL: BurstKind = {
  textures: twinkles,
  config: {
    scale: { ...overLife([0, 0.1], [0.2, 1], [0.3, 1], [1, 0.01]), minimumScaleMultiplier: 0.5 },
    color: white,
    speed: { start: 15, end: 20, minimumSpeedMultiplier: 0.25 },
    startRotation: { min: 85, max: 95 },
    rotationSpeed: { min: -150, max: 150 },
    lifetime: { min: 0.3, max: 0.6 },
    blendMode: 'add',
    frequency: 0.02,
    maxParticles: 16,
    addAtBack: true,
  },
};

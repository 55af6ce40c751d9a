import type { BurstKind } from '../../common/effects';
import { overLife, type ParticleConfig } from '../../core/particles/config';
import { picture } from './assets';

const GRAVITY = { x: 0, y: 980 };
const ALL_AT_ONCE = 0.0001; // seconds between two of them
const FADES_LATE = overLife([0, 1], [0.7, 1], [1, 0]);

const PUFFS = [picture('dustPuff1.png'), picture('dustPuff2.png'), picture('dustPuff3.png')];
const SPLASHES = [
  picture('splash1.png'),
  picture('splash2.png'),
  picture('splash3.png'),
  picture('splash4.png'),
];
const DROPLETS = [
  picture('droplet1.png'),
  picture('droplet2.png'),
  picture('droplet3.png'),
  picture('droplet4.png'),
];
const FOAM = [picture('foam1.png'), picture('foam2.png')];
const SHAVINGS = [
  picture('woodShard1.png'),
  picture('woodShard2.png'),
  picture('woodShard3.png'),
  picture('woodShard4.png'),
];

/** A tap blows foam, and a jet of water in the light. */
const blast = (size: number): readonly BurstKind[] => [
  {
    textures: PUFFS,
    config: {
      alpha: overLife([0, 0.95], [0.5, 0.9], [1, 0]),
      scale: {
        ...overLife([0, 0.3 * size], [0.2, 0.9 * size], [1, 1.2 * size]),
        minimumScaleMultiplier: 0.7,
      },
      speed: { start: 260 * size, end: 20, minimumSpeedMultiplier: 0.3 },
      startRotation: { min: -75, max: -15 },
      rotationSpeed: { min: -60, max: 60 },
      lifetime: { min: 0.6, max: 1 },
      frequency: 0.005,
      emitterLifetime: 0.05,
      maxParticles: 8,
    },
  },
  {
    textures: [picture('glow.png')],
    config: {
      alpha: overLife([0, 0.7], [1, 0]),
      scale: overLife([0, 1.5 * size], [0.2, 4 * size], [1, 4 * size]),
      color: { start: '#c4edf6', end: '#000000' },
      lifetime: { min: 0.4, max: 0.4 },
      noRotation: true,
      blendMode: 'add',
      frequency: 0.1,
      emitterLifetime: 0.1,
      maxParticles: 1,
    },
  },
];

const droplets = (count: number): ParticleConfig => ({
  alpha: FADES_LATE,
  scale: { start: 1, end: 0.7, minimumScaleMultiplier: 0.5 },
  speed: { start: 560, end: 560, minimumSpeedMultiplier: 0.4 },
  acceleration: GRAVITY,
  startRotation: { min: -125, max: -55 },
  lifetime: { min: 0.7, max: 1 },
  frequency: ALL_AT_ONCE,
  emitterLifetime: 0.01,
  maxParticles: count,
});
const splash: ParticleConfig = {
  alpha: FADES_LATE,
  scale: { ...overLife([0, 0.2], [0.25, 1], [0.6, 0.95], [1, 0.6]) },
  minimumScaleMultiplier: 0.8,
  noRotation: true,
  lifetime: { min: 0.6, max: 0.75 },
  frequency: 0.05,
  emitterLifetime: 0.1,
  maxParticles: 2,
  pos: { x: 0, y: -70 },
};
const ring: ParticleConfig = {
  alpha: overLife([0, 0.9], [0.5, 0.6], [1, 0]),
  scale: { start: 0.3, end: 1.3 },
  noRotation: true,
  lifetime: { min: 1, max: 1 },
  frequency: 0.1,
  emitterLifetime: 0.1,
  maxParticles: 1,
};
const foam: ParticleConfig = {
  alpha: FADES_LATE,
  scale: { ...overLife([0, 0.3], [0.2, 1], [1, 0.8]), minimumScaleMultiplier: 0.6 },
  noRotation: true,
  lifetime: { min: 0.8, max: 1.2 },
  frequency: 0.01,
  emitterLifetime: 0.1,
  maxParticles: 8,
  spawnType: 'rect',
  spawnRect: { x: -50, y: -25, w: 100, h: 50 },
};

/** For as long as the ship goes down, along its whole side. */
const sinking = (config: ParticleConfig, count: number, width = 400): ParticleConfig =>
  ({
    ...config,
    frequency: 2 / count,
    emitterLifetime: 2,
    maxParticles: count,
    spawnType: 'rect',
    spawnRect: { x: -width / 2, y: 0, w: width, h: 0 },
  }) as ParticleConfig;

/** By the cannon, the farthest first. */
export const CANNONS = [0.45, 0.55, 0.7, 0.9, 1.2].map(blast);
export const ENEMY_FIRE = blast(0.5);

export const MISS: readonly BurstKind[] = [
  { textures: [picture('splashRing.png')], config: ring },
  { textures: SPLASHES, config: splash },
  { textures: FOAM, config: foam },
  { textures: DROPLETS, config: droplets(32) },
];

export const SINK: readonly BurstKind[] = [
  { textures: [picture('splashRing.png')], config: sinking(ring, 4, 320) },
  { textures: SPLASHES, config: sinking({ ...splash, minimumScaleMultiplier: 0.35 }, 12) },
  { textures: DROPLETS, config: sinking(droplets(32), 32) },
  { textures: FOAM, config: sinking(foam, 32) },
];

/** Paper dust, and shavings of the pencils that are its masts. */
export const HIT: readonly BurstKind[] = [
  {
    textures: PUFFS,
    config: {
      alpha: overLife([0, 0.9], [0.5, 0.8], [1, 0]),
      scale: { ...overLife([0, 0.3], [0.2, 0.9], [1, 1]), minimumScaleMultiplier: 0.6 },
      speed: { start: 160, end: 0 },
      rotationSpeed: { min: -60, max: 60 },
      lifetime: { min: 0.5, max: 0.8 },
      frequency: 0.01,
      emitterLifetime: 0.1,
      maxParticles: 8,
      spawnType: 'ring',
      spawnCircle: { x: 0, y: 0, r: 40, minR: 10 },
    },
  },
  {
    textures: SHAVINGS,
    config: {
      alpha: FADES_LATE,
      scale: { start: 1, end: 0.8, minimumScaleMultiplier: 0.6 },
      speed: { start: 750, end: 750, minimumSpeedMultiplier: 0.4 },
      acceleration: GRAVITY,
      startRotation: { min: -130, max: -50 },
      rotationSpeed: { min: -750, max: 750 },
      lifetime: { min: 0.9, max: 1.2 },
      frequency: ALL_AT_ONCE,
      emitterLifetime: 0.01,
      maxParticles: 16,
      spawnType: 'circle',
      spawnCircle: { x: 0, y: 0, r: 60, minR: 20 },
    },
  },
];

/** Whoever sits where a shot strikes flies off, with a swimming ring and a laugh, and is gone before the words below. */
export const overboard = (crew: 'captain' | number): BurstKind => ({
  textures:
    crew === 'captain' ? [picture('croc_1_captain.png')] : [picture('croc_2.png'), picture('croc_3.png')],
  config: {
    alpha: overLife([0, 1], [0.8, 1], [1, 0]),
    scale: { ...overLife([0, 0.5], [0.3, 0.85], [1, 1]), minimumScaleMultiplier: 0.8 },
    speed: { start: 800, end: 800, minimumSpeedMultiplier: 0.75 },
    acceleration: GRAVITY,
    startRotation: { min: -125, max: -55 },
    rotationSpeed: { min: -200, max: 200 },
    lifetime: { min: 1.15, max: 1.35 },
    frequency: ALL_AT_ONCE,
    emitterLifetime: 0.01,
    maxParticles: crew === 'captain' ? 1 : crew,
    spawnType: 'rect',
    spawnRect: { x: -10, y: 0, w: 20, h: 0 },
  },
});

/** What flies in the clearing and round the board at the end. */

import type { BurstKind } from '../../common/effects';
import { WHITE_PIXEL } from '../../core/assets/coreAssets';
import * as art from './assets';

/** Values at times of a particle's life, which runs from 0 to 1. */
const over = <Value>(...steps: readonly (readonly [time: number, value: Value])[]) => ({
  list: steps.map(([time, value]) => ({ time, value })),
});
const always = <Value>(value: Value) => ({ start: value, end: value });
const GRAVITY = { x: 0, y: 980 };
const AT_ONCE = { frequency: 0.001, emitterLifetime: 0.1 };

/** One light that grows at once and goes out. */
const flash = (textures: readonly string[], colour: string, scale: number): BurstKind => ({
  textures,
  config: {
    scale: over([0, scale / 4], [0.15, scale], [1, scale * 0.8]),
    color: over([0, colour], [0.15, colour], [1, '#000000']),
    lifetime: { min: 0.5, max: 0.5 },
    noRotation: true,
    blendMode: 'add',
    frequency: 0.1,
    emitterLifetime: 0.1,
    maxParticles: 1,
  },
});

/** A heart that is lost leaps up, turns grey and falls. */
export const LOST_HEART: BurstKind = {
  textures: [art.LIFE_FULL],
  config: {
    alpha: over([0, 1], [0.75, 1], [1, 0]),
    scale: over([0, 1], [0.1, 2.5], [1, 0.1]),
    color: over([0, '#ffffff'], [0.15, '#ffffff'], [1, '#555555']),
    acceleration: { x: 0, y: 450 },
    rotationSpeed: { min: -90, max: 90 },
    lifetime: { min: 0.75, max: 0.75 },
    frequency: 0.1,
    emitterLifetime: 0.15,
    maxParticles: 1,
  },
};
/** Red crumbs that shoot out of a heart and come to rest. */
export const HEART_CRUMBS: BurstKind = {
  textures: [WHITE_PIXEL],
  config: {
    alpha: over([0, 1], [0.6, 1], [1, 0]),
    scale: { ...over([0, 10], [0.25, 8], [0.5, 4], [1, 1]), minimumScaleMultiplier: 0.5 },
    color: { start: '#dd0000', end: '#440000' },
    speed: { ...over([0, 1500], [0.1, 320], [0.35, 60], [1, 10]), minimumSpeedMultiplier: 0.35 },
    rotationSpeed: { min: -180, max: 180 },
    lifetime: { min: 1, max: 1.25 },
    ...AT_ONCE,
    maxParticles: 16,
    spawnType: 'ring',
    spawnCircle: { x: 0, y: 0, r: 20, minR: 20 },
  },
};
export const LOST_HEART_FLASH = flash(art.VFX_GLOW, '#ff2222', 7);
export const GAINED_HEART_FLASH = flash(art.VFX_GLOW, '#ff2222', 10);

/** Thrown up from all over a card, 245 by 85. */
const thrownFromCard = (textures: readonly string[]): BurstKind => ({
  textures,
  config: {
    alpha: over([0, 1], [0.8, 1], [1, 0]),
    scale: { ...over([0, 1.25], [0.5, 1.25], [1, 0.1]), minimumScaleMultiplier: 0.75 },
    color: always('#ffffff'),
    speed: { start: 550, end: 300, minimumSpeedMultiplier: 0.5 },
    acceleration: GRAVITY,
    startRotation: { min: -100, max: -80 },
    rotationSpeed: { min: -100, max: 100 },
    lifetime: { min: 0.4, max: 0.8 },
    ...AT_ONCE,
    maxParticles: 16,
    addAtBack: true,
    spawnType: 'rect',
    spawnRect: { x: -130, y: -50, w: 245, h: 85 },
  },
});
export const CARD_STARS = thrownFromCard(art.VFX_CARDBITS_STAR);
export const CARD_BITS = thrownFromCard(art.VFX_CARDBITS);
/** A ring of dust round the card. */
export const DUST_RING: BurstKind = {
  textures: art.VFX_DUST_PUFFS,
  config: {
    alpha: over([0, 0.9], [0.5, 0.7], [1, 0]),
    scale: { ...over([0, 0.8], [0.2, 1.9], [1, 0.4]), minimumScaleMultiplier: 0.6 },
    color: { start: '#ffffff', end: '#bfb8b8' },
    speed: { start: 200, end: 0, minimumSpeedMultiplier: 0.5 },
    rotationSpeed: { min: -60, max: 60 },
    lifetime: { min: 0.5, max: 0.75 },
    ...AT_ONCE,
    maxParticles: 12,
    addAtBack: true,
    spawnType: 'ring',
    spawnCircle: { x: 0, y: 0, r: 100, minR: 100 },
  },
};
export const CARD_FLASH = flash(art.VFX_GLOW, '#ffffff', 10);

/** Where a right card went home: dust swells over the hole, */
export const MISSED_PUFFS: BurstKind = {
  textures: art.VFX_DUST_PUFFS,
  config: {
    alpha: over([0, 0.9], [0.4, 0.8], [1, 0]),
    scale: { ...over([0, 0.3], [0.3, 1.5], [1, 2]), minimumScaleMultiplier: 0.7 },
    color: { start: '#ffffff', end: '#d8d0cc' },
    speed: { start: 70, end: 70, minimumSpeedMultiplier: 0.4 },
    acceleration: { x: 0, y: 60 },
    rotationSpeed: { min: -60, max: 60 },
    lifetime: { min: 0.5, max: 0.75 },
    ...AT_ONCE,
    maxParticles: 6,
    spawnType: 'ring',
    spawnCircle: { x: 0, y: -55, r: 2, minR: 2 },
  },
};
/** scraps of its card fly up */
export const MISSED_BITS: BurstKind = {
  textures: art.VFX_CARDBITS,
  config: {
    alpha: over([0, 1], [0.7, 1], [1, 0]),
    scale: { ...over([0, 0.8], [0.5, 0.8], [1, 0.2]), minimumScaleMultiplier: 0.5 },
    color: always('#ffffff'),
    speed: { start: 700, end: 700, minimumSpeedMultiplier: 0.5 },
    acceleration: GRAVITY,
    startRotation: { min: -110, max: -70 },
    rotationSpeed: { min: -200, max: 200 },
    lifetime: { min: 0.5, max: 0.75 },
    ...AT_ONCE,
    maxParticles: 16,
    spawnType: 'rect',
    spawnRect: { x: -60, y: -40, w: 120, h: 30 },
  },
};
/** and light goes out in it. */
export const HOLE_GLOW: BurstKind = (({ textures, config }) => ({
  textures,
  config: { ...config, pos: { x: 0, y: 20 } },
}))(flash(art.VFX_HOLE_GLOW, '#aaaa99', 4));

// Round the board at the end, which is 747 by 482; places count from its corner.
const BOARD = { width: 747, height: 482 };
const MIDDLE = { x: BOARD.width / 2, y: BOARD.height / 2 };

/** Paper turns over as it falls: it looks narrow and wide in turn. */
const flutter = over([0, 0.4], [0.15, 1], [0.35, 0.65], [0.55, 1], [0.75, 0.65], [1, 0.9]);

export const BOARD_GLOW: BurstKind = (({ textures, config }) => ({
  textures,
  config: { ...config, pos: MIDDLE },
}))(flash(art.VFX_RECTANGULAR_GLOW, '#ffffff', 22));
/** Confetti from all along its edge. */
export const EDGE_CONFETTI: BurstKind = {
  textures: art.VFX_SMALL_CONFETTI,
  config: {
    alpha: over([0, 1], [0.8, 1], [1, 0]),
    scale: { ...flutter, minimumScaleMultiplier: 0.7 },
    color: always('#ffffff'),
    speed: { start: 200, end: 200, minimumSpeedMultiplier: 0.3 },
    acceleration: { x: 0, y: 400 },
    startRotation: { min: -130, max: -50 },
    rotationSpeed: { min: -240, max: 240 },
    lifetime: { min: 1.25, max: 1.75 },
    ...AT_ONCE,
    maxParticles: 64,
    addAtBack: true,
    spawnType: 'polygonalChain',
    spawnPolygon: [
      { x: 0, y: 0 },
      { x: BOARD.width, y: 0 },
      { x: BOARD.width, y: BOARD.height },
      { x: 0, y: BOARD.height },
      { x: 0, y: 0 },
    ],
  },
};
/** Confetti from its middle in all directions. */
export const CENTRAL_CONFETTI: BurstKind = {
  textures: art.VFX_BIG_CONFETTI,
  config: {
    alpha: over([0, 1], [0.8, 1], [1, 0]),
    scale: { ...flutter, minimumScaleMultiplier: 0.6 },
    color: always('#ffffff'),
    speed: { start: 1000, end: 1000, minimumSpeedMultiplier: 0.35 },
    acceleration: GRAVITY,
    rotationSpeed: { min: -240, max: 240 },
    lifetime: { min: 1, max: 2 },
    ...AT_ONCE,
    maxParticles: 64,
    pos: MIDDLE,
    spawnType: 'ring',
    spawnCircle: { x: 0, y: -128, r: 300, minR: 150 },
  },
};
/** Paper that sails down over the whole stage. */
const falling = (textures: readonly string[], maxParticles: number): BurstKind => ({
  textures,
  config: {
    alpha: over([0, 0], [0.1, 1], [0.8, 1], [1, 0]),
    scale: { ...flutter, minimumScaleMultiplier: 0.7 },
    color: always('#ffffff'),
    speed: { ...over([0, 1000], [0.3, 420], [1, 200]), minimumSpeedMultiplier: 0.6 },
    startRotation: { min: 80, max: 100 },
    rotationSpeed: { min: -120, max: 120 },
    lifetime: { min: 1.5, max: 2.5 },
    frequency: 0.05,
    emitterLifetime: 2,
    maxParticles,
    addAtBack: true,
    spawnType: 'rect',
    spawnRect: { x: -200, y: -200, w: 1147, h: 10 },
  },
});
export const FALLING_RIBBONS = falling(art.VFX_RIBBON_CONFETTI, 16);
export const FALLING_CONFETTI = falling(art.VFX_BIG_AND_SMALL_CONFETTI, 32);

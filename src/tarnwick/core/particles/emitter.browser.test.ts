import { Container, Texture } from 'pixi.js';
import { expect, test } from 'vitest';
import type { ParticleConfig } from './config';
import { Emitter } from './emitter';

const steady: ParticleConfig = { lifetime: { min: 1, max: 1 }, frequency: 0.1 };

function startEmitter(config: Partial<ParticleConfig> = {}) {
  const container = new Container();
  const emitter = new Emitter(container, [Texture.WHITE], { ...steady, ...config } as ParticleConfig);
  emitter.emit = true;
  return { container, emitter, first: () => container.children[0] as Container };
}

test.each([
  { config: {}, after: { 0.25: 3, 0.55: 6, 5: 10 }, why: 'one each tenth of a second, for a second' },
  { config: { maxParticles: 4 }, after: { 0.25: 3, 0.55: 4 }, why: 'never more than the most' },
  {
    config: { emitterLifetime: 0.2 },
    after: { 0.25: 2, 0.9: 2, 2: 0 },
    why: 'the emitter ends before its particles',
  },
  {
    config: { frequency: 0.0001, emitterLifetime: 0.01, maxParticles: 5 },
    after: { 0.1: 5 },
    why: 'a burst',
  },
] satisfies { config: Partial<ParticleConfig>; after: Record<number, number>; why: string }[])(
  'particles: $why',
  ({ config, after }) => {
    const { container, emitter } = startEmitter(config);
    let now = 0;
    for (const [time, count] of Object.entries(after).sort(([a], [b]) => Number(a) - Number(b))) {
      emitter.advance(Number(time) - now);
      now = Number(time);
      expect(container.children.length, `after ${time} s`).toBe(count);
    }
  },
);

test('a particle lives along its curves', () => {
  const { emitter, first } = startEmitter({
    maxParticles: 1,
    alpha: { start: 1, end: 0 },
    scale: {
      list: [
        { value: 0, time: 0 },
        { value: 2, time: 0.5 },
        { value: 0, time: 1 },
      ],
    },
    color: { start: '#000000', end: '#ff0000' },
    speed: { start: 100, end: 100 },
    startRotation: { min: 90, max: 90 },
    pos: { x: 10, y: 0 },
  });
  emitter.setOwnerPosition(0, 5);
  emitter.advance(0);
  emitter.advance(0.5);
  const { alpha, tint, x, y, scale } = first();
  expect([alpha, tint, Math.round(x), Math.round(y), scale.x]).toEqual([0.5, 0x800000, 10, 55, 2]);
});

test('thrown up, it falls, looks where it flies and keeps to its speed', () => {
  const { emitter, first } = startEmitter({
    maxParticles: 1,
    speed: { start: 100, end: 0 },
    startRotation: { min: -90, max: -90 },
    acceleration: { x: 0, y: 200 },
    maxSpeed: 50,
  });
  emitter.advance(0);
  for (let step = 0; step < 90; step++) emitter.advance(0.01);
  expect(first().y).toBeGreaterThan(0);
  expect(first().rotation).toBeCloseTo(Math.PI / 2);
});

test.each([
  { spawnType: 'ring', spawnCircle: { r: 10 }, from: 10, why: 'a ring of one radius is a line' },
  { spawnType: 'ring', spawnCircle: { r: 10, minR: 6 }, from: 6, why: 'a ring has an inner radius' },
  { spawnType: 'circle', spawnCircle: { r: 10, minR: 6 }, from: 6, why: 'a disc may have a hole' },
] as const)('where particles begin: $why', ({ spawnType, spawnCircle, from }) => {
  const { container, emitter } = startEmitter({
    frequency: 0.001,
    ...{ spawnType, spawnCircle: { x: 0, y: 0, ...spawnCircle } },
  } as Partial<ParticleConfig>);
  emitter.advance(0.5);
  const distances = container.children.map(({ x, y }) => Math.hypot(x, y));
  expect(Math.min(...distances)).toBeGreaterThan(from - 0.001);
  expect(Math.max(...distances)).toBeLessThan(10.001);
});

test('from a ring they fly outwards', () => {
  const { container, emitter } = startEmitter({
    frequency: 0.01,
    speed: { start: 100, end: 100 },
    spawnType: 'ring',
    spawnCircle: { x: 0, y: 0, r: 10 },
  } as Partial<ParticleConfig>);
  emitter.advance(0.5);
  const distances = container.children.map(({ x, y }) => Math.hypot(x, y));
  expect(Math.min(...distances)).toBeGreaterThan(9.9);
  expect(Math.max(...distances)).toBeCloseTo(60, 0);
});

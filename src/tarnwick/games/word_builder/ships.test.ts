import { expect, test } from 'vitest';
import { aim, blowAt, gunsOf, hitsFor, shipAfter } from './ships';

test.each([
  { letters: 1, hits: [0, 5] },
  { letters: 4, hits: [0, 1, 3, 4, 5] },
  { letters: 7, hits: [0, 1, 1, 2, 3, 4, 4, 5] },
  { letters: 10, hits: [0, 1, 1, 2, 2, 3, 3, 4, 4, 5, 5] },
])('of $letters letters 0 and more are right: $hits shots hit', ({ letters, hits }) => {
  expect(hits.map((_, right) => hitsFor(right / letters))).toEqual(hits);
});

test('every ship can take all shots, each at a place and on a track of its own', () => {
  const ships = [0, 1, 2, 3, 4].map(shipAfter);
  expect(new Set(ships.map(({ skin }) => skin)).size).toBe(5);
  expect(shipAfter(7)).toBe(ships[2]);
  for (const ship of ships) {
    const shots = aim(ship, 1);
    expect(new Set(shots.map(({ damage }) => damage?.track))).toEqual(new Set([5, 6, 7, 8, 9]));
    expect(new Set(shots.map(({ damage }) => damage?.anim)).size).toBe(5);
    const water = aim(ship, 0);
    expect(new Set(water.map(({ x }) => x)).size).toBe(5);
    expect(water.some(({ damage }) => damage)).toBe(false);
  }
  expect(ships.map((ship) => gunsOf(ship).length)).toEqual([1, 2, 3, 4, 6]);
  expect(blowAt(ships[1] as (typeof ships)[0], 2)).toBeUndefined();
});

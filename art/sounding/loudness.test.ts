import { expect, test } from 'vitest';
import { level, looped, loudnessOf } from './loudness';
import { noise, SAMPLE_RATE, shaped, wave } from './samples';

const tone = (volume: number) => wave(1, (time) => volume * Math.sin(2 * Math.PI * 997 * time));

test('a full tone of 997 Hz measures -3 LUFS, as the standard says', () => {
  expect(loudnessOf(tone(1))).toBeCloseTo(-3, 1);
});

test.each([
  { sound: tone(0.01), why: 'a faint tone' },
  { sound: tone(3), why: 'one that is far too loud' },
  { sound: shaped(noise(0.5), (time) => 2 ** (-time / 0.05)), why: 'a short knock with a high peak' },
])('every sound comes out equally loud and not too high: $why', ({ sound }) => {
  const made = level(sound);
  expect(Math.abs(loudnessOf(made) + 18)).toBeLessThan(1.5);
  expect(Math.max(...made.map(Math.abs))).toBeLessThan(10 ** (-3 / 20));
});

test('a loop runs from its end into its beginning without a step', () => {
  const drone = wave(3, (time) => 0.5 * Math.sin(2 * Math.PI * 123.4 * time));
  const loop = looped(drone);
  expect(loop.length).toBe(2 * SAMPLE_RATE);
  const seam = Math.abs((loop[0] ?? 0) - (loop.at(-1) ?? 0));
  expect(seam).toBeLessThan(0.01); // the drone's own steps
});

import type { Art } from '../../making/asset';
import { sound } from '../../making/sound';
import { kalimba, marimba, woodblock } from '../../sounding/instruments';
import { together } from '../../sounding/samples';
import { step } from '../../sounding/scale';

/** Two notes for a right answer; each streak of them climbs one step higher. */
const correct = (streak: number) =>
  sound(() =>
    together([
      [0, marimba(step(streak), 0.35), 0.8],
      [0.11, marimba(step(streak + 2), 0.4)],
      [0.11, kalimba(step(streak + 2), 0.45), 0.5],
    ]),
  );

export default {
  ...Object.fromEntries(
    Array.from({ length: 10 }, (_, i) => [`correct${String(i + 1).padStart(2, '0')}`, correct(i)]),
  ),
  wrong01: sound(() =>
    together([
      [0, woodblock(233, 0.25)],
      [0, marimba(116.5, 0.3), 0.5],
      [0.15, woodblock(175, 0.28)],
      [0.15, marimba(87.3, 0.35), 0.5],
    ]),
  ),
} satisfies Art;

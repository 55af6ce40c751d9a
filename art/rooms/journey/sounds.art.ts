import type { Art } from '../../making/asset';
import { sound } from '../../making/sound';
import { bell, swoosh, woodblock } from '../../sounding/instruments';
import { together } from '../../sounding/samples';

/** The air that a turning page moves, from one height to another. */
const turns = [
  [500, 1800],
  [1700, 520],
  [420, 1400],
  [620, 2100],
  [1500, 440],
] as const;

/** A lock that is shaken and stays shut. */
const rattle = () =>
  together(
    [0, 0.09, 0.18, 0.27, 0.4].flatMap((start, i) => [
      [start, bell(i % 2 ? 1320 : 1175, 0.16), 0.5],
      [start, woodblock(i % 2 ? 392 : 330, 0.12)],
    ]),
  );

export default {
  ...Object.fromEntries(
    turns.map(([from, to], i) => [`swoosh0${i}`, sound(() => swoosh(0.45 + 0.02 * i, from, to))]),
  ),
  padlock: sound(rattle),
} as Art;

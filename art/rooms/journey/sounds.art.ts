import type { Art } from '../../making/asset';
import { sound } from '../../making/sound';
import { swoosh } from '../../sounding/instruments';

/** The air that a turning page moves, from one height to another. */
const turns = [
  [500, 1800],
  [1700, 520],
  [420, 1400],
  [620, 2100],
  [1500, 440],
] as const;

export default Object.fromEntries(
  turns.map(([from, to], i) => [`swoosh0${i}`, sound(() => swoosh(0.45 + 0.02 * i, from, to))]),
) as Art;

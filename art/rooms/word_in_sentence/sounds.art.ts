import type { Art } from '../../making/asset';
import { sound } from '../../making/sound';
import { bell, kalimba, rustle, swoosh, thud } from '../../sounding/instruments';
import { together } from '../../sounding/samples';
import { step } from '../../sounding/scale';

export default {
  /** A big page turns and comes to lie. */
  vaverizaSwoosh: sound(() =>
    together([
      [0, swoosh(0.48, 420, 1700)],
      [0.08, rustle(0.3, 4, 2600, 5), 0.35],
      [0.44, thud(150, 0.16), 0.3],
    ]),
  ),
  vaverizaTink: sound(() =>
    together([
      [0, kalimba(step(10), 0.5), 0.7],
      [0, bell(step(10), 0.6), 0.5],
      [0.05, kalimba(step(12), 0.4), 0.3],
    ]),
  ),
} satisfies Art;

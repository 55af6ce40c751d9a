import type { Art } from '../../making/asset';
import { sound } from '../../making/sound';
import { rustle, swoosh } from '../../sounding/instruments';
import { together } from '../../sounding/samples';

export default {
  /** A hedge rushes past. */
  vaverizaSwoosh: sound(() =>
    together([
      [0, swoosh(0.5, 380, 1300)],
      [0.12, rustle(0.26, 5, 3200, 8), 0.3],
    ]),
  ),
} satisfies Art;

import type { Art } from '../../making/asset';
import { sound } from '../../making/sound';
import { kalimba, pop } from '../../sounding/instruments';
import { type Entry, together } from '../../sounding/samples';
import { step } from '../../sounding/scale';

/** The film bursts, a few drops follow, and the one inside is glad: a note higher each time. */
const bubblePop = (i: number) => () => {
  const drops = Array.from(
    { length: 2 + (i % 3) },
    (_, k): Entry => [0.07 + k * 0.045, pop(640 + ((i * 3 + k * 5) % 7) * 90, 0.05, 0.9), 0.34 - k * 0.07],
  );
  return together([
    [0, pop(300 + i * 36, 0.1, 1.5)],
    ...drops,
    [0.05, kalimba(step([0, 2, 3, 4, 5][i] ?? 0), 0.4), 0.32],
  ]);
};

export default Object.fromEntries(
  [0, 1, 2, 3, 4].map((i) => [`pop${i + 1}`, sound(bubblePop(i))]),
) satisfies Art;

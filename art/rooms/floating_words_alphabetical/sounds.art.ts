import type { Art } from '../../making/asset';
import { sound } from '../../making/sound';
import { swoosh } from '../../sounding/instruments';
import { band, dice, noise, shaped, swell, together } from '../../sounding/samples';

/** A page that tears: thread after thread gives way, faster and higher. */
const rip = () => {
  const seconds = 0.42;
  const throwDice = dice(5);
  const threads: number[] = [];
  for (let time = 0; time < seconds; time += 0.012 - 0.014 * time + 0.006 * throwDice()) threads.push(time);
  const tear = band(noise(seconds, 12), (time) => 900 + 2600 * time, 0.9);
  let thread = 0;
  const crackling = shaped(tear, (time) => {
    while ((threads[thread + 1] ?? 1) <= time) thread++;
    return 0.25 + 0.9 * 2 ** (-(time - (threads[thread] ?? 0)) / 0.0035);
  });
  return together([
    [0, shaped(crackling, swell(seconds, 0.12, 0.4))],
    [0.26, swoosh(0.4, 900, 300), 0.5],
  ]);
};

export default { rip: sound(rip) } satisfies Art;

import type { Art } from '../../making/asset';
import { loop } from '../../making/sound';
import { pop } from '../../sounding/instruments';
import { looped } from '../../sounding/loudness';
import { dice, type Entry, muffle, noise, shaped, together } from '../../sounding/samples';

const SECONDS = 15;

/** Deep water that heaves slowly, with a few bubbles: nothing where speech lies. */
const underwater = () => {
  const heave = (time: number) => 0.7 + 0.3 * Math.sin((2 * Math.PI * time) / 5);
  const rumble = shaped(muffle(noise(SECONDS + 1, 21), 160, 3), heave);
  const throwDice = dice(8);
  const bubbles = Array.from({ length: 26 }, (): Entry => {
    const [start, size] = [throwDice() * SECONDS, throwDice()];
    return [start, pop(220 + 380 * size, 0.07 + 0.06 * (1 - size), 0.8), 0.05 + 0.05 * throwDice()];
  });
  return looped(together([[0, rumble, 6], ...bubbles], SECONDS + 1));
};

export default { underwaterLoop: loop(underwater) } satisfies Art;

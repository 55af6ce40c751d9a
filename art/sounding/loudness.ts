import { SAMPLE_RATE, type Sound, silence } from './samples';

const TARGET = -18; // LUFS
const HIGHEST_PEAK = 0.7; // 3 dB under full

type Filter = [b0: number, b1: number, b2: number, a1: number, a2: number];

/** What the ear hears of a sound: less of the lows, more of the highs (ITU-R BS.1770). */
const EAR: readonly Filter[] = [
  [1.53084123, -2.6509799952, 1.1690790799, -1.6636551132, 0.7125954281],
  [1, -2, 1, -1.9891696736, 0.9891990357],
];

function filter(sound: Sound, [b0, b1, b2, a1, a2]: Filter): Sound {
  const filtered = new Float32Array(sound.length);
  let x1 = 0;
  let x2 = 0;
  let y1 = 0;
  let y2 = 0;
  for (let i = 0; i < sound.length; i++) {
    const x = sound[i] ?? 0;
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    x2 = x1;
    x1 = x;
    y2 = y1;
    y1 = y;
    filtered[i] = y;
  }
  return filtered;
}

/** Loudness in LUFS: the mean of what is heard, without its pauses. */
export function loudnessOf(sound: Sound) {
  const heard = EAR.reduce(filter, sound);
  const block = Math.round(0.4 * SAMPLE_RATE);
  const powers: number[] = [];
  for (let start = 0; start === 0 || start + block <= heard.length; start += block / 4) {
    let sum = 0;
    for (let i = start; i < Math.min(start + block, heard.length); i++) sum += (heard[i] ?? 0) ** 2;
    powers.push(sum / block);
  }
  const mean = (list: readonly number[]) => list.reduce((sum, power) => sum + power, 0) / (list.length || 1);
  const inLufs = (power: number) => -0.691 + 10 * Math.log10(power || 1e-12);
  const audible = powers.filter((power) => inLufs(power) > -70);
  const limit = inLufs(mean(audible)) - 10;
  return inLufs(mean(audible.filter((power) => inLufs(power) > limit)));
}

/** All sounds are equally loud; the volumes in the games do the mixing. */
export function level(sound: Sound): Sound {
  const loudness = loudnessOf(sound);
  if (loudness < -70) return sound;
  const gain = 10 ** ((TARGET - loudness) / 20);
  // what would be too high is rounded off, not cut
  const bend = (value: number) => HIGHEST_PEAK * Math.tanh(value / HIGHEST_PEAK);
  const peak = sound.reduce((high, value) => Math.max(high, Math.abs(value)), 0) * gain;
  const fit = Math.min(1, (1.6 * HIGHEST_PEAK) / peak);
  return sound.map((value) => (peak > HIGHEST_PEAK * 0.8 ? bend(value * gain * fit) : value * gain)) as Sound;
}

/** Soft ends of 5 ms, so that no sound begins or ends with a click. */
export function withSoftEnds(sound: Sound): Sound {
  const length = Math.min(Math.round(0.005 * SAMPLE_RATE), Math.floor(sound.length / 2));
  return sound.map((value, i) => value * Math.min(1, i / length, (sound.length - 1 - i) / length)) as Sound;
}

/** Lets the end of a sound run into its beginning: the result is `fade` seconds shorter and goes on for ever. */
export function looped(sound: Sound, fade = 1): Sound {
  const overlap = Math.round(fade * SAMPLE_RATE);
  const loop = silence((sound.length - overlap) / SAMPLE_RATE);
  loop.set(sound.subarray(0, loop.length));
  for (let i = 0; i < overlap; i++) {
    const turn = (i / overlap) * (Math.PI / 2);
    loop[i] = (sound[i] ?? 0) * Math.sin(turn) + (sound[loop.length + i] ?? 0) * Math.cos(turn);
  }
  return loop;
}

/** Samples between -1 and 1, one channel. */
export type Sound = Float32Array<ArrayBuffer>;

export const SAMPLE_RATE = 44100;

export const silence = (seconds: number): Sound => new Float32Array(Math.round(seconds * SAMPLE_RATE));

/** Computes every sample from its time in seconds. */
export function wave(seconds: number, at: (time: number, index: number) => number): Sound {
  const sound = silence(seconds);
  for (let i = 0; i < sound.length; i++) sound[i] = at(i / SAMPLE_RATE, i);
  return sound;
}

export type Entry = [start: number, sound: Sound, gain?: number];

/** Lays sounds over one another; the result lasts until the last one has ended, or exactly `seconds`. */
export function together(entries: readonly Entry[], seconds?: number): Sound {
  const end = seconds ?? Math.max(0, ...entries.map(([start, sound]) => start + sound.length / SAMPLE_RATE));
  const mixed = silence(end);
  for (const [start, sound, gain = 1] of entries) {
    const from = Math.round(start * SAMPLE_RATE);
    const last = Math.min(sound.length, mixed.length - from);
    for (let i = Math.max(0, -from); i < last; i++)
      mixed[from + i] = (mixed[from + i] ?? 0) + (sound[i] ?? 0) * gain;
  }
  return mixed;
}

/** Random numbers between 0 and 1, the same ones at every build. */
export function dice(seed = 1) {
  let state = seed * 2654435761;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}

export function noise(seconds: number, seed = 1) {
  const throwDice = dice(seed);
  return wave(seconds, () => throwDice() * 2 - 1);
}

/** A filter that lets one band through; its middle may move in time. */
export function band(sound: Sound, middle: number | ((time: number) => number), sharpness = 1): Sound {
  const filtered = new Float32Array(sound.length);
  let [low, high] = [0, 0];
  for (let i = 0; i < sound.length; i++) {
    const frequency = typeof middle === 'number' ? middle : middle(i / SAMPLE_RATE);
    const f = 2 * Math.sin((Math.PI * Math.min(frequency, SAMPLE_RATE / 6)) / SAMPLE_RATE);
    low += f * high;
    high += f * ((sound[i] ?? 0) - low - high / sharpness);
    filtered[i] = high;
  }
  return filtered;
}

/** A filter that takes the highs away. */
export function muffle(sound: Sound, frequency: number, times = 1): Sound {
  const share = 1 - Math.exp((-2 * Math.PI * frequency) / SAMPLE_RATE);
  let muffled = sound;
  for (let pass = 0; pass < times; pass++) {
    const next = new Float32Array(muffled.length);
    let value = 0;
    for (let i = 0; i < muffled.length; i++) {
      value += share * ((muffled[i] ?? 0) - value);
      next[i] = value;
    }
    muffled = next;
  }
  return muffled;
}

export const shaped = (sound: Sound, loudness: (time: number) => number): Sound =>
  sound.map((value, i) => value * loudness(i / SAMPLE_RATE)) as Sound;

/** Up in `rise` seconds, then down by half every `half` seconds. */
export const decay = (rise: number, half: number) => (time: number) =>
  time < rise ? time / rise : 2 ** (-(time - rise) / half);

/** Up, held and down again. */
export const swell =
  (seconds: number, rise = 0.3, fall = 0.5) =>
  (time: number) =>
    Math.max(0, Math.min(1, time / (seconds * rise), (seconds - time) / (seconds * fall)));

/** Lets a note that would break off while it rings die away instead. */
export const dying = (sound: Sound, seconds = 0.15) =>
  shaped(sound, (time) => Math.min(1, (sound.length / SAMPLE_RATE - time) / seconds));

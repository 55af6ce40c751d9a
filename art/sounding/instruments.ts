import {
  band,
  decay,
  dice,
  muffle,
  noise,
  SAMPLE_RATE,
  type Sound,
  shaped,
  silence,
  swell,
  together,
  wave,
} from './samples';

const TURN = 2 * Math.PI;

type Partial = [ratio: number, gain: number, half: number];

const STRIKE = 0.002; // seconds in which a struck tone reaches its loudness

/** A struck bar or bell: pure tones that die away one after another. */
function struck(pitch: number, seconds: number, partials: readonly Partial[]) {
  const sound = silence(seconds);
  for (const [ratio, gain, half] of partials) {
    // From sample to sample a tone turns and shrinks by the same share: that spares a sine and a power for each.
    const angle = (TURN * pitch * ratio) / SAMPLE_RATE;
    const shrunk = 2 ** (-1 / (half * SAMPLE_RATE));
    const [along, across] = [shrunk * Math.cos(angle), shrunk * Math.sin(angle)];
    let x = gain;
    let y = 0;
    for (let i = 0; i < sound.length; i++) {
      sound[i] = (sound[i] ?? 0) + y;
      const turned = along * x - across * y;
      y = across * x + along * y;
      x = turned;
    }
  }
  for (let i = 0; i < Math.min(sound.length, STRIKE * SAMPLE_RATE); i++)
    sound[i] = ((sound[i] ?? 0) * i) / (STRIKE * SAMPLE_RATE);
  return sound;
}

export const marimba = (pitch: number, seconds = 0.7) =>
  together([
    [
      0,
      struck(pitch, seconds, [
        [1, 0.8, 0.09],
        [3.93, 0.22, 0.03],
        [9.2, 0.08, 0.012],
      ]),
    ],
    [0, shaped(band(noise(0.03, 3), pitch * 2.5, 2), decay(0.001, 0.005)), 0.4],
  ]);

export const kalimba = (pitch: number, seconds = 1) =>
  struck(pitch, seconds, [
    [1, 0.7, 0.16],
    [2.01, 0.12, 0.1],
    [5.4, 0.12, 0.03],
    [8.9, 0.05, 0.015],
  ]);

export const bell = (pitch: number, seconds = 1.4) =>
  struck(pitch, seconds, [
    [1, 0.5, 0.3],
    [2.76, 0.25, 0.16],
    [5.4, 0.16, 0.08],
    [8.93, 0.08, 0.04],
  ]);

/** Wood on wood. */
export const woodblock = (pitch: number, seconds = 0.25) =>
  together([
    [
      0,
      struck(pitch, seconds, [
        [1, 0.8, 0.028],
        [1.51, 0.3, 0.02],
        [2.6, 0.16, 0.01],
      ]),
    ],
    [0, shaped(band(noise(0.02, 5), pitch * 3, 1.5), decay(0.0005, 0.003)), 0.5],
  ]);

/** A plucked string. */
export function pluck(pitch: number, seconds = 1, brightness = 0.5): Sound {
  const sound = silence(seconds);
  const period = Math.round(44100 / pitch);
  const start = muffle(noise(period / 44100 + 0.001, Math.round(pitch)), 1200 + brightness * 6000);
  for (let i = 0; i < sound.length; i++)
    sound[i] =
      i < period ? (start[i] ?? 0) : 0.4975 * ((sound[i - period] ?? 0) + (sound[i - period - 1] ?? 0));
  return sound;
}

/** A soft flute of clay; `bend` says by how much of its pitch it slides. */
export function ocarina(pitch: number, seconds = 0.5, bend: (share: number) => number = () => 0) {
  let phase = 0;
  const tone = wave(seconds, (time) => {
    const vibrato = 0.006 * Math.sin(TURN * 5.5 * time) * Math.min(1, time / 0.25);
    phase += (TURN * pitch * (1 + vibrato + bend(time / seconds))) / 44100;
    return Math.sin(phase) + 0.12 * Math.sin(2 * phase) + 0.05 * Math.sin(3 * phase);
  });
  const breath = band(noise(seconds, Math.round(pitch)), pitch * 2, 4);
  return shaped(
    together([
      [0, tone, 0.6],
      [0, breath, 0.05],
    ]),
    swell(seconds, 0.12, 0.3),
  );
}

/** Air that something quick pushes aside, from one height to another. */
export const swoosh = (seconds = 0.45, from = 500, to = 1800) =>
  shaped(
    band(noise(seconds, 7), (time) => from * (to / from) ** (time / seconds), 2.2),
    swell(seconds, 0.45, 0.5),
  );

/** A bubble or a cork: a short tone that jumps up. */
export function pop(pitch = 420, seconds = 0.08, jump = 1.2) {
  let phase = 0;
  const tone = wave(seconds, (time) => {
    phase += (TURN * pitch * (1 + (jump * time) / seconds)) / 44100;
    return Math.sin(phase);
  });
  return shaped(tone, (time) => Math.min(1, time / 0.003) * (1 - time / seconds) ** 1.5);
}

/** Brush, pencil or paper: short strokes of dry noise. */
export function rustle(seconds = 0.3, strokes = 3, pitch = 3500, seed = 1) {
  const throwDice = dice(seed);
  const length = seconds / strokes;
  return together(
    Array.from({ length: strokes }, (_, i) => {
      const stroke = length * (0.7 + throwDice() * 0.3);
      const grain = band(noise(stroke, seed * 31 + i), pitch * (0.8 + throwDice() * 0.5), 0.9);
      return [i * length, shaped(grain, swell(stroke, 0.3, 0.6)), 0.6 + throwDice() * 0.4];
    }),
  );
}

/** Something heavy on soft ground. */
export function thud(pitch = 90, seconds = 0.3) {
  let phase = 0;
  const tone = wave(seconds, (time) => {
    phase += (TURN * pitch * (1 + 1.5 * 2 ** (-time / 0.02))) / 44100;
    return Math.sin(phase);
  });
  return together([
    [0, shaped(tone, decay(0.002, seconds / 5))],
    [0, shaped(muffle(noise(seconds, 11), 500, 2), decay(0.001, 0.02)), 1.2],
  ]);
}

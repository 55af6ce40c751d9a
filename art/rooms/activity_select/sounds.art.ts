import type { Art } from '../../making/asset';
import { loop, sound } from '../../making/sound';
import { bell, kalimba, marimba, ocarina, pluck, swoosh } from '../../sounding/instruments';
import { looped } from '../../sounding/loudness';
import { type Entry, muffle, noise, shaped, swell, together, wave } from '../../sounding/samples';
import { BEAT, step } from '../../sounding/scale';

const LOOP_SECONDS = 14;

/** The portal hums: low tones that swell by turns over moving air, nothing where speech lies. */
function hum() {
  const seconds = LOOP_SECONDS + 1;
  const tones = [-15, -12, -10, -7].map((note, i): Entry => {
    const pitch = step(note);
    const breath = (time: number) =>
      0.55 + 0.45 * Math.sin((2 * Math.PI * (i + 1) * time) / LOOP_SECONDS + i);
    return [0, wave(seconds, (time) => breath(time) * Math.sin(2 * Math.PI * pitch * time)), 0.3 / (i + 1)];
  });
  return looped(together([...tones, [0, muffle(noise(seconds, 17), 240, 3), 2.4]], seconds));
}

/** A shimmer that climbs and is gone. */
function warp() {
  const notes = Array.from(
    { length: 16 },
    (_, i): Entry => [i * 0.09, bell(step(i - 5), 0.7), 0.1 + 0.012 * i],
  );
  let phase = 0;
  const rising = wave(2, (time) => {
    phase += (2 * Math.PI * 180 * 2 ** (1.6 * time)) / 44100;
    return Math.sin(phase + 2.5 * Math.sin(phase * 0.5));
  });
  return together([
    ...notes,
    [0, shaped(rising, swell(2, 0.7, 0.3)), 0.16],
    [0.2, swoosh(1.7, 260, 1700), 0.5],
  ]);
}

/** The elder's tune: steps of the scale by beat, slow, over deep plucked strings. */
function theme() {
  const tune = [
    [0, -1, 2],
    [2, 0, 1],
    [3, 2, 3],
    [6, 1, 1],
    [7, 0, 1],
    [8, -1, 4],
    [12, -1, 1],
    [13, 1, 1],
    [14, 3, 2],
    [16, 2, 1],
    [17, 1, 1],
    [18, 0, 1.5],
    [19.5, 1, 0.5],
    [20, -1, 4],
  ] as const;
  const roots = [-11, -10, -13, -11, -11, -10, -12, -11];
  return together([
    ...tune.map(([beat, note, length]): Entry => [beat * BEAT, ocarina(step(note - 2), length * BEAT), 0.4]),
    ...tune.map(([beat, note]): Entry => [beat * BEAT + 0.05, kalimba(step(note + 3), 1), 0.12]),
    ...roots.flatMap((root, bar): Entry[] =>
      [0, 2, 4, 5, 4, 2].map((above, i) => [
        (bar * 3 + i / 2) * BEAT,
        i === 0 ? marimba(step(root), 1.2) : pluck(step(root + above), 1.2, 0.25),
        i === 0 ? 0.5 : 0.3,
      ]),
    ),
    [23.5 * BEAT, bell(step(4), 1.6), 0.1],
  ]);
}

export default {
  elderThemeMusic: sound(theme),
  portalLoop: loop(hum),
  portalWarp: sound(warp),
} satisfies Art;

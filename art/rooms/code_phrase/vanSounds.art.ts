import type { Art } from '../../making/asset';
import { numbered, sound } from '../../making/sound';
import { bell, kalimba, ocarina, pop, thud, woodblock } from '../../sounding/instruments';
import { band, decay, type Entry, noise, shaped, swell, together, wave } from '../../sounding/samples';
import { step } from '../../sounding/scale';

/** Somebody looks for the right place on a dial: hiss, and a whistle that slides into tune. */
const tuning = (whistles: readonly number[], i: number) => {
  const seconds = 0.62 + i * 0.08;
  const along = (time: number) => {
    const place = Math.min(0.999, time / seconds) * (whistles.length - 1);
    const from = whistles[Math.floor(place)] ?? 0;
    return from + ((whistles[Math.floor(place) + 1] ?? from) - from) * (place % 1);
  };
  let phase = 0;
  const whistle = wave(seconds, (time) => {
    phase += (2 * Math.PI * along(time)) / 44100;
    return Math.sin(phase) * (0.7 + 0.3 * Math.sin(2 * Math.PI * 31 * time));
  });
  const hiss = band(noise(seconds, i + 3), (time) => 700 + along(time) * 0.9, 1.4);
  return together([
    [0, shaped(hiss, swell(seconds, 0.15, 0.3)), 0.5],
    [0, shaped(whistle, swell(seconds, 0.2, 0.25)), 0.22],
    [seconds - 0.04, kalimba(step(5 + i), 0.4), 0.4],
  ]);
};
const click = () =>
  together([
    [0, woodblock(1500, 0.06), 0.5],
    [0.03, shaped(band(noise(0.09, 4), 1700, 1.2), decay(0.004, 0.02)), 0.6],
    [0.07, pop(880, 0.06, 0.1), 0.35],
  ]);

/** The little motor of a van made of cardboard: so many putts a second. */
function motor(seconds: number, putts: (share: number) => number, loudness: (time: number) => number) {
  const beats: Entry[] = [];
  for (let time = 0, i = 0; time < seconds; i++) {
    const rate = putts(time / seconds);
    beats.push([time, woodblock(250 + rate * 5 + (i % 2) * 24, 0.07), 0.36], [time, thud(130, 0.07), 0.24]);
    beats.push([time, shaped(band(noise(0.05, i + 1), 620, 1.2), decay(0.003, 0.012)), 0.6]);
    time += 1 / rate;
  }
  return shaped(together(beats, seconds), loudness);
}
const squeak = (pitch: number, seconds: number) =>
  ocarina(pitch, seconds, (share) => 0.1 * Math.sin(share * 3) - 0.16 * share);
const vanStops = () =>
  together([
    [0, motor(0.95, (share) => 26 - 17 * share, swell(0.95, 0.3, 0.3))],
    [0.5, squeak(1180, 0.26), 0.2],
    [0.78, thud(120, 0.2), 0.5],
    [0.86, bell(step(4), 0.6), 0.16],
  ]);
const vanStarts = () =>
  together([
    [0, pop(240, 0.09, 0.4), 0.5],
    [0.06, motor(1.05, (share) => 11 + 22 * share, swell(1.05, 0.1, 0.5))],
    [0.2, ocarina(step(-3), 0.12), 0.3],
    [0.36, ocarina(step(-3), 0.2), 0.3],
  ]);

export default {
  ...numbered(
    'sfxBroadCast',
    [
      [2100, 900, 1500, 1050],
      [800, 1900, 1100, 1250],
      [1600, 700, 2000, 1400],
    ].map((stations, i) => () => tuning(stations, i)),
  ),
  sfxGlitch1: sound(click),
  sfxVanStop1: sound(vanStops),
  sfxVanStart1: sound(vanStarts),
} satisfies Art;

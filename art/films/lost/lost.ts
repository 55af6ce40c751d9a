import { fill, text } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { boxOf } from '../../drawing/raster';
import { box } from '../../drawing/shapes';
import { pluck, pop, rustle, swoosh, thud, woodblock } from '../../sounding/instruments';
import { band, type Entry, noise, type Sound, shaped, swell, together } from '../../sounding/samples';
import { BEAT, step } from '../../sounding/scale';
import type { Film } from '../film';
import { speech } from '../speech';
import { map } from './chart';
import { desert } from './desert';
import { closeUp, joins } from './joins';
import { pudding } from './pudding';
import { rescue } from './rescue';
import { SCENES, SCRIPT, type Scene, SECONDS, VOICES } from './script';
import { station } from './station';

const scenes: Record<Scene, (time: number) => string> = {
  desert,
  station,
  pudding,
  slip: closeUp,
  joins,
  chart: map,
  rescue,
};
const order = Object.keys(SCENES) as Scene[];
const sceneAt = (time: number) => order.findLast((each) => SCENES[each] <= time) ?? 'desert';

const LINGERS = 0.7; // seconds for which words can still be read

/** What is said can also be read. */
function caption(time: number) {
  const line = SCRIPT.findLast(({ from }) => from <= time);
  if (!line || time > line.to + LINGERS || sceneAt(line.from) !== sceneAt(time)) return '';
  const words = text(640, 683, line.text, 34, line.who === 'explorer' ? C.white : '#FFE08A');
  const width = (boxOf(words)?.width ?? 0) + 56;
  return fill(box(640 - width / 2, 644, width, 56, 28), '#1B1B33', 0.84) + words;
}

/** Whoever is not in the scene is heard over the radio. */
const isNear = (who: 'explorer' | 'station', scene: Scene) =>
  scene === 'rescue' ||
  (who === 'station' ? ['station', 'pudding'] : ['desert', 'slip', 'joins']).includes(scene);
const overRadio = (sound: Sound) => {
  const seconds = sound.length / 44_100 + 0.16;
  return together([
    [0, shaped(band(noise(seconds, 4), 1800, 1.2), swell(seconds, 0.04, 0.04)), 0.06],
    [0.08, sound, 0.6],
    [0.08, band(sound, 1500, 0.9), 2],
  ]);
};

const voices = () =>
  SCRIPT.map(({ from, who, text: words }): Entry => {
    const { speaker, pace } = VOICES[who];
    const said = speech(speaker, words.replace(/[“”]/g, '').replaceAll('’', "'"), pace);
    return isNear(who, sceneAt(from))
      ? [from, said, who === 'station' ? 2.1 : 1.5]
      : [from - 0.08, overRadio(said), 1.5];
  });

const typing = Array.from(
  { length: 25 },
  (_, i): Entry => [5.2 + i * 0.12, woodblock(900 + (i % 3) * 90, 0.05), 0.16],
);

/** Low strings that walk on quietly while others talk. */
function walking(seconds: number) {
  const notes = [-10, -8, -9, -7, -10, -8, -6, -7];
  return together(
    Array.from(
      { length: Math.floor((seconds - 1.4) / BEAT) },
      (_, i): Entry => [
        i * BEAT,
        pluck(step(notes[Math.floor(i / 2) % notes.length] ?? -10) * (i % 2 ? 1.5 : 1), 0.7, 0.1),
        i % 2 ? 0.3 : 0.55,
      ],
    ),
    seconds,
  );
}

/** One letter too many sends the rescuers to a pudding; the joins of long words bring them back. */
export const oneSTooMany: Film = {
  music: walking,
  shots: [
    {
      seconds: SECONDS,
      picture: (time) => {
        const scene = sceneAt(time);
        return scenes[scene](time - SCENES[scene]) + caption(time);
      },
      sounds: () => [
        ...voices(),
        ...typing,
        [SCENES.station + 0.1, rustle(0.5, 5, 2600), 0.2],
        [SCENES.station + 4.6, pop(300, 0.12), 0.35],
        ...[0, 0.9, 1.8, 2.7, 3.6].map((dig): Entry => [SCENES.pudding + dig, thud(110, 0.18), 0.3]),
        [SCENES.joins + 0.55, thud(120, 0.25), 0.5],
        [SCENES.joins + 6.6, woodblock(500, 0.2), 0.45],
        [SCENES.joins + 10.65, thud(120, 0.25), 0.5],
        [SCENES.joins + 11.6, woodblock(500, 0.2), 0.45],
        ...[3.8, 8.4, 13].map((line): Entry => [SCENES.chart + line, rustle(0.6, 3, 3000), 0.2]),
        [SCENES.chart + 15.9, thud(150, 0.2), 0.5],
        [SCENES.rescue, swoosh(2, 250, 700), 0.18],
      ],
    },
  ],
};

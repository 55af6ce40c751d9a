// The backdrop in two layers, between which the van drives. Origin: the middle of the stage.
import { clip, fill, soft } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { box, pebble } from '../../drawing/shapes';
import type { Animation } from '../../rigging/animation';
import { type Rig, slot } from '../../rigging/rig';
import { late } from './cardboard';
import { heaven, land } from './evening';
import { PLACES } from './places';

const inSkins = (pictures: (place: (typeof PLACES)[keyof typeof PLACES]) => Record<string, () => string>) =>
  Object.fromEntries(
    Object.entries(PLACES).map(([name, place]) => [
      name,
      Object.fromEntries(Object.entries(pictures(place)).map(([part, draw]) => [part, { [part]: draw }])),
    ]),
  );
/** What lies between two heights of the stage, and a little over its edges. */
const strip = (from: number, to: number, draw: () => string) => () =>
  clip(box(-4, from, 1288, to - from), draw());

const sky = ({ hour }: (typeof PLACES)['BG_1']) => strip(-4, 330, () => heaven(hour));
const hills = ({ hour }: (typeof PLACES)['BG_1']) => strip(150, 640, () => land(hour));
const gates = ({ gates: draw }: (typeof PLACES)['BG_1']) => strip(-4, 772, draw);

const cloud = (width: number) => () =>
  soft(
    pebble(-width * 0.28, -width * 0.2, width * 0.5, width * 0.24) +
      pebble(width * 0.08, -width * 0.3, width * 0.5, width * 0.34) +
      pebble(width * 0.36, -width * 0.16, width * 0.34, width * 0.2),
    late(C.white, 0.5),
    6,
  );
const shootingStar = () =>
  `<linearGradient id="tail"><stop stop-color="#FFF3CC"/><stop offset="1" stop-color="#FFF3CC" stop-opacity="0"/></linearGradient>` +
  fill('M0 -4Q-5 0 0 4L150 1V-1Z', 'url(#tail)');

const MIDDLE = { x: -640, y: -384 };
export const LAND: Rig = {
  bones: {
    root: ['', 0, 0],
    stage: ['root', MIDDLE.x, MIDDLE.y],
    cloudNear: ['stage', 180, 130],
    cloudFar: ['stage', 1010, 214],
    star: ['stage', 190, 16],
  },
  slots: [
    slot('sky', 'stage', { sky: sky(PLACES.BG_1) }),
    slot('star', 'star', { star: shootingStar }, { shown: null }),
    slot('cloudFar', 'cloudFar', cloud(130)),
    slot('cloudNear', 'cloudNear', cloud(190)),
    slot('hills', 'stage', { hills: hills(PLACES.BG_1) }),
  ],
  skins: inSkins((place) => ({ sky: sky(place), hills: hills(place) })),
};
export const GATES: Rig = {
  bones: { root: ['', 0, 0], stage: ['root', MIDDLE.x, MIDDLE.y] },
  slots: [slot('gates', 'stage', { gates: gates(PLACES.BG_1) })],
  skins: inSkins((place) => ({ gates: gates(place) })),
};

/** The clouds drift as long as anybody plays; now and then a star falls. It rests on a whole picture. */
const MINUTES = 4;
const FALLS = [7, 49, 95, 150, 205];
export const landIdle: Animation = {
  seconds: MINUTES * 60,
  keys: [
    [MINUTES * 60, { cloudNear: { x: 900 }, cloudFar: { x: -620 } }, 'even'],
    ...FALLS.flatMap(
      (time) =>
        [
          [time, { star: { rot: -24 } }, 'jump'],
          [time + 0.9, { star: { x: -360, y: 160, rot: -24 } }, 'in'],
        ] as const,
    ),
    [MINUTES * 60, { star: {} }, 'jump'],
  ],
  show: {
    star: FALLS.flatMap(
      (time) =>
        [
          [time, 'star'],
          [time + 0.7, null],
        ] as const,
    ),
  },
};
export const gatesIdle: Animation = { seconds: 0.1, keys: [[0, { stage: {} }]] };

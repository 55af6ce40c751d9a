import { at, fill, shape } from '../../drawing/paint';
import { oval, star } from '../../drawing/shapes';
import { chest, chestParts, type Worth } from '../../drawing/things';
import type { Art } from '../../making/asset';
import { image } from '../../making/image';
import { skeleton } from '../../making/skeleton';
import type { Animation, Key } from '../../rigging/animation';
import { type Pose, type Rig, slot } from '../../rigging/rig';

const SIZE = 180;
const HINGE = 88; // height of the lid's lower edge
const OPENING = 20; // the opening lies so far above the skeleton's own place
const SCALE = 4.35; // the scene in which a chest opens shows it at 0.23
const GLOWS: Record<Worth, string> = {
  common: '#fff3c4',
  rare: '#ffe27a',
  mythic: '#b9f0ff',
  gem: '#a5dcff',
};

/** The box stands on its middle, the lid hangs at its hinge. */
const inBox = (body: string) => at(-SIZE / 2, -SIZE, body);
const onLid = (body: string) => at(-SIZE / 2, -HINGE, body);

const rays = (colour: string) => () =>
  [-48, -24, 0, 24, 48]
    .map((degrees, i) =>
      at(0, 0, fill('M-9 0L-30 -190H30L9 0Z', `url(#ray${colour.slice(1)}${i % 2})`), 1, degrees),
    )
    .join('') +
  [0, 1]
    .map(
      (i) =>
        `<linearGradient id="ray${colour.slice(1)}${i}" x1="0" y1="1" x2="0" y2="0"><stop offset="0" stop-color="${colour}" stop-opacity="${0.9 - i * 0.25}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></linearGradient>`,
    )
    .join('');

const dust = () =>
  fill(oval(-34, -20, 20, 15) + oval(0, -34, 26, 20) + oval(36, -18, 18, 14), '#e9dcc6', 0.85);

function rigOf(worth: Worth): Rig {
  const parts = chestParts(worth);
  return {
    bones: {
      root: ['', 0, 0],
      box: ['root', 0, SIZE - HINGE - OPENING],
      light: ['box', 0, HINGE - SIZE + 14],
      lid: ['box', 0, HINGE - SIZE],
      sparkA: ['light', 0, 0],
      sparkB: ['light', 0, 0],
      sparkC: ['light', 0, 0],
    },
    slots: [
      slot('lidBack', 'lid', { lidBack: () => onLid(parts.lidInside) }, { shown: null }),
      slot('inside', 'box', () => inBox(parts.inside)),
      slot('light', 'light', { rays: rays(GLOWS[worth]), dust }, { shown: null }),
      ...['sparkA', 'sparkB', 'sparkC'].map((name) =>
        slot(
          name,
          name,
          { [name]: () => shape(star(0, 0, 17), GLOWS[worth], 3, { line: 6 }) },
          { shown: null },
        ),
      ),
      slot('front', 'box', () => inBox(parts.front)),
      slot('lid', 'lid', () => onLid(parts.lid)),
      slot('rim', 'lid', () => onLid(parts.rim)),
      slot('lock', 'lid', () => onLid(parts.lock)),
    ],
  };
}

const squash = (by: number) => ({ sx: 1 + by, sy: 1 - by });

/** Crouch, stretch, and the lid flies up behind the box. */
const opening: Key[] = [
  [0.12, { box: squash(0.09), lid: {} }],
  [0.24, { box: squash(-0.06), lid: { y: -46, sy: 0.75 } }, 'out'],
  [0.36, { box: squash(0.05), lid: { y: -30, sy: 0.52 } }, 'in'],
  [0.52, { box: squash(-0.02), lid: { y: -34, sy: 0.58 } }],
  [0.66, { box: {}, lid: { y: -32, sy: 0.56 } }],
];
/** From here on the lid stands behind what is in the chest. */
const lidBehind: NonNullable<Animation['show']> = {
  lidBack: [[0.24, 'lidBack']],
  lid: [[0.24, null]],
  rim: [[0.24, null]],
  lock: [[0.24, null]],
};
const staysOpen = (seconds: number, light: Pose = {}): Key => [
  seconds,
  { lid: { y: -32, sy: 0.56 }, ...light },
  'even',
];

const flight = (bone: string, x: number, start: number): Key[] => [
  [start, { [bone]: { sx: 0.2, sy: 0.2 } }],
  [start + 0.4, { [bone]: { x: x * 0.7, y: -120, rot: 120 } }, 'out'],
  [start + 0.8, { [bone]: { x, y: -70, rot: 220, sx: 0.1, sy: 0.1 } }, 'in'],
];

const ANIMATIONS: Record<'static' | 'idle' | 'open' | 'openEmpty', Animation> = {
  static: { seconds: 0.1, keys: [] },
  idle: {
    seconds: 2.4,
    isLoop: true,
    keys: [
      [0.12, { box: squash(0.06) }],
      [0.3, { box: { ...squash(-0.05), y: -10, rot: -3 }, lid: { y: -8 } }, 'out'],
      [0.46, { box: squash(0.05), lid: {} }, 'in'],
      [0.62, { box: { ...squash(-0.02), rot: 2 }, lid: { y: -3 } }],
      [0.8, { box: {}, lid: {} }],
    ],
  },
  open: {
    seconds: 2.2,
    keys: [
      ...opening,
      [0.24, { light: { sx: 0.3, sy: 0.1 } }],
      [0.6, { light: { sx: 1, sy: 1 } }, 'over'],
      [1.4, { light: { sx: 1.08, sy: 0.94 } }],
      staysOpen(2.2, { light: { sx: 1, sy: 0.9 } }),
      ...flight('sparkA', -86, 0.6),
      ...flight('sparkB', 20, 0.8),
      ...flight('sparkC', 92, 0.7),
    ],
    show: {
      ...lidBehind,
      light: [[0.24, 'rays']],
      sparkA: [
        [0.6, 'sparkA'],
        [1.4, null],
      ],
      sparkB: [
        [0.8, 'sparkB'],
        [1.6, null],
      ],
      sparkC: [
        [0.7, 'sparkC'],
        [1.5, null],
      ],
    },
  },
  openEmpty: {
    seconds: 1.6,
    keys: [
      ...opening,
      [0.3, { light: { sx: 0.3, sy: 0.3 } }],
      [0.9, { light: { y: -60, sx: 1.2, sy: 1.1 } }, 'out'],
      [1.3, { light: { y: -90, sx: 0.1, sy: 0.1 } }],
      staysOpen(1.6),
    ],
    show: {
      ...lidBehind,
      light: [
        [0.3, 'dust'],
        [1.3, null],
      ],
    },
  },
};

const WORTHS: readonly Worth[] = ['gem', 'common', 'rare', 'mythic'];

export default Object.fromEntries(
  WORTHS.flatMap((worth) => [
    [`${worth}Chest.png`, image(SIZE, SIZE, () => chest(worth), { density: 2 })],
    [
      `${worth}ChestSpine`,
      skeleton(rigOf(worth), {
        animations: ANIMATIONS,
        scale: SCALE,
        density: 2,
        pages: {
          [`${worth}ChestSkeleton.png`]: ['front', 'lid', 'lidBack', 'rim', 'lock', 'inside'],
          [`${worth}ChestSkeleton2.png`]: [],
        },
      }),
    ],
  ]),
) as Art;

// Who plays in the story, posed by numbers. Everybody stands on (0, 0) unless it says otherwise.
import { eyes, type Face, mouth } from '../../../drawing/figures/face';
import { beak, crest, foot, trunk, wing } from '../../../drawing/figures/penguin';
import { nightcap, paperHat } from '../../../drawing/hats';
import { at, draw, fill, flip, pair, shape, stroke } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { box, curve, leaf, limb, oval, pebble } from '../../../drawing/shapes';
import { drawRig, reordered } from '../../../rigging/preview';
import type { Pose } from '../../../rigging/rig';
import { BASICS } from '../../avatar/costumes';
import { dressed } from '../../avatar/dressed';
import { pose, type Stance } from '../../avatar/stance';
import { ELDER } from '../../elder/figure';
import { WALRUS } from '../../word_sort/figure';

// the elder

const SKIN = '#86b79b';
const ROBE = '#5b4aa6';
const NIGHTSHIRT = '#EAF0FA';
const HAIR = '#f3f1fa';
export const hair = (d: string, size = 9, more = {}) => shape(d, HAIR, size, { shade: 0.16, ...more });

const drawn = (slot: string, picture: string = slot) =>
  ELDER.slots.find(({ name }) => name === slot)?.pictures[picture]?.() ?? '';

export type ElderPose = {
  isInNightshirt?: boolean;
  /** From shoulder to hand, "x,y x,y ..."; the shoulders are at (-74, -286) and (74, -286). */
  arms?: readonly [string?, string?];
  hat?: 'quill' | 'empty' | 'none';
  /** Sits in the hat, where the quill was; (0, 0) is the hat's bottom. */
  inHat?: string;
  /** Another beard, about the chin. */
  beard?: string;
  eyes?: 'open' | 'left' | 'right' | 'up' | 'down' | 'glad' | 'shut';
  /** How far the lids have fallen. */
  lids?: 'half' | 'shut';
  brows?: number;
  mouth?: 'calm' | 'wide' | 'small';
  tilt?: number;
  hasGlasses?: boolean;
  /** What lies under the hands. */
  held?: string;
  isSitting?: boolean;
  isOnTiptoe?: boolean;
  /** Degrees by which each ear lifts. */
  ears?: readonly [number, number];
};

type Spot = [x: number, y: number];
const last = (through: string, from = -1) =>
  through.trim().split(' ').at(from)?.split(',').map(Number) as Spot;
/** A little past the end of a limb. */
function beyond(through: string, more: number): Spot {
  const [[x, y], [u, v]] = [last(through), last(through, -2)];
  const length = Math.hypot(x - u, y - v) || 1;
  return [x + ((x - u) * more) / length, y + ((y - v) * more) / length];
}

export const elderHand = (x: number, y: number) => at(x, y, shape(pebble(0, -31, 60, 62, 0.6), SKIN, 6));

export const hatAlone = () => drawn('hat');

/** The quill alone; it grows from (0, 0) upwards. */
export const quill = () => drawn('quill');

const glasses = () =>
  stroke(`${oval(-48, 0, 44, 46)}${oval(48, 0, 44, 46)}M-5 -6Q0 -14 5 -6`, lineOf(C.gold), 13) +
  stroke(`${oval(-48, 0, 44, 46)}${oval(48, 0, 44, 46)}M-5 -6Q0 -14 5 -6`, C.gold, 6);

export function elderHead(o: ElderPose = {}) {
  const { hat = 'quill', eyes: look = 'open', brows = 0, ears = [0, 0] } = o;
  return [
    at(-106, -180, drawn('earL'), 1, ears[0]) + at(106, -180, drawn('earR'), 1, -ears[1]),
    drawn('head'),
    hat === 'none' ? hair(leaf(-4, -240, 44, 18, -24) + leaf(4, -240, 52, 18, 18), 3, { line: 8 }) : '',
    hat === 'quill' ? at(40, -300, drawn('quill')) : '',
    o.inHat ? at(0, -236, o.inHat) : '',
    hat === 'none' ? '' : at(0, -206, drawn('hat')),
    o.beard ?? at(0, -56, drawn('beard')),
    at(0, -116, drawn('eyes', look) + (o.lids ? drawn('lids', o.lids) : '')),
    o.hasGlasses ? at(0, -114, glasses()) : '',
    at(0, -180 - brows, drawn('brows')),
    at(0, -116, drawn('mouth', o.mouth ?? 'calm') + drawn('moustache')),
  ].join('');
}

const nightshirt = () =>
  shape(pebble(0, -320, 280, 330, 0.84, 0.92), NIGHTSHIRT, 13, {
    shade: 0.18,
    inside: stroke('M-90 -300V40M-45 -320V40M0 -320V40M45 -320V40M90 -300V40', '#A9C3E6', 7, 0.7),
  });
const slipper = () => shape(pebble(0, -34, 100, 46), C.coral, 5) + fill(oval(0, -26, 13), C.white, 0.8);
const slippers = (isOnTiptoe = false) =>
  isOnTiptoe
    ? at(-52, -6, slipper(), 1, 52) + at(44, -16, slipper(), 1, 58)
    : at(-50, 0, slipper()) + at(50, 0, slipper());

const sleeve = (through: string, isInNightshirt = false) => {
  const [cloth, shade] = isInNightshirt ? [NIGHTSHIRT, 0.18] : [ROBE, 0.26];
  return shape(limb(through, 38, 42), cloth, 9, { shade });
};
/** An arm that lies over other things; `held` is drawn under the hand, with (0, 0) in its middle. */
export function elderArm(through: string, { isInNightshirt = false, held = '' } = {}) {
  const [x, y] = beyond(through, 26);
  return sleeve(through, isInNightshirt) + at(x, y, held) + elderHand(x, y);
}

export function elder(o: ElderPose = {}) {
  const hands = (o.arms ?? []).flatMap((through) => (through ? elderHand(...beyond(through, 26)) : []));
  const sleeves = (o.arms ?? []).flatMap((through) => (through ? sleeve(through, o.isInNightshirt) : []));
  return [
    o.isSitting ? '' : o.isInNightshirt ? slippers(o.isOnTiptoe) : drawn('shoes'),
    at(0, -30, o.isInNightshirt ? nightshirt() : drawn('robe')),
    sleeves.join(''),
    at(0, -350, elderHead(o), 1, o.tilt ?? 0),
    o.held ?? '',
    hands.join(''),
  ].join('');
}

// Fenna

const FENNA = dressed(
  BASICS.filter(({ name }) => ['Gold cap', 'Lilac jumper', 'Denim trousers', 'Red trainers'].includes(name)),
  '#e2b773',
);
const ARMS = FENNA.slots.map(({ name }) => name).filter((name) => /^(finger|thumb|hand)|orearms/.test(name));

type Child = Stance & {
  face?: Face & { isAmazed?: boolean; isCalling?: boolean };
  /** Degrees by which each ear lifts. */
  ears?: readonly [number, number];
  hasArmsInFront?: boolean;
};
export function fenna({ face = {}, ears = [0, 0], hasArmsInFront, ...stance }: Child = {}) {
  const opening = face.isCalling ? 26 : 15;
  const features = () =>
    fill(oval(-112, 50, 27, 16) + oval(112, 50, 27, 16), '#ffe9d8', 0.5) +
    fill(oval(0, 36, 15, 10), C.dusk, 0.36) +
    eyes(0, -6, 92, '#a8814e', { gap: 1.18, ...face }) +
    (face.isAmazed || face.isCalling
      ? fill(oval(0, 78, opening, opening + 4), C.plum) + fill(oval(0, 90, opening * 0.6, 8), C.coral)
      : mouth(0, face.mood === 'glad' ? 54 : 62, face.mood === 'glad' ? 64 : 50, face.mood));
  const order = hasArmsInFront ? Object.fromEntries(ARMS.map((name) => [name, 'shirtTorsoSlot'])) : {};
  const slots = reordered(FENNA.slots, order).map((each) =>
    each.name === 'faceSlot' ? { ...each, pictures: { worn: features }, shown: 'worn' } : each,
  );
  const lifted: Pose = { ...pose(stance), earL: { rot: ears[0] }, earR: { rot: -ears[1] } };
  return drawRig({ ...FENNA, slots }, lifted);
}

// penguins

export type Penguin = Face & {
  /** The colour of its paper hat; none for those whose hats the ducks wear. */
  hat?: string;
  /** Degrees by which the left and the right wing are raised. */
  wings?: readonly [number, number];
  isAsleep?: boolean;
  /** Sings, shouts or quarrels. */
  isLoud?: boolean;
};
export const PAPERS = [
  '#FFF7E4',
  '#E3F1FB',
  '#FFE3E0',
  '#E9F5DA',
  '#FFF0C2',
  '#EDE4FA',
  '#FFF7E4',
  '#E3F1FB',
  '#FFE3E0',
];

export function penguin({ hat, wings = [0, 0], isAsleep, isLoud, ...face }: Penguin = {}) {
  const eyesShut = () => stroke('M-62 -2Q-38 18 -14 -2M14 -2Q38 18 62 -2', C.dusk, 10);
  const front = () =>
    at(
      0,
      -252,
      (isAsleep ? eyesShut() : eyes(0, 0, 74, C.denim, face)) +
        (isLoud ? fill(oval(0, 66, 24, 20), C.plum) + fill(oval(0, 74, 14, 9), C.coral) : '') +
        (face.mood === 'glad' && !isLoud ? mouth(0, 52, 50, 'glad') : '') +
        at(0, 41, beak()),
    );
  return [
    pair(foot, 54, 0),
    at(-104, -206, wing(), 1, wings[0]) + at(104, -206, flip(wing), 1, -wings[1]),
    hat ? '' : crest(),
    trunk() + front(),
    hat ? at(0, -330, paperHat(hat), 0.96, -4) : '',
  ].join('');
}

// Zozirezi

/** Six arms go where they are told: from the body to the tip, "x,y x,y ...". The middle of the head is (0, 0). */
export function zozirezi(arms: readonly string[], face: Face & { held?: (i: number) => string } = {}) {
  const skin = C.purple;
  const marks =
    fill(oval(-70, -128, 26, 18) + oval(-34, -148, 12, 9) + oval(-92, -92, 10, 8), '#c9a2ee') +
    fill(oval(-96, 56, 24, 15) + oval(96, 56, 24, 15), C.coral, 0.6);
  const suckers = (through: string) =>
    fill(
      through
        .split(' ')
        .slice(1, -1)
        .map((point) => {
          const [x = 0, y = 0] = point.split(',').map(Number);
          return oval(x, y, 7);
        })
        .join(''),
      '#c9a2ee',
      0.8,
    );
  return [
    arms.map((through, i) => at(...last(through), face.held?.(i) ?? '')).join(''),
    draw(
      ...arms.map((through) => ({
        d: limb(through, 30, 14),
        colour: skin,
        size: 8,
        inside: suckers(through),
      })),
    ),
    shape(pebble(0, -176, 292, 340, 0.42, 0.5), skin, 14, { inside: marks }),
    eyes(0, -2, 96, skin, face),
    mouth(0, face.mood === 'glad' ? 58 : 68, face.mood === 'glad' ? 62 : 50, face.mood),
  ].join('');
}

// the walrus

/** One part of it, round its own pivot. */
export const partOfWalrus = (slot: string, picture = slot) =>
  WALRUS.slots.find(({ name }) => name === slot)?.pictures[picture]?.() ?? '';
export const WALRUS_SKIN = '#8E7FB4';

export const walrus = (pose: Pose = {}, pictures: Record<string, string | null> = {}) =>
  drawRig(WALRUS, { snow: { sx: 0, sy: 0 }, ...pose }, { snow: null, ...pictures });

// the goat with its trumpet

const COAT = '#EFE3D2';

/** The mouthpiece is at (0, 0); it points to the right. */
const trumpet = () =>
  stroke('M4 0H150M40 0V26Q40 40 54 40H104Q118 40 118 26V0', lineOf(C.gold), 22) +
  stroke('M4 0H150M40 0V26Q40 40 54 40H104Q118 40 118 26V0', C.gold, 11) +
  shape('M140 -9C176 -10 196 -22 214 -50Q222 -54 222 -44V44Q222 54 214 50C196 22 176 10 140 9Z', C.gold, 6, {
    line: 10,
  }) +
  shape(box(60, -26, 10, 22, 4) + box(78, -26, 10, 22, 4) + box(96, -26, 10, 22, 4), C.cream, 2, {
    line: 7,
  }) +
  shape(box(-8, -9, 18, 18, 5), C.cream, 3, { line: 8 });

export function goat({ isBlowing = true, tilt = 0 } = {}) {
  const dark = '#6B5147';
  const arm = (through: string) =>
    shape(limb(through, 26, 22), COAT, 6) + at(...last(through), shape(pebble(0, -22, 46, 42, 0.6), dark, 4));
  const head = [
    shape(leaf(0, 26, 90, 48, 184), '#C9B8A4', 5),
    pair(() => shape(limb('0,0 -8,-44 -48,-78', 20, 8), '#A08468', 5), 30, -108),
    pair(
      () =>
        shape(leaf(0, 0, 92, 48, 250), COAT, 6, { inside: fill(leaf(-14, 3, 60, 24, 250), C.coral, 0.5) }),
      52,
      -72,
    ),
    shape(pebble(0, -132, 150, 184, 0.36, 0.72), COAT, 9, {
      inside: fill(oval(0, 46, 62, 46), '#F7C9B6') + fill(oval(-20, -140, 40, 54), '#C79C74'),
    }),
    isBlowing
      ? stroke('M-54 -40Q-32 -62 -10 -40M10 -40Q32 -62 54 -40', C.dusk, 9)
      : eyes(0, -46, 56, COAT, { gap: 1.2, look: [0.6, 0] }),
    fill(oval(-14, 8, 5, 7) + oval(14, 8, 5, 7), C.plum),
    isBlowing ? fill(oval(-50, 24, 20, 15) + oval(50, 24, 20, 15), C.coral, 0.6) : '',
  ].join('');
  return [
    shape(limb('70,-110 104,-126 104,-160', 12, 8), COAT, 4),
    shape(pebble(-38, -26, 66, 36) + pebble(38, -26, 66, 36), dark, 4),
    shape(pebble(0, -250, 190, 244, 0.66, 0.84), COAT, 11, {
      inside: fill(oval(64, -110, 54, 48), '#C79C74') + fill(oval(-70, -30, 40, 36), '#C79C74'),
    }),
    at(0, -262, head + at(6, 34, trumpet(), 0.86, tilt), 1, -4),
    arm('-68,-176 -60,-120 26,-190'),
    arm('70,-176 110,-130 100,-196'),
  ].join('');
}

// the white bird

const WHITE = '#FBFAFF';
const INK = '#7C93D0';

/** The quill of the hat at any length; it grows from (0, 0) upwards. */
export const longQuill = (length: number) =>
  shape(leaf(0, 0, length, length * 0.27, 0, 0.1), '#FFFDF2', 8, { line: 11, shade: 0.12 }) +
  stroke(`M0 0Q${length * 0.02} ${-length * 0.5} ${length * 0.08} ${-length * 0.84}`, '#afa5bf', 5) +
  stroke(
    `M${-length * 0.07} ${-length * 0.42}Q${-length * 0.06} ${-length * 0.66} 0 ${-length * 0.84}`,
    C.gold,
    6,
    0.75,
  );

type Bird = {
  look?: readonly [number, number];
  hasQuill?: boolean;
  /** Holds very still, its face turned away. */
  isTense?: boolean;
  /** Degrees by which the tail is turned. */
  tail?: number;
  /** Round its neck. */
  worn?: string;
};

/** It turns its back on the left and looks round; its tail is raised to the left, the quill longest of all. */
export function bird({ look = [-0.9, 0.3], hasQuill = true, isTense, tail = 0, worn = '' }: Bird = {}) {
  const plume = (length: number, width: number, degrees: number) =>
    shape(leaf(0, 0, length, width, degrees, 0.06), WHITE, 6, { shade: 0.14, line: 10 }) +
    at(0, 0, stroke(`M0 ${-length * 0.3}V${-length * 0.74}`, INK, 5, 0.6), 1, degrees);
  const leg = (x: number) => limb(`${x},-50 ${x},-6`, 8) + pebble(x - 8, -14, 58, 20);
  const eye =
    fill(pebble(-20, -44, 42, 50, 0.56), lineOf(C.denim)) +
    fill(pebble(-20, -40, 36, 44, 0.56), C.white) +
    fill(oval(-20 + look[0] * 6, -16 + look[1] * 6, 12, 15), '#2b1540') +
    fill(oval(-24 + look[0] * 6, -22 + look[1] * 6, 5), C.white);
  const head = () =>
    shape(
      leaf(20, -50, 96, 22, 58, 0.2) + leaf(10, -54, 104, 24, 30, 0.2) + leaf(24, -36, 80, 20, 86, 0.2),
      INK,
      4,
      {
        line: 9,
      },
    ) +
    shape('M-44 -16L-150 10Q-158 16 -148 20L-38 22Z', C.orange, 5, {
      line: 10,
      inside: stroke('M-160 14L-30 6', '#a8430f', 4),
    }) +
    shape(pebble(0, -66, 124, 118, 0.52, 0.7), WHITE, 8, { shade: 0.14, open: [2, 58, 56] }) +
    eye +
    fill(oval(12, 14, 18, 12), C.coral, 0.5);
  return [
    shape(leg(-18) + leg(40), C.orange, 4, { line: 9 }),
    at(
      -96,
      -140,
      plume(150, 56, -122) +
        plume(160, 58, -56) +
        (hasQuill ? at(0, 0, longQuill(300), 1, -88) : '') +
        plume(166, 58, -104) +
        plume(160, 56, -74),
      1,
      tail,
    ),
    shape(
      curve('-128,-150 -70,-206 20,-232 84,-262 150,-190 130,-84 50,-36 -50,-46', true) +
        limb('96,-180 116,-270 84,-350 86,-396', 62, 40),
      WHITE,
      13,
      { shade: 0.16 },
    ),
    shape(leaf(86, -176, 190, 96, 258, 0.1), WHITE, 8, {
      shade: 0.16,
      inside: stroke('M-30 -120L-62 -146M0 -108L-34 -140M32 -104L-2 -138', INK, 6, 0.7),
    }),
    worn,
    at(86, -396, isTense ? flip(head) : head(), 1, isTense ? -13 : 0),
  ].join('');
}

/** A paper streamer, curled. */
export const streamer = (d: string, colour: string, width = 13) =>
  stroke(d, lineOf(colour), width + 8) + stroke(d, colour, width) + stroke(d, mix(colour, C.white, 0.5), 3);

// the mouse that lives in the beard

/** Fast asleep on its belly, its nose to the left. */
export const mouse = () =>
  stroke('M70 -16C110 -6 128 -34 106 -48', lineOf('#F1A3A6'), 15) +
  stroke('M70 -16C110 -6 128 -34 106 -48', '#F1A3A6', 7) +
  shape('M-92 -4C-96 -34 -64 -62 -22 -74C40 -88 92 -54 88 -4Z', '#B3ACBB', 8, { line: 10 }) +
  shape(oval(-8, -78, 26), '#B3ACBB', 4, { line: 9, inside: fill(oval(-6, -76, 15), C.coral, 0.8) }) +
  stroke('M-62 -28Q-50 -16 -36 -28', C.dusk, 7) +
  shape(oval(-92, -16, 9), C.coral, 2, { line: 7 }) +
  at(-46, -66, nightcap(), 0.42, -16);

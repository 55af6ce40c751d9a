// Who plays in the story. Everybody stands on (0, 0).
import { eyes, type Face, mouth } from '../../../drawing/figures/face';
import { at, fill, flip, pair, shape, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { leaf, limb, oval, pebble } from '../../../drawing/shapes';
import { drawRig } from '../../../rigging/preview';
import type { Pose } from '../../../rigging/rig';
import { GUARD, GUARD_ARMS, type Mood } from '../../code_phrase/guards';
import { SPY, SPY_ARMS } from '../../code_phrase/spy';
import { CAPTAIN, GUNNER, LOOKOUT } from '../../word_builder/penguins';
import { croc } from '../hic/cast';
import { type ElderPose, elder, walrus } from '../nothing_happened/cast';

type Hand = readonly [x: number, y: number];
type Pictures = Parameters<typeof drawRig>[2];

type Spy = {
  /** Where the hands are, seen from the hem of the coat. */
  hands?: readonly [Hand, Hand];
  /** How the upper and the lower mole feel. */
  moods?: readonly [Mood, Mood];
  hasMoustache?: boolean;
  pose?: Pose;
  pictures?: Pictures;
};

/** Two moles in one coat. */
export function spy({
  hands: [left, right] = [
    [-144, -134],
    [56, -282],
  ],
  moods: [upper, lower] = ['rest', 'rest'],
  hasMoustache = true,
  pose = {},
  pictures = {},
}: Spy = {}) {
  const stick: Pictures = hasMoustache ? {} : { stick: null };
  return drawRig(
    SPY,
    { ...SPY_ARMS.left(left), ...SPY_ARMS.right(right), stick: { rot: -11 }, ...pose },
    { eyes: upper, mouth: upper === 'wary' ? 'rest' : upper, lower, ...stick, ...pictures },
  );
}

type Bull = {
  /** Where the hands are, seen from the body's lower edge. */
  hands?: readonly [Hand, Hand];
  face?: Mood;
  /** How the fringe hangs. */
  fringe?: Mood;
  eyes?: Mood | 'shut';
  /** What the hand on the left holds. */
  holds?: 'torch' | 'biscuit' | null;
  pose?: Pose;
  pictures?: Pictures;
};
export function bull({
  hands: [left, right] = [
    [-204, -126],
    [204, -126],
  ],
  face = 'rest',
  fringe = face,
  eyes: look = face,
  holds = 'torch',
  pose = {},
  pictures = {},
}: Bull = {}) {
  const show = { eyes: `${look}Eyes`, snout: `${face}Snout`, cover: `${fringe}Cover`, torch: holds };
  return drawRig(
    GUARD,
    { ...GUARD_ARMS.left(left), ...GUARD_ARMS.right(right), torch: { rot: -52 }, ...pose },
    { beam: null, ...show, ...pictures },
    'adversary_1',
  );
}

const CREW = { captain: CAPTAIN, gunner: GUNNER, lookout: LOOKOUT };
export const pirate = (who: keyof typeof CREW, pose: Pose = {}, pictures: Pictures = {}) =>
  drawRig(CREW[who], pose, pictures);

// the hare, who is very long and very red

const RED = '#DB5138';
const PALE = '#FBE6D2';

/** An ear from its root; "x,y x,y ..." goes to its tip. */
const earAlong = (way: string) =>
  shape(limb(way, 25, 21), RED, 7, { inside: fill(limb(way, 10, 9), C.coral, 0.75) });

/** The head alone; its chin is at (0, 0). */
function hareHead({
  ears = ['0,0 -14,-90 -8,-186', '0,0 -14,-90 -30,-184'],
  ...face
}: Face & { ears?: readonly [string, string] } = {}) {
  return [
    at(-34, -106, earAlong(ears[0])) +
      at(
        34,
        -106,
        flip(() => earAlong(ears[1])),
      ),
    shape(pebble(0, -136, 148, 138, 0.6, 0.82), RED, 9, {
      inside: fill(oval(-22, -24, 38, 30) + oval(22, -24, 38, 30), PALE),
    }),
    eyes(0, -76, 52, RED, { gap: 1.22, ...face }),
    shape('M-9 -16H9V6Q0 10 -9 6Z', C.white, 2, { line: 6, lit: 0, shade: 0 }) + mouth(0, -20, 34),
    shape(pebble(0, -46, 34, 23, 0.4), C.plum, 3, { line: 5, lit: 0.5 }),
  ].join('');
}

type Hare = Face & {
  /** From shoulder to hand, for the left and the right arm; each as if it were the left. */
  arms?: readonly [string, string];
  legs?: readonly [string, string];
  ears?: readonly [string, string];
};
export function hare({
  arms = ['0,0 -44,60 -34,150', '0,0 -44,60 -34,150'],
  legs = ['0,0 -10,110 -6,204', '0,0 -10,110 -6,204'],
  ...head
}: Hare = {}) {
  const foot = (way: string) => {
    const [x = 0, y = 0] = way.split(' ').at(-1)?.split(',').map(Number) ?? [];
    return shape(limb(way, 24, 17), RED, 6) + shape(pebble(x - 20, y - 14, 104, 40, 0.6), RED, 6);
  };
  const arm = (way: string) => shape(limb(way, 17, 18), RED, 6);
  return [
    shape(oval(50, -250, 32), PALE, 5),
    at(-30, -226, foot(legs[0])) +
      at(
        30,
        -226,
        flip(() => foot(legs[1])),
      ),
    shape(limb('0,-240 0,-330 0,-470', 62, 38), RED, 12, {
      inside: fill(limb('0,-236 0,-330 0,-440', 36, 22), PALE),
    }),
    at(-38, -446, arm(arms[0])) +
      at(
        38,
        -446,
        flip(() => arm(arms[1])),
      ),
    at(0, -480, hareHead(head)),
  ].join('');
}

/** He lies on somebody's head and is its hair; (0, 0) is the middle of the crown. */
function hareAsHair(face: Face = {}) {
  const bow = () =>
    shape(leaf(0, 0, 46, 36, -70) + leaf(0, 0, 46, 36, 70), C.blue, 4, { line: 9 }) +
    shape(oval(0, 0, 11), C.blue, 2, { line: 7 });
  const plait = () => earAlong('10,0 -66,6 -98,90 -96,230') + at(-96, 178, bow());
  return [
    shape(pebble(0, -72, 264, 108, 0.66, 0.5), RED, 12, {
      inside: stroke('M-70 -56Q-106 -20 -112 34M70 -56Q106 -20 112 34', mix(RED, C.dusk, 0.24), 6),
    }),
    at(-66, -22, plait()) + at(66, -22, flip(plait)),
    at(0, 6, hareHead({ ears: ['0,16 -8,14 -14,16', '0,16 -8,14 -14,16'], ...face }), 0.86),
    pair(() => shape(pebble(0, -12, 44, 34, 0.6), RED, 4, { line: 10 }), 84, 12),
  ].join('');
}

/** The spy with long red hair. */
export const withHair = (who: Spy, face: Face = {}) =>
  spy({ hasMoustache: false, ...who, pictures: { hat: null, scope: null, ...who.pictures } }) +
  at(0, -568, hareAsHair(face));

const HOOF = '#8A5A4E';
/** The bull's hand on something, and his foot from below. */
export const hoof = () =>
  shape(pebble(0, -34, 80, 72, 0.6), HOOF, 7) + stroke('M-12 14V28M10 14V28', mix(HOOF, C.dusk, 0.7), 6);
export const sole = () =>
  shape(pebble(0, -66, 116, 122, 0.5), HOOF, 7) +
  stroke('M-22 -44V-22M0 -48V-22M22 -44V-22', mix(HOOF, C.dusk, 0.5), 6);

// the guests

/** (0, 0) is the middle of its brim. */
const partyHat = (colour: string, stripes: string = C.white) =>
  shape('M-62 6L-5 -124Q0 -132 5 -124L62 6Q0 28 -62 6Z', colour, 8, {
    inside: stroke('M-80 -22Q0 6 80 -22M-60 -62Q0 -40 60 -62M-40 -98Q0 -84 40 -98', stripes, 12),
  }) + shape(oval(0, -132, 19), C.gold, 4, { line: 9 });

export const elderGuest = (pose: ElderPose = {}) =>
  elder({ hat: 'none', ...pose }) + at(0, -350, at(0, -236, partyHat(C.blue, C.gold)), 1, pose.tilt ?? 0);

export const walrusGuest = (pose: Pose = {}, pictures: Record<string, string | null> = {}) =>
  walrus(pose, { book: null, ...pictures }) + at(0, -288, partyHat(C.coral));

export const crocodileGuest = (face: Parameters<typeof croc>[0] = {}) =>
  croc(face) + at(0, -410, partyHat(C.purple, C.gold));

/** Flour on whoever stood too near. */
export const dusted = (...spots: readonly (readonly [x: number, y: number, r: number])[]) =>
  spots
    .map(([x, y, r]) =>
      fill(oval(x, y, r, r * 0.7) + oval(x + r * 0.8, y + r * 0.3, r * 0.5, r * 0.4), C.white, 0.86),
    )
    .join('');

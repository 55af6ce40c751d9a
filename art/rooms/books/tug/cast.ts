// Who tugs. Everybody stands on (0, 0).
import { eyes } from '../../../drawing/figures/face';
import { at, fill, flip, pair, shape, stroke } from '../../../drawing/paint';
import { C, lineOf } from '../../../drawing/palette';
import { box, limb, oval, pebble } from '../../../drawing/shapes';
import { drawRig } from '../../../rigging/preview';
import type { Rig } from '../../../rigging/rig';
import { CRAB } from '../../static_words/figure';
import { type ElderPose, elderHand, elderHead, elder as inRobe } from '../nothing_happened/cast';
import { arm, bust, feet, type Look } from '../pop/tuft';
import { RED, rope, tassel } from './things';

const SHELL = '#EC6B4A';
const NIP: Rig = {
  ...CRAB,
  slots: CRAB.slots.filter(({ name }) => !/^(card|arm|fore|claw|shadow)/.test(name)),
};
const pincers = (isOpen: boolean) =>
  CRAB.slots.find(({ name }) => name === 'clawL')?.pictures[isOpen ? 'open' : 'shut']?.() ?? '';

type Claw = { way: string; turn?: number; isOpen?: boolean };
type Nip = {
  /** The shoulders are at (-140, -62) and (140, -62); a claw points up and leans outwards. */
  left?: Claw;
  right?: Claw;
  eyes?: 'open' | 'left' | 'right' | 'up' | 'shut' | 'glad' | 'sad';
  mouth?: 'calm' | 'glad' | 'round';
};

export function nip({ left, right, eyes: look = 'open', mouth = 'calm' }: Nip = {}) {
  const claw = ({ way, turn = 0, isOpen = false }: Claw, isRight = false) => {
    const [x = 0, y = 0] = way.split(' ').at(-1)?.split(',').map(Number) ?? [];
    const drawn = isRight ? flip(() => pincers(isOpen)) : pincers(isOpen);
    return shape(limb(way, 15, 17), SHELL, 5) + at(x, y, drawn, 2, turn);
  };
  const isFelt = look === 'glad' || look === 'sad';
  const face: Record<string, string | null> = isFelt
    ? { eyeL: null, eyeR: null, feltEyeL: look, feltEyeR: look }
    : { eyeL: look, eyeR: look };
  return (
    at(-256, -226, drawRig(NIP, {}, { ...face, mouth }), 2) +
    claw(left ?? { way: '-140,-62 -186,-52 -212,-96' }) +
    claw(right ?? { way: '140,-62 186,-52 212,-96' }, true)
  );
}

/** Tuft with his arms where they are needed; the shoulders are at (-124, -116) and (124, -116). */
export const tuft = (look: Look, left = '-124,-116 -160,-92 -164,-50', right = '124,-116 160,-92 164,-50') =>
  feet() +
  bust(look) +
  arm(left) +
  flip(() => arm(right.replace(/(^| )(-?\d+),/g, (_, gap, x) => `${gap}${-x},`)));

/** Round his robe. */
const belt = () =>
  rope('M-128 -112Q0 -82 128 -112', 17) +
  at(20, -90, tassel(), 0.62, -12) +
  shape(oval(20, -94, 19, 17), RED, 4, { line: 8 });
export const elder = (pose: ElderPose = {}) => inRobe({ ...pose, held: belt() + (pose.held ?? '') });

const SKIN = '#86b79b';
const bare = (way: string) => {
  const [x = 0, y = 0] = way.split(' ').at(-1)?.split(',').map(Number) ?? [];
  return shape(limb(way, 30, 26), SKIN, 7) + elderHand(x, y);
};
const spots = Array.from({ length: 24 }, (_, i) =>
  oval(-126 + (i % 6) * 50 + (Math.floor(i / 6) % 2) * 25, -140 + Math.floor(i / 6) * 32, 9),
).join('');

/** Without his belt the robe has gone its own way. */
export const elderInPants = ({ arms = [], ...pose }: ElderPose = {}) =>
  [
    pair(() => shape(limb('0,-70 0,-16', 27, 24), SKIN, 6), 54, 0),
    shape(pebble(-54, -30, 96, 40) + pebble(54, -30, 96, 40), '#7a4a33', 5),
    arms.map((way) => (way ? bare(way) : '')).join(''),
    shape(pebble(0, -350, 262, 300, 0.8, 0.9), '#FFFDF4', 13, {
      shade: 0.16,
      inside: stroke('M-90 -350V-100M-45 -350V-100M0 -350V-100M45 -350V-100M90 -350V-100', '#BFD4EC', 6, 0.8),
    }),
    shape('M-134 -146Q0 -122 134 -146L146 -42Q78 -20 12 -36L0 -62L-12 -36Q-78 -20 -146 -42Z', RED, 9, {
      inside: fill(spots, C.white),
    }),
    stroke('M-134 -144Q0 -120 134 -144', C.white, 9),
    at(0, -350, elderHead(pose), 1, pose.tilt ?? 0),
  ].join('');

/** A little hermit crab that is looking for a house; what it tries on stands on its opening. */
export const hermit = (
  house = '',
  mood: 'calm' | 'glad' | 'sad' = 'calm',
  look: [number, number] = [0, 0],
) => {
  const skin = '#F7A98B';
  const leg = (x: number) => limb(`${x},-18 ${x * 1.5},-20 ${x * 1.75},2`, 7, 4);
  return [
    fill(oval(14, 2, 84, 10), C.dusk, 0.16),
    shape([-34, -20, 22, 38].map(leg).join(''), skin, 3, { line: 8 }),
    house
      ? at(20, -26, house, 1, 10)
      : shape(limb('10,-26 56,-22 84,-44 70,-72 52,-58', 24, 8), '#F9C6B4', 4, { line: 9 }),
    stroke('M-34 -50V-82M2 -50V-82', lineOf(skin), 15) + stroke('M-34 -50V-82M2 -50V-82', skin, 8),
    shape(pebble(-16, -62, 88, 58, 0.6), skin, 5, { line: 9 }),
    eyes(-16, -88, 36, skin, { mood, look }),
    stroke(mood === 'sad' ? 'M-26 -22Q-16 -32 -6 -22' : 'M-28 -28Q-16 -16 -4 -28', C.plum, 5),
    shape(oval(-62, -30, 17, 14) + oval(26, -26, 14, 12), skin, 4, { line: 8 }),
  ].join('');
};

/** To hold on to. */
export const mast = (x: number, y: number, high: number) =>
  shape(box(x - 18, y - high, 36, high, 10), C.earth, 7);

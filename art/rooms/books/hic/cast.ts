// Who lives round the harbour, as the story needs them.
import { foot as crocodileFoot, crocodileHead, tail, trunk } from '../../../drawing/figures/crocodile';
import { eyes, type Face, mouth } from '../../../drawing/figures/face';
import { antler, ear, vaveriza } from '../../../drawing/figures/vaveriza';
import { at, clip, fill, pair, shape, stroke } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { box, leaf, limb, oval, pebble } from '../../../drawing/shapes';
import { drawRig } from '../../../rigging/preview';
import { type Rig, slot } from '../../../rigging/rig';
import { BASICS, SKIN_TINTS } from '../../avatar/costumes';
import { dressed } from '../../avatar/dressed';
import { FACES } from '../../avatar/faces';
import { pose, type Stance } from '../../avatar/stance';
import { ELDER } from '../../elder/figure';
import { GUNNER, LOOKOUT } from '../../word_builder/penguins';
import { WALRUS } from '../../word_sort/figure';
import { soupSpoon } from './things';

type Pictures = Parameters<typeof drawRig>[2];
type Bones = Parameters<typeof drawRig>[1];

const cheeks =
  fill(oval(-112, 50, 27, 16) + oval(112, 50, 27, 16), '#ffe9d8', 0.4) +
  fill(oval(0, 36, 15, 10), C.dusk, 0.36);
const openMouth = (y: number, rx: number, ry: number) =>
  stroke(oval(0, y, rx, ry), C.plum, 7) +
  fill(oval(0, y, rx, ry), C.plum) +
  clip(oval(0, y, rx, ry), fill(oval(0, y + ry * 0.8, rx * 0.74, ry * 0.5), C.coral));

/** What the wardrobe has no face for. */
const EXPRESSIONS = {
  happy: FACES.face_happy,
  calm: FACES.male_face,
  cheeky: FACES.face_cheeky,
  lashes: FACES.female_face,
  freckles: FACES.face_freckles,
  singing: () => cheeks + eyes(0, -16, 88, '#8a7a86', { gap: 1.18, mood: 'glad' }) + openMouth(78, 31, 32),
  ringing: () =>
    cheeks + eyes(0, -16, 88, '#8a7a86', { gap: 1.18, look: [-0.2, -0.8] }) + openMouth(78, 27, 34),
  glum: () =>
    cheeks +
    eyes(0, -6, 92, '#8a7a86', { gap: 1.18, lid: 0.24, look: [-0.9, 0.1] }) +
    stroke('M-26 70H24', C.plum, 8),
  shouting: () =>
    cheeks + stroke('M-92 -34L-30 -12L-90 14M92 -34L30 -12L90 14', C.dusk, 12) + openMouth(80, 46, 36),
} as const;
export type Expression = keyof typeof EXPRESSIONS;

/** A child with big ears, in a jumper and whatever else it likes. */
export function child(
  skin: number,
  colour: string,
  face: Expression,
  stance: Stance = {},
  more: readonly string[] = ['Denim trousers', 'Red trainers'],
) {
  const worn = BASICS.filter(({ name }) => more.includes(name));
  const jumper = {
    name: 'Jumper',
    slot: 'torso',
    textures: ['jumper_torso', 'jumper_sleeves'],
    tint: [colour, colour],
  } as const;
  const rig = dressed([...worn, jumper], SKIN_TINTS[skin]);
  const slots = rig.slots.map((each) =>
    each.name === 'faceSlot' ? { ...each, pictures: { worn: EXPRESSIONS[face] } } : each,
  );
  return drawRig({ ...rig, slots }, pose(stance));
}

/** The boy who waits for goats. */
export const boy = (face: Expression, stance: Stance = {}) => child(0, '#3fa9e8', face, stance);

const CREW = [GUNNER, LOOKOUT];
export const sailor = (who: 0 | 1, bones: Bones = {}, pictures: Pictures = {}) =>
  drawRig(CREW[who] ?? GUNNER, bones, pictures);

/** Where others keep a pencil behind the ear, he keeps a spoon behind a tusk. */
const spoon = slot('spoon', 'tuskL', () => at(-20, 46, soupSpoon(), 0.86, -72));
const COOK: Rig = {
  ...WALRUS,
  slots: WALRUS.slots.flatMap((each) => (each.name === 'tuskL' ? [spoon, each] : [each])),
};
export const cook = (bones: Bones = {}, pictures: Pictures = {}) =>
  drawRig(COOK, bones, { snow: null, ...pictures });
/** One that holds something, before all else; it melts into the body round (0, 0). */
export const flipper = () => shape(leaf(0, 0, 124, 74, 196, 0.1), '#8E7FB4', 8, { open: [10, 2, 30] });

const NO_STAFF = { staff: null, ringBack: null, planet: null, ringFront: null };
const elder = (bones: Bones = {}, pictures: Pictures = {}) =>
  drawRig(ELDER, bones, { ...NO_STAFF, ...pictures });
/** Seen from behind: only his beard looks out on both sides. */
export const elderFromBehind = (bones: Bones = {}) =>
  shape(leaf(-84, -372, 96, 74, 236, 0.1) + leaf(84, -372, 96, 74, 124, -0.1), '#f3f1fa', 8, {
    shade: 0.16,
  }) + elder(bones, { beard: null, eyes: null, lids: null, brows: null, mouth: null, moustache: null });

const COATS = ['#F1E6D6', '#D9B48C', '#B9A9C9', '#F7F3EC'] as const;
type Gait = 'standing' | 'walking' | 'galloping';
const LEGS: Record<Gait, readonly [far: string, far: string, near: string, near: string]> = {
  standing: ['-34,-60 -34,-10', '66,-60 66,-10', '-62,-60 -62,-6', '92,-60 92,-6'],
  walking: ['-34,-60 -20,-10', '66,-60 50,-12', '-62,-60 -80,-8', '92,-60 108,-8'],
  galloping: ['-44,-70 -104,-62', '80,-70 140,-52', '-56,-66 -112,-30', '88,-66 130,-18'],
};

/** A goat in a life jacket, on its way to the left; it stands on (0, 0). */
export function goat({
  gait = 'standing',
  coat = 0,
  droop = 0,
  hasJacket = true,
  ...face
}: Face & { gait?: Gait; coat?: number; droop?: number; hasJacket?: boolean } = {}) {
  const colour = COATS[coat % COATS.length] ?? COATS[0];
  const hoof = '#6B5147';
  const [a, b, c, d] = LEGS[gait];
  const leg = (way: string, tone: string) => {
    const [x = 0, y = 0] = way.split(' ')[1]?.split(',').map(Number) ?? [];
    return shape(limb(way, 15, 12), tone, 4, { line: 10, inside: fill(oval(x, y + 6, 17, 13), hoof) });
  };
  const glad = face.mood === 'glad';
  const head = [
    shape(leaf(0, 26, 52, 30, 180), mix(colour, C.dusk, 0.18), 4, { line: 9 }),
    pair(() => shape(limb('0,0 -4,-26 -26,-44', 12, 5), '#A08468', 4, { line: 9 }), 18, -62),
    pair(() => shape(leaf(0, 0, 58, 30, 254 - droop * 40), colour, 4, { line: 10 }), 34, -40),
    shape(pebble(0, -78, 92, 114, 0.34, 0.7), colour, 7, {
      line: 11,
      inside: fill(oval(0, 28, 38, 27), '#F7C9B6'),
    }),
    eyes(0, -26, 36, colour, { gap: 1.2, ...face }),
    fill(oval(-10, 10, 4, 5) + oval(10, 10, 4, 5), C.plum),
    mouth(0, glad ? 18 : 24, glad ? 26 : 18, face.mood),
  ].join('');
  const lift = gait === 'galloping' ? -26 : 0;
  const body = box(-84, -138, 200, 92, 44);
  return at(
    0,
    lift,
    [
      leg(a, mix(colour, C.dusk, 0.2)) + leg(b, mix(colour, C.dusk, 0.2)),
      shape(leaf(108, -110, 56, 30, droop ? 140 : 40), colour, 4, { line: 10 }),
      leg(c, colour) + leg(d, colour),
      shape(body, colour, 9, {
        inside: hasJacket
          ? fill(box(-40, -160, 112, 130), C.orange) +
            stroke('M-24 -160V-30M56 -160V-30', C.white, 12) +
            stroke('M16 -160V-30', mix(C.orange, C.dusk, 0.3), 5)
          : '',
      }),
      at(-92, -150 + droop * 34, head, 1, gait === 'galloping' ? -8 : droop * -6),
    ].join(''),
  );
}

/** A round hen; singing, it opens its beak. (0, 0) is between its feet. */
export const hen = (colour: string, isSinging = false) =>
  [
    stroke('M-16 -8V6M16 -8V6', lineOf(C.orange), 10),
    shape(leaf(-50, -56, 70, 38, -64) + leaf(-52, -42, 60, 32, -92), colour, 5, { line: 10 }),
    shape(leaf(-10, -140, 38, 27, -18) + leaf(6, -144, 46, 30, 8) + leaf(22, -138, 36, 25, 34), C.wrong, 4, {
      line: 9,
    }),
    shape(pebble(0, -150, 120, 146, 0.66, 0.8), colour, 9, { line: 11 }),
    eyes(4, -102, 38, colour, isSinging ? { mood: 'glad' } : {}),
    isSinging
      ? shape('M-14 -88H30L8 -106Z', C.gold, 3, { line: 8 }) +
        shape(oval(8, -72, 17, 15), C.plum, 2, { line: 6 }) +
        shape('M-10 -62Q8 -44 26 -62L8 -50Z', C.gold, 2, { line: 7 })
      : shape('M-8 -92H24L8 -70Z', C.gold, 3, { line: 8 }),
    shape(leaf(-34, -62, 58, 40, 160, 0.1), mix(colour, C.dusk, 0.12), 4, { line: 9 }),
  ].join('');

/** A crocodile whose arms do as they like, each from its shoulder at (78, -192). */
export const croc = ({
  skin = C.leaf,
  arms = 'M',
  ...face
}: Face & { skin?: string; arms?: 'M' | 'up' } = {}) => {
  const arm = arms === 'up' ? '0,0 -50,-46 -62,-120' : '0,0 -44,50 4,86';
  return [
    at(60, -54, tail({ skin })),
    pair(() => crocodileFoot({ skin }), 62, 0),
    trunk({ skin }),
    pair(() => shape(limb(arm, 24, 25), skin, 7, { open: [0, 0, 34] }), 78, -192),
    at(0, -240, crocodileHead({ skin, ...face })),
  ].join('');
};

const FURS = [
  [C.fur, C.antler],
  ['#DE9438', '#8E3B3B'],
  ['#B4714F', '#E0B070'],
  ['#D9825B', '#7A5A8C'],
] as const;

export const bather = (i: number, face: Face = {}) => {
  const [fur, horn] = FURS[i % FURS.length] ?? FURS[0];
  return vaveriza({ fur, horn, ...face });
};

/** Out of the water, in a towel, on its own short feet. */
export function dripping(i: number, towel: string, face: Face = { mood: 'sad' }) {
  const [fur, horn] = FURS[i % FURS.length] ?? FURS[0];
  const top = -372;
  return [
    pair(() => shape(pebble(-4, -26, 104, 46, 0.6), fur, 6), 62, 0),
    pair(() => antler(horn), 50, top + 22, 14),
    pair(() => ear(fur, 18), 114, top + 84),
    shape(pebble(0, top, 334, 372, 0.66, 0.8), fur, 14, {
      inside:
        fill(oval(0, top + 176, 100, 68), C.cream) +
        fill('M-200 -152Q0 -112 200 -152V60H-200Z', towel) +
        stroke('M-200 -116Q0 -76 200 -116M-200 -58Q0 -18 200 -58', C.white, 17, 0.9) +
        stroke('M-200 -152Q0 -112 200 -152', lineOf(towel), 7),
    }),
    shape(leaf(-8, top + 22, 46, 32, -46) + leaf(8, top + 22, 50, 34, 46), fur, 5, {
      open: [0, top + 34, 26],
    }),
    eyes(0, top + 96, 88, fur, { look: [0, 0.8], ...face }),
    shape(pebble(0, top + 122, 82, 52, 0.42), C.plum, 6, { lit: 0.5, line: 6 }),
    mouth(0, top + 188, 46, face.mood),
    pair(() => shape(pebble(0, -30, 66, 60, 0.6), fur, 7), 70, -134),
  ].join('');
}

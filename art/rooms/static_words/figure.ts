// The crab that carries a word. Bones lie in stage pixels from the upper left corner of its place, 257 by 114; every
// part is drawn at double size and halved, so that lines and faces match those of the larger figures.
import { eyes, type Mood, mouth } from '../../drawing/figures/face';
import { at, fill, flip, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { box, leaf, limb, oval, pebble } from '../../drawing/shapes';
import { type BonePose, type Bones, type Pose, type Rig, type Slot, slot } from '../../rigging/rig';

type Look = { shell: string; hat: string };
/** Those that sit side by side differ a little. */
const SKINS = {
  coral: { shell: '#EC6B4A', hat: C.purple },
  rose: { shell: '#E2656F', hat: C.gold },
  amber: { shell: '#F08A45', hat: '#4FA9B8' },
} satisfies Record<string, Look>;

const half = (body: string) => at(0, 0, body, 0.5);
const paleOf = (shell: string) => mix(shell, C.cream, 0.72);

const body = (shell: string) =>
  half(
    shape(pebble(0, -122, 316, 132, 0.6, 0.84), shell, 10, {
      inside:
        fill(pebble(0, -66, 214, 90, 0.6, 0.86), paleOf(shell)) +
        fill(
          oval(-126, -64, 12, 9) + oval(-140, -40, 8, 6) + oval(126, -64, 12, 9) + oval(140, -40, 8, 6),
          paleOf(shell),
          0.7,
        ),
    }) + fill(oval(-66, -36, 18, 11) + oval(66, -36, 18, 11), C.coral, 0.7),
  );

const smile = (mood: Mood) => () => half(mouth(0, mood === 'glad' ? -8 : 0, mood === 'glad' ? 58 : 46, mood));
/** For a yawn or a sigh. */
const round = () =>
  half(
    shape(oval(0, 4, 15, 18), C.plum, 0, { line: 7, lit: 0, shade: 0 }) + fill(oval(0, 14, 9, 6), C.coral),
  );

/** One eye on its stalk; the pupil looks a little inwards, as in every face. */
const eye =
  (shell: string, side: 'L' | 'R', mood: Mood, look: [number, number], state?: 'shut' | 'drowsy') => () => {
    const inwards: [number, number] = [look[0] + (side === 'L' ? 1.08 : 0), look[1]];
    const lid = mood === 'glad' || state === 'shut' ? shape(pebble(0, -166, 58, 70, 0.56), shell, 6) : '';
    const face = { mood, look: inwards, gap: 0, ...(state === 'drowsy' && { lid: 0.5 }) };
    return half(
      stroke('M0 0V-120', lineOf(shell), 34) +
        stroke('M0 0V-120', shell, 22) +
        lid +
        (state === 'shut' ? stroke('M-18 -130Q0 -116 18 -130', C.dusk, 8) : eyes(0, -132, 66, shell, face)),
    );
  };

/** A limpet, worn over one eye. */
export const limpet = (colour: string) => () =>
  half(
    shape('M-38 6C-30 -10 -18 -38 -4 -42C12 -42 30 -10 40 4Q2 22 -38 6Z', colour, 5, {
      line: 10,
      inside: stroke('M-4 -46L-22 20M-4 -46L5 24M-4 -46L30 18', mix(colour, C.white, 0.55), 7),
    }),
  );

/** The arm bends at the elbow, so that the pincers can stay where they are while the body moves. */
const upperArm = (shell: string) => () => half(shape(limb('0,0 -46,10', 15, 16.8), shell, 5));
const forearm = (shell: string) => () =>
  half(shape(limb('0,0 -26,-44', 16, 17), shell, 5, { open: [0, 0, 22.4] }));

const pincers = (shell: string, isOpen: boolean) => () =>
  half(
    shape(
      (isOpen
        ? leaf(-30, -40, 80, 50, -4, -0.2) + leaf(-14, -30, 66, 36, 58, 0.2)
        : leaf(-22, -42, 76, 54, 34, -0.14) + leaf(-12, -22, 50, 32, 80, 0.16)) +
        pebble(-18, isOpen ? -64 : -74, 68, isOpen ? 66 : 76, 0.6),
      shell,
      7,
      { inside: fill(oval(-26, -38, 12, 9), paleOf(shell), 0.8) },
    ),
  );

const leg = (shell: string) => () => half(shape(limb('0,0 -38,-8 -56,32', 13, 7), shell, 4, { line: 11 }));

const card = () => half(shape(box(-200, -54, 400, 108, 20), C.white, 5, { line: 11, lit: 0, shade: 0.14 }));

/** What plays at the same time moves bones of its own, each inside the one before it. */
const LAYERS = ['Walk', 'Rest', 'Fidget', 'Feeling'] as const;
export type Layer = (typeof LAYERS)[number];

const layered = (part: string, parent: string, x: number, y: number): Bones =>
  Object.fromEntries(
    LAYERS.map((layer, i) => [
      part + layer,
      i ? [part + LAYERS[i - 1], 0, 0] : [parent === 'root' ? parent : last(parent), x, y],
    ]),
  );
/** The innermost bone of a part: what it carries hangs there. */
const last = (part: string) => `${part}Feeling`;

const BODY = [128, 106] as const;
const SHOULDER = [-70, -24] as const;
const UPPER = [-23, 5] as const;
const FORE = [-13, -22] as const;
const LEGS = { 1: [74, 88], 2: [58, 98], 3: [34, 102] } as const;

const arm = (side: 'L' | 'R', way: 1 | -1): Bones => ({
  ...layered(`arm${side}`, 'body', way * SHOULDER[0], SHOULDER[1]),
  ...layered(`fore${side}`, `arm${side}`, way * UPPER[0], UPPER[1]),
  ...layered(`claw${side}`, `fore${side}`, way * FORE[0], FORE[1]),
});

const bones: Bones = {
  root: ['', 0, 0],
  ...layered('shadow', 'root', 136, 113),
  ...layered('hips', 'root', 0, 0),
  ...Object.fromEntries(
    Object.entries(LEGS).flatMap(([i, [x, y]]) => [
      [`legL${i}`, [last('hips'), BODY[0] - x, y]],
      [`legR${i}`, [last('hips'), BODY[0] + x, y]],
    ]),
  ),
  ...layered('body', 'root', ...BODY),
  mouth: [last('body'), 0, -24],
  ...layered('eyeL', 'body', -27, -52),
  ...layered('eyeR', 'body', 27, -52),
  // what hangs loosely has bones that do nothing else
  ...layered('swingL', 'eyeL', 0, 0),
  ...layered('swingR', 'eyeR', 0, 0),
  // feelings put a face of their own over the everyday one, which shrinks to nothing meanwhile
  everydayL: [last('swingL'), 0, 0],
  everydayR: [last('swingR'), 0, 0],
  everydayMouth: ['mouth', 0, 0],
  ...layered('hat', 'swingL', -3, -81),
  ...layered('swingHat', 'hat', 0, 0),
  card: ['root', 128, 28],
  ...arm('L', 1),
  ...arm('R', -1),
};

const eyePictures = (shell: string, side: 'L' | 'R') => ({
  open: eye(shell, side, 'calm', [0, 0.3]),
  left: eye(shell, side, 'calm', [-1, 0.2]),
  right: eye(shell, side, 'calm', [1, 0.2]),
  up: eye(shell, side, 'calm', [0, -1]),
  drowsy: eye(shell, side, 'calm', [0, 0.9], 'drowsy'),
  shut: eye(shell, side, 'calm', [0, 0], 'shut'),
});
const feltEyes = (shell: string, side: 'L' | 'R') => ({
  glad: eye(shell, side, 'glad', [0, 0]),
  sad: eye(shell, side, 'sad', [0, 0.6]),
});

/** The pictures of all slots that change with the skin. */
const dressed = ({ shell, hat }: Look): Record<string, Record<string, () => string>> => ({
  ...Object.fromEntries(
    Object.keys(LEGS).flatMap((i) => [
      [`legL${i}`, { leg: leg(shell) }],
      [`legR${i}`, { leg: () => flip(leg(shell)) }],
    ]),
  ),
  eyeL: eyePictures(shell, 'L'),
  feltEyeL: feltEyes(shell, 'L'),
  hat: { hat: limpet(hat) },
  eyeR: eyePictures(shell, 'R'),
  feltEyeR: feltEyes(shell, 'R'),
  body: { body: () => body(shell) },
  armL: { arm: upperArm(shell) },
  foreL: { arm: forearm(shell) },
  clawL: { shut: pincers(shell, false), open: pincers(shell, true) },
  armR: { arm: () => flip(upperArm(shell)) },
  foreR: { arm: () => flip(forearm(shell)) },
  clawR: { shut: () => flip(pincers(shell, false)), open: () => flip(pincers(shell, true)) },
});
const first = dressed(SKINS.coral);
const own = (name: string, bone = last(name), options: Partial<Slot> = {}) =>
  slot(name, bone, first[name] ?? {}, options);

/** (0, 0) is the upper left corner of its place. */
export const CRAB: Rig = {
  bones,
  slots: [
    slot('shadow', last('shadow'), () => fill(oval(0, 0, 104, 11), C.dusk, 0.15)),
    ...([3, 2, 1] as const).flatMap((i) => [own(`legL${i}`, `legL${i}`), own(`legR${i}`, `legR${i}`)]),
    own('eyeL', 'everydayL'),
    own('feltEyeL', last('swingL'), { shown: null }),
    own('hat', last('swingHat')),
    own('eyeR', 'everydayR'),
    own('feltEyeR', last('swingR'), { shown: null }),
    own('body'),
    slot('mouth', 'everydayMouth', { calm: smile('calm'), glad: smile('glad'), round }),
    slot('feltMouth', 'mouth', { glad: smile('glad'), sad: smile('sad') }, { shown: null }),
    slot('card', 'card', card),
    ...['armL', 'foreL', 'clawL', 'armR', 'foreR', 'clawR'].map((name) => own(name)),
  ],
  skins: { coral: {}, rose: dressed(SKINS.rose), amber: dressed(SKINS.amber) },
};

/** How far a claw is from its end of the card: outwards, up, and degrees that it turns outwards. */
type Claw = { out?: number; up?: number; turn?: number };
type Sides<T> = readonly [left: T, right: T];

/** A whole pose in the words of the body; everything left out is at rest. */
export type Stance = {
  body?: BonePose;
  /** The whole crab off the ground, behind its card. */
  lift?: number;
  eyes?: Sides<BonePose>;
  hat?: BonePose;
  claws?: Sides<Claw>;
};

const degrees = (x: number, y: number) => (Math.atan2(y, x) * 180) / Math.PI;
const short = (angle: number) => angle - 360 * Math.round(angle / 360);

/** How the left arm must bend so that its claw is where it should be, whatever the body does. */
function reach({ x = 0, y = 0, rot = 0, sx = 1, sy = 1 }: BonePose, { out = 0, up = 0, turn = 0 }: Claw) {
  const wrist = [
    SHOULDER[0] + UPPER[0] + FORE[0] - out - x,
    SHOULDER[1] + UPPER[1] + FORE[1] - up - y,
  ] as const;
  const [cos, sin] = [Math.cos((rot * Math.PI) / 180), Math.sin((rot * Math.PI) / 180)];
  const seen = [
    (wrist[0] * cos + wrist[1] * sin) / sx - SHOULDER[0],
    (wrist[1] * cos - wrist[0] * sin) / sy - SHOULDER[1],
  ] as const;
  const [upper, fore] = [Math.hypot(...UPPER), Math.hypot(...FORE)];
  const far = Math.min(Math.hypot(...seen), upper + fore - 0.2);
  const bend = (Math.acos((upper ** 2 + far ** 2 - fore ** 2) / (2 * upper * far)) * 180) / Math.PI;
  const direction = degrees(...seen);
  const elbow = ((direction - bend) * Math.PI) / 180;
  const [dx, dy] = [Math.cos((direction * Math.PI) / 180) * far, Math.sin((direction * Math.PI) / 180) * far];
  const arm = short(direction - bend - degrees(...UPPER));
  const both = short(degrees(dx - upper * Math.cos(elbow), dy - upper * Math.sin(elbow)) - degrees(...FORE));
  return { arm, fore: short(both - arm), claw: short(-turn - both - rot) };
}

export function pose(layer: Layer, { body = {}, lift = 0, eyes, hat = {}, claws }: Stance): Pose {
  const lifted = { ...body, y: (body.y ?? 0) - lift };
  const left = reach(lifted, claws?.[0] ?? {});
  const right = reach({ ...lifted, x: -(body.x ?? 0), rot: -(body.rot ?? 0) }, claws?.[1] ?? {});
  const parts: Pose = {
    shadow: { sx: 1 - lift / 60 },
    hips: { y: -lift },
    body: lifted,
    eyeL: eyes?.[0] ?? {},
    eyeR: eyes?.[1] ?? {},
    hat,
    armL: { rot: left.arm },
    foreL: { rot: left.fore },
    clawL: { rot: left.claw },
    armR: { rot: -right.arm },
    foreR: { rot: -right.fore },
    clawR: { rot: -right.claw },
  };
  return Object.fromEntries(Object.entries(parts).map(([part, value]) => [part + layer, value]));
}

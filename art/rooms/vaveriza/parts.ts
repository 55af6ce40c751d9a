// A Vaveriza in its hole, drawn in the parts that the game colours and moves apart. (0, 0) is the middle of the hole.
import { eyes, type Mood, mouth } from '../../drawing/figures/face';
import { at, clip, fill, pair, shape, stroke } from '../../drawing/paint';
import { C, lineOf } from '../../drawing/palette';
import { box, leaf, limb, oval, pebble } from '../../drawing/shapes';

/** How it looks at one moment. */
export type Moment = {
  /** How far it has sunk into its hole, 0 to 1. */
  sunk: number;
  /** Lower and wider; below 0 higher. */
  squash: number;
  tilt: number;
  /** Where the face lies and looks: right and down, -1 to 1. */
  face: readonly [number, number];
  nose: number;
  mood: Mood;
  /** The card and the paws: right and down in pixels, and degrees. */
  card: readonly [number, number, number];
  /** How far the ears hang and the antlers lean, in degrees. */
  ears: number;
  antlers: number;
};

export const AT_REST: Moment = {
  sunk: 0,
  squash: 0,
  tilt: 0,
  face: [0, 0],
  nose: 0,
  mood: 'calm',
  card: [0, 0, 0],
  ears: 0,
  antlers: 0,
};

const TOP = -352;
const CARD = -110;
const DEPTH = 470;

/**
 * What the hole's front lip leaves to see. Out of the hole only the belly touches it: all else is then the same in many
 * frames, but for its place.
 */
const aboveTheLip = (drawn: string) => clip('M-400-900H400V0H138A138 32 0 0 1 -138 0H-400Z', drawn);

/** Moves a part with the body, which grows slim on its way through the hole. `foot` is where the part ends. */
function inHole({ sunk, squash, tilt }: Moment, foot: number, drawn: string) {
  const wide = 1 + squash * 0.7 - 0.16 * Math.min(1, sunk * 6);
  const moved = `<g transform="translate(0 ${(sunk * DEPTH).toFixed(1)}) rotate(${tilt}) scale(${wide.toFixed(3)} ${(1 - squash).toFixed(3)})">${drawn}</g>`;
  return sunk * DEPTH + foot > 0 ? aboveTheLip(moved) : moved;
}

const paw = () =>
  shape(pebble(0, -28, 66, 58, 0.6), C.cream, 6) + stroke('M-9 -22V-8M9 -22V-8', lineOf(C.cream), 5);
/** They hold the card by its lower corners: the word lies between them. */
const PAWS = [-190, 190] as const;
const PAWS_Y = 80;

/** The card is pulled together on its way through the hole. */
const cardSize = ({ sunk }: Moment) => Math.max(0.5, 1 - 2.6 * sunk);

function withCard(moment: Moment, drawn: string) {
  const {
    sunk,
    card: [x, y, degrees],
  } = moment;
  const placed = at(x, CARD + y + sunk * DEPTH, drawn, cardSize(moment), degrees);
  return sunk > 0 ? aboveTheLip(placed) : placed;
}

export function body(moment: Moment) {
  const { sunk, ears, card } = moment;
  const ear = () =>
    shape(leaf(0, 0, 96, 68, -66), C.fur, 8, { inside: fill(leaf(-12, -4, 62, 38, -66), C.coral, 0.6) });
  const down = Math.round(card[1] / 12) * 12; // the paws hide the rest
  const arm = (side: number) => {
    const reach = side * cardSize(moment);
    const hand = `${reach * 190 + card[0]},${CARD + PAWS_Y - 8 + down}`;
    const bent = `${side * 118},-190 ${reach * 174 + card[0] / 2},${(CARD + down) / 2 - 76} ${hand}`;
    return shape(limb(bent, 30, 26), C.fur, 6);
  };
  const belly = shape(pebble(0, TOP, 320, 20 - TOP, 0.64, 0.74), C.fur, 14);
  const trunk =
    pair(ear, 112, TOP + 78, ears) +
    (sunk > 0 ? belly : aboveTheLip(belly)) +
    shape(leaf(-8, TOP + 20, 48, 32, -26) + leaf(8, TOP + 20, 56, 34, 14), C.fur, 5, {
      open: [0, TOP + 32, 26],
    });
  const arms = arm(-1) + arm(1);
  const paws = withCard(moment, PAWS.map((x) => at(x, PAWS_Y, paw())).join(''));
  return sunk > 0 ? inHole(moment, 20, trunk + arms) + paws : inHole(moment, TOP, trunk) + arms + paws;
}

export const antlers = (moment: Moment) => {
  const antler = () =>
    shape(
      limb('0,6 -16,-34 -54,-64 -80,-72', 16, 13) +
        limb('-26,-44 -24,-66 -10,-80', 12, 13) +
        limb('-52,-60 -86,-46 -102,-32', 11, 12),
      C.antler,
      8,
    );
  return inHole(moment, TOP, pair(antler, 50, TOP + 22, -moment.antlers));
};

type FaceKind = {
  muzzle: string;
  more: () => string;
  nose: string;
  gap?: number;
  lid?: number;
};

const brows = () => stroke('M-78 -46Q-46 -72 -20 -52M20 -52Q46 -72 78 -46', C.dusk, 10);
/** Four creatures, told apart by nose, muzzle and one thing of their own. */
export const FACES: readonly FaceKind[] = [
  { muzzle: C.cream, nose: C.plum, more: () => '' },
  {
    muzzle: '#FBE6CF',
    nose: '#E0607E',
    more: () => stroke('M-84 -22L-102 -34M-78 -38L-92 -54M84 -22L102 -34M78 -38L92 -54', C.dusk, 8),
  },
  { muzzle: '#F3CFA0', nose: C.denim, lid: 0.24, more: brows },
  {
    muzzle: C.cream,
    nose: C.dusk,
    more: () =>
      stroke(`${oval(-42, 0, 48, 50)}${oval(42, 0, 48, 50)}M-90 -8L-120 -18M90 -8L120 -18`, C.blue, 9),
  },
];

export function face(moment: Moment, { muzzle, nose, more, lid }: FaceKind) {
  const {
    face: [right, down],
    mood,
  } = moment;
  const [x, y] = [right * 14, TOP + 92 + down * 8];
  const near = (value: number) => Math.round(value * 4) / 4; // finer, nobody sees where it looks
  const look: [number, number] = [near(right), near(down)];
  const isGlad = mood === 'glad';
  return inHole(
    moment,
    TOP + 250,
    [
      at(x, y + 84, shape(oval(0, 0, 98, 64), muzzle, 5, { line: 0, lit: 0.2, shade: 0.1 })),
      at(x, y, eyes(0, 0, 84, C.fur, { mood, look, ...(mood === 'calm' && lid ? { lid } : {}) })),
      at(x, y, more()),
      at(x, y + (isGlad ? 80 : 88), mouth(0, 0, isGlad ? 62 : 46, mood)),
      at(x, y + 28 - moment.nose, shape(pebble(0, 0, 78, 50, 0.42), nose, 6, { lit: 0.5, line: 6 })),
    ].join(''),
  );
}

const SHEET = box(-236, -72, 472, 144, 22);

const blank = () => shape(SHEET, C.white, 8, { lit: 0, shade: 0.12, line: 10 });

/** The card with notches for the paws, which belong to the body behind it. */
export function card(moment: Moment) {
  const paws = PAWS.map((x) => `${pebble(x, PAWS_Y - 33, 78, 70, 0.6)}`).join('');
  const notched = `<mask id="paws" maskUnits="userSpaceOnUse" x="-300" y="-120" width="600" height="240"><path d="M-300-120H300V120H-300Z" fill="#fff"/><path d="${paws}"/></mask><g mask="url(#paws)">${blank()}</g>`;
  return withCard(moment, notched);
}

/** The card by itself, its middle at (247.5, 87.5); paws reach below a box of 495 by 175. */
export const looseCard = (hasPaws: boolean) =>
  at(247.5, 87.5, blank() + (hasPaws ? PAWS.map((x) => at(x, PAWS_Y, paw())).join('') : ''));

/** The hole in a box of 346 by 100. */
export function hole() {
  const crumbs = [
    [6, 15],
    [34, 12],
    [70, 16],
    [124, 18],
    [152, 12],
    [178, 14],
    [214, 13],
    [322, 14],
  ] as const;
  const rim = crumbs.map(([degrees, r]) =>
    oval(Math.cos(degrees / 57.3) * 146, Math.sin(degrees / 57.3) * 34 + 2, r, r * 0.6),
  );
  return at(
    173,
    50,
    fill(oval(10, 12, 160, 36), C.dusk, 0.14) +
      shape(oval(0, 2, 152, 40) + rim.join(''), '#b5754a', 5, { line: 0 }) +
      fill(oval(0, 0, 138, 32), C.dusk) +
      fill('M-138 0A138 32 0 0 1 138 0A138 20 0 0 0 -138 0Z', '#241030'),
  );
}

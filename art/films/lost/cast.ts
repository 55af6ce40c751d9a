import { eyes, type Face, mouth } from '../../drawing/figures/face';
import { beak, crest, foot, trunk, wing } from '../../drawing/figures/penguin';
import { paperHat } from '../../drawing/hats';
import { at, fill, flip, pair, shape, stroke, text } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { box, limb, oval } from '../../drawing/shapes';
import { drawRig, reordered } from '../../rigging/preview';
import { outfit } from '../../rooms/avatar/costumes';
import { dressed } from '../../rooms/avatar/dressed';
import { pose, type Stance } from '../../rooms/avatar/stance';

const SKIN = '#7cc4cf';
const EXPLORER = dressed(outfit('explorer'), SKIN);
const ARMS = EXPLORER.slots
  .map(({ name }) => name)
  .filter((name) => /^(finger|thumb|hand)|orearms/.test(name));

export type Expression = Face & { isTalking?: boolean; isAmazed?: boolean; lid?: number };

/** The explorer as she stands and looks; her arms may lie in front of her. */
export function explorer(stance: Stance, face: Expression = {}, hasArmsInFront = false) {
  const opening = face.isAmazed ? 18 : 13;
  const features = () =>
    fill(oval(-112, 50, 27, 16) + oval(112, 50, 27, 16), '#ffe9d8', 0.4) +
    fill(oval(0, 36, 15, 10), C.dusk, 0.36) +
    eyes(0, -6, 92, SKIN, { gap: 1.18, ...face }) +
    (face.isTalking || face.isAmazed
      ? fill(oval(0, 78, opening + 8, opening + 3), C.plum) + fill(oval(0, 86, opening, 7), C.coral)
      : mouth(0, face.mood === 'glad' ? 54 : 64, face.mood === 'glad' ? 64 : 46, face.mood));
  const order = hasArmsInFront ? Object.fromEntries(ARMS.map((name) => [name, 'shirtTorsoSlot'])) : {};
  const slots = reordered(EXPLORER.slots, order).map((each) =>
    each.name === 'faceSlot' ? { ...each, pictures: { worn: features }, shown: 'worn' } : each,
  );
  return drawRig({ ...EXPLORER, slots }, pose(stance));
}

type Rescuer = Face & {
  hat?: string;
  hasHeadphones?: boolean;
  isTalking?: boolean;
  /** Degrees by which the left and the right wing are raised, and what the right one holds. */
  wings?: readonly [number, number];
  held?: string;
};

const headphones = () =>
  stroke('M-112 -262C-112 -392 112 -392 112 -262', lineOf(C.wrong), 30) +
  stroke('M-112 -262C-112 -392 112 -392 112 -262', C.wrong, 18) +
  pair(() => shape(box(-24, -36, 44, 78, 20), C.wrong, 6), 112, -250);

/** One of the harbour's rescuers. */
export function rescuer({ hat, hasHeadphones, isTalking, wings = [0, 0], held, ...face }: Rescuer = {}) {
  const open = isTalking ? fill(oval(0, 62, 22, 15), C.plum) + fill(oval(0, 69, 13, 7), C.coral) : '';
  return [
    pair(foot, 54, 0),
    at(-104, -206, wing(), 1, wings[0]),
    at(104, -206, (held ? at(62, 128, held, 1, wings[1]) : '') + flip(wing), 1, -wings[1]),
    hat || hasHeadphones ? '' : crest(),
    trunk(),
    at(0, -252, eyes(0, 0, 74, C.denim, face) + open + at(0, 41, beak())),
    hat ? at(0, -330, paperHat(hat), 0.96, -4) : '',
    hasHeadphones ? headphones() : '',
  ].join('');
}

/** As long as 300; its bowl is above (0, 0), where it is held. */
export const spoon = () =>
  shape(limb('0,70 0,-120', 9, 8) + oval(0, -176, 40, 56), '#C9D2E0', 6, {
    line: 10,
    inside: fill(oval(4, -172, 25, 39), mix('#C9D2E0', C.dusk, 0.16)),
  });

/** What the radio has printed; its middle is (0, 0). */
export function slip(words: readonly string[], letters = Number.POSITIVE_INFINITY) {
  let left = letters;
  const lines = words.map((line, i) => {
    const shown = line.slice(0, Math.max(0, left));
    left -= line.length;
    return text(-250, -28 + i * 66, shown, 50, '#3D3156', { font: 'Lato Black', anchor: 'start' });
  });
  const holes = [-90, -45, 0, 45, 90].map((y) => oval(-284, y, 7) + oval(284, y, 7)).join('');
  return (
    shape('M-306 -118H306V118H-306Z', '#FFF6DC', 8, { lit: 0, shade: 0.12 }) +
    fill(holes, C.dusk, 0.35) +
    lines.join('')
  );
}

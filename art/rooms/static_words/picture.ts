// The game in the middle of play, as the scene is meant to look.
import { hud } from '../../drawing/hud';
import { at, text } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { spark } from '../../drawing/things';
import { poseAt, timelinesOf } from '../../rigging/animation';
import { drawRig } from '../../rigging/preview';
import { beach, footprint, grit } from './beach';
import { CRAB, type CrabSkin } from './figure';
import { MOVES } from './moves';

type Move = keyof typeof MOVES;

/** Several movements at once, as in the game. */
export function crabIn(moves: readonly (readonly [Move, number])[], skin: CrabSkin) {
  const poses = moves.map(([move, time]) => poseAt(timelinesOf(MOVES[move]), time));
  const shown = moves.flatMap(([move, time]) =>
    Object.entries(MOVES[move].show ?? {}).flatMap(([slot, changes]) => {
      const now = changes.filter(([from]) => from <= time).at(-1);
      return now ? [[slot, now[1]] as const] : [];
    }),
  );
  return drawRig(CRAB, Object.assign({}, ...poses), Object.fromEntries(shown), skin);
}

const tracks = (seed: number) =>
  [0, 1, 2, 3]
    .map((i) =>
      at(
        104 - i * 88,
        96 + ((i * 7 + seed * 5) % 9),
        `<g opacity="${0.62 - i * 0.15}">${footprint(((i + seed) % 3) as 0 | 1 | 2)}</g>`,
      ),
    )
    .join('');

const SKINS = [
  'coral',
  'amber',
  'rose',
  'rose',
  'coral',
  'amber',
  'rose',
  'coral',
  'coral',
  'amber',
] as const;

type Doing = readonly [move: Move, time: number];

function crab(word: string, i: number, doing: Doing) {
  const [colour, size] = doing[0] === 'correct' ? [C.right, 44] : ['#000000', 30];
  return {
    under: tracks(i) + at(56, 100, grit(3.5)) + at(44, 92, grit(2.5)) + at(34, 104, grit(2)),
    over:
      crabIn([['walk', (i * 0.07) % 0.4], doing], SKINS[i] ?? 'coral') +
      text(128.5, 28 + size * 0.36, word, size, colour, { font: 'Lato' }),
  };
}

/** Places and words; one crab has just been found. */
const board: readonly (readonly [number, number, string, Doing])[] = [
  [75, 180, 'ship', ['idle_look_right', 0.6]],
  [392, 168, 'gull', ['idle_periscope_right', 0.7]],
  [756, 147, 'wave', ['idle_main', 0]],
  [117, 325, 'sand', ['idle_lean_left', 0.8]],
  [627, 280, 'crab', ['idle_claw_clack_right', 0.4]],
  [413, 382, 'tide', ['correct', 0.34]],
  [709, 418, 'boat', ['idle_periscope_both', 0.7]],
  [117, 467, 'rock', ['idle_blink_short', 0.1]],
  [495, 539, 'pool', ['idle_pullup_left', 0.9]],
  [259, 609, 'swim', ['idle_look_left', 0.6]],
];

export function scene() {
  const crabs = board.map(([x, y, word, doing], i) => ({
    x: x + 128, // the places are those of the narrow stage
    y,
    isFound: doing[0] === 'correct',
    ...crab(word, i, doing),
  }));
  const stars = [
    [-70, -66, 13, 10],
    [-18, -96, 17, -14],
    [48, -84, 12, 22],
    [104, -60, 15, -8],
    [132, -20, 9, 30],
    [-112, -26, 10, 18],
  ] as const;
  return [
    beach(),
    ...crabs.map(({ x, y, under }) => at(x, y, under)),
    ...crabs.map(({ x, y, over }) => at(x, y, over)),
    ...crabs
      .filter(({ isFound }) => isFound)
      .map(({ x, y }) =>
        stars.map(([dx, dy, r, turn]) => spark(x + 128 + dx, y + 10 + dy, r, turn, C.white)).join(''),
      ),
    hud(0.6, true),
  ].join('');
}

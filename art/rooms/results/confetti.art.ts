import { at, clip, fill, stroke, text } from '../../drawing/paint';
import { box, curve, oval, star } from '../../drawing/shapes';
import type { Art } from '../../making/asset';
import { skeleton } from '../../making/skeleton';
import type { Animation, Key } from '../../rigging/animation';
import { type Rig, slot } from '../../rigging/rig';

/** Greys that the game tints: paper, its back, and an edge that turns a gold tint into amber. */
const PAPER = '#ffffff';
const BACK = '#e4dae2';
const EDGE = '#b18ca0';

const paper = (d: string, fold: string) =>
  stroke(d, EDGE, 7) + fill(d, PAPER) + clip(d, fill(fold, BACK, 0.75));
const letter = (character: string) => {
  const drawn = (colour: string, more = '') =>
    text(0, 40, character, 150, colour, { font: 'Baloo 2 ExtraBold', more });
  return drawn('none', `stroke="${EDGE}" stroke-width="14" stroke-linejoin="round"`) + drawn(PAPER);
};
const curl = () => {
  const line = curve('-52,-30 -30,24 -6,-26 18,26 42,-22 58,22');
  return stroke(line, EDGE, 22) + stroke(line, PAPER, 13);
};

/** The planet of writers throws letters, too. */
const PIECES = {
  curl,
  a: () => letter('a'),
  star: () => paper(star(0, 0, 52), 'M0 -60L60 60H0Z'),
  b: () => letter('b'),
  slip: () => paper(box(-22, -34, 44, 68, 5), 'M-40 40L40 -12V50H-40Z'),
  dot: () => paper(oval(0, 0, 27), 'M-40 6H40V40H-40Z'),
};

const CONFETTI: Rig = {
  bones: { root: ['', 0, 0], sway: ['root', 0, 0], piece: ['sway', 0, 0] },
  slots: [slot('piece', 'piece', PIECES)],
};

/** Paper turns over as it falls, and sails to and fro. */
function tumble(piece: keyof typeof PIECES, seconds: number, flips: number, drift: number): Animation {
  const keys: Key[] = [0, 0.25, 0.5, 0.75, 1].map((share, i) => [
    share * seconds,
    { sway: { x: i % 2 ? drift * (i - 2) : 0, rot: i % 2 ? 24 * (i - 2) : 0 } },
  ]);
  for (let i = 0; i <= 2 * flips; i++)
    keys.push([(seconds * i) / (2 * flips), { piece: { sy: i % 2 ? -0.9 : 1, rot: (180 * i) / flips } }]);
  return { seconds, isLoop: true, keys, show: { piece: [[0, piece]] } };
}

/** Letters stay upright enough to be known. */
const sail = (piece: keyof typeof PIECES, seconds: number, lean: number): Animation => ({
  seconds,
  isLoop: true,
  keys: [0, 0.25, 0.5, 0.75, 1].map((share, i) => [
    share * seconds,
    {
      sway: { x: i % 2 ? 70 * (i - 2) : 0, y: i % 2 ? 14 : 0 },
      piece: { rot: i % 2 ? lean * (i - 2) : 0, sx: i === 2 ? 0.5 : 1 },
    },
  ]),
  show: { piece: [[0, piece]] },
});

const STAR = '#ffffff';
const SHINE: readonly (readonly [x: number, y: number, r: number, tips: 4 | 5])[] = [
  [0, 0, 25, 4],
  [-44, -36, 17, 5],
  [50, -30, 14, 5],
  [-58, 22, 12, 4],
  [40, 42, 18, 5],
  [-12, 58, 11, 4],
  [6, -62, 13, 4],
];
const bones = SHINE.map((_, i) => `star${i}`);

const STAR_BURST: Rig = {
  bones: { root: ['', 0, 0], ...Object.fromEntries(bones.map((name) => [name, ['root', 0, 0]])) },
  slots: SHINE.map(([, , r, tips], i) =>
    slot(bones[i] ?? '', bones[i] ?? '', () => {
      const d = star(0, 0, r, tips, tips === 4 ? 0.3 : 0.5);
      return stroke(d, EDGE, 6) + fill(d, STAR) + at(0, 0, stroke(d, STAR, 1.5));
    }),
  ),
};

/** The middle flashes, then the others fly out one after another, hang and go out. */
function burst(seconds: number, turn: number): Animation {
  const hidden = { sx: 0.001, sy: 0.001 };
  const keys = SHINE.flatMap(([x, y], i): Key[] => {
    const bone = bones[i] ?? '';
    const start = i === 0 ? 0 : 0.1 + ((i * 5) % 6) * 0.07;
    return [
      [0, { [bone]: hidden }],
      [start, { [bone]: hidden }],
      [start + 0.22, { [bone]: { x, y, sx: 1.15, sy: 1.15, rot: turn * 0.5 } }, 'out'],
      [start + 0.5, { [bone]: { x: x * 1.08, y: y * 1.08, sx: 0.9, sy: 0.9, rot: turn * 0.8 } }],
      [start + 0.8, { [bone]: { x: x * 1.14, y: y * 1.14 + 8, ...hidden, rot: turn } }, 'in'],
      [seconds, { [bone]: { ...hidden, rot: turn } }],
    ];
  });
  return { seconds, isLoop: true, keys };
}

export default {
  confetti: skeleton(CONFETTI, {
    animations: {
      confetti_anim1: tumble('curl', 3.2, 1, 60),
      confetti_anim2: sail('a', 2.6, 28),
      confetti_anim3: tumble('star', 2.8, 2, 70),
      confetti_anim4: sail('b', 3, -24),
      confetti_anim5: tumble('slip', 2.4, 3, 46),
      confetti_anim6: tumble('dot', 2, 2, 34),
    },
    pages: { 'confetti.png': [] },
  }),
  // The view shows it at a tenth of its size.
  starBurst: skeleton(STAR_BURST, {
    animations: { starburst1: burst(2.3, 90), starburst2: burst(2.9, -60) },
    pages: { 'results-starburst.png': [] },
    scale: 9,
    density: 3,
  }),
} satisfies Art;

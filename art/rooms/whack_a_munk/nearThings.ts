// What lies across the clearing, and the leaves nearest to the eye; drawn where they stand on the stage.
import { at, fill, flip, soft, stroke } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { lyingBook, tuft } from '../../drawing/scenery';
import { box, leaf, oval, pebble } from '../../drawing/shapes';
import { many } from '../../drawing/valley';
import { mushrooms } from './sides';

/** What has fallen parts the two rows of holes; it lies low, under the cards of the rear row. */
const moss = (patches: string, grass: string) =>
  soft(patches, '#5FA55A', 4) + many(grass, (x, y, size) => tuft(x, y, size, '#4C9150'));
const shadow = (x: number, y: number, width: number) => fill(oval(x, y, width / 2, 16), C.dusk, 0.16);

const fallenPencil = () =>
  at(
    327,
    316,
    [
      shadow(360, 78, 660),
      soft('M92 22H636Q648 46 636 72H92Z', '#E0A94B', 7),
      fill('M92 38H640V55H92Z', '#F3C766', 0.8),
      soft('M94 22L22 44Q18 47 22 50L94 72Q82 60 94 55Q80 46 94 38Q82 30 94 22Z', C.cream, 4) +
        fill('M44 37L22 44Q18 47 22 50L44 57Q38 47 44 37Z', '#5B4A6B'),
      soft(box(612, 20, 30, 54, 6), '#B9C2CC', 4) + soft(box(640, 20, 44, 54, 18), C.coral, 5),
      moss(
        pebble(236, 10, 120, 26, 0.6) + pebble(300, 14, 90, 22, 0.6) + pebble(520, 12, 88, 24, 0.6),
        '250,14,.7 318,18,.5 532,14,.6',
      ),
      mushrooms(424, 20, C.purple),
    ].join(''),
  );

const fallenBooks = () =>
  [
    shadow(648, 396, 700),
    lyingBook(322, 346, [222, 46], '#C9624A'),
    lyingBook(536, 338, [206, 54], '#4E8FA8', { isTurned: true }),
    lyingBook(734, 350, [232, 42], '#8A6AB0'),
    moss(
      pebble(420, 334, 110, 24, 0.6) + pebble(700, 328, 92, 22, 0.6) + pebble(880, 340, 100, 22, 0.6),
      '404,340,.7 436,340,.5 700,336,.56 892,344,.6',
    ),
    mushrooms(566, 344, C.coral, 0.7),
  ].join('');

const fallenBrush = () =>
  [
    shadow(652, 396, 690),
    soft('M470 342Q720 326 950 352Q978 362 950 374Q720 396 470 382Z', '#D9694F', 7),
    fill('M476 352Q720 340 930 356V362Q720 354 476 364Z', C.white, 0.24),
    soft('M432 336H476V388H432Q426 362 432 336Z', '#B9C2CC', 5) +
      stroke('M446 338V386M460 338V386', '#8F98A6', 4, 0.6),
    soft('M434 338Q372 332 314 360Q308 364 314 367Q372 392 434 386Z', '#8B6B54', 5) +
      fill(
        'M362 344Q336 350 314 360Q308 364 314 367Q338 380 366 384Q354 374 366 366Q352 356 362 344Z',
        C.purple,
      ),
    moss(pebble(560, 326, 118, 26, 0.6) + pebble(800, 330, 96, 26, 0.6), '548,332,.7 582,334,.5 812,336,.6'),
    mushrooms(700, 340, C.gold, 0.9),
  ].join('');

export const FALLEN: readonly (() => string)[] = [fallenPencil, fallenBooks, fallenBrush];

/** Dark leaves at the lower edge: high at both ends only, where no card comes. */
const bothEnds = (left: number, rightEnd: number, clump: () => string) =>
  at(left, 768, clump()) + at(rightEnd, 768, flip(clump));
const dark = (d: string) => fill(d, C.deep);
const mound = (height: number, width: number) =>
  dark(
    `M0 2Q${width * 0.22} ${-height} ${width * 0.52} ${-height * 0.72}Q${width * 0.82} ${-height * 0.44} ${width} 2Z`,
  );

const blades = () =>
  [0, 66, 140]
    .map((dx, i) =>
      dark(
        leaf(70 + dx, -2, 96 - i * 14, 28, -30) +
          leaf(78 + dx, -2, 110 - i * 18, 30, 4) +
          leaf(86 + dx, -2, 84 - i * 8, 26, 36),
      ),
    )
    .join('') + mound(50, 400);
const bells = () =>
  many('60,-16,.94 128,-20,.78 206,-16,.86 284,-10,.7', (x, y, size) =>
    at(
      x,
      y,
      stroke('M0 14Q-6 -38 14 -48Q30 -52 32 -38', C.deep, 6) +
        dark('M24 -40Q32 -48 40 -40Q42 -22 50 -12Q41 -16 32 -10Q23 -16 14 -12Q22 -22 24 -40Z') +
        dark(leaf(0, 12, 40, 15, -40)),
      size,
    ),
  ) + mound(34, 420);
const ferns = () => {
  const frond = (x: number, length: number, lean: number) =>
    at(
      x,
      0,
      stroke(`M0 4Q0 ${-length * 0.6} ${lean} ${-length}`, C.deep, 6) +
        dark(
          [0.2, 0.34, 0.48, 0.62, 0.76, 0.9]
            .map((t) => {
              const [px, py, size] = [lean * t * t, -length * t, 34 * (1.15 - t)];
              return leaf(px, py, size, 13, -62) + leaf(px, py, size, 13, 62);
            })
            .join('') + leaf(lean, -length + 4, 14, 10, lean > 0 ? 30 : -30),
        ),
    );
  return frond(64, 96, -22) + frond(104, 102, 14) + frond(168, 84, 26) + frond(226, 58, 20) + mound(40, 380);
};
const caps = () =>
  many('70,-6,1 116,-4,.66 210,-8,.8 290,-2,.56', (x, y, size) =>
    at(x, y, dark(`${box(-8, -34, 16, 40, 6)}M-32 -28Q-30 -62 0 -62Q30 -62 32 -28Q0 -18 -32 -28Z`), size),
  ) + mound(28, 400);

export const FRONTS: readonly (() => string)[] = [
  () => bothEnds(57, 1223, blades),
  () => bothEnds(65, 1215, bells),
  () => bothEnds(101, 1179, ferns),
  () => bothEnds(138, 1142, caps),
];

import { at, fill, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { box, leaf, limb, oval, pebble } from '../../../drawing/shapes';
import { cut, paperTree, printed, type Story, standing, tab, tufts } from '../paper';

const pennant = (x: number, y: number, colour: string) =>
  stroke(`M${x} ${y}v-34`, C.paper, 4) + fill(`M${x} ${y - 36}l30 9l-30 11z`, colour);

/** A tower whose roof is the point of a pencil. */
function tower(x: number, foot: number, width: number, height: number, colour: string) {
  const [l, t] = [x - width / 2, foot - height];
  const roof = `M${l - 8} ${t + 2}L${x} ${t - width * 1.15}L${l + width + 8} ${t + 2}Z`;
  const lead = `M${x - 11} ${t - width * 1.15 + 24}L${x} ${t - width * 1.15}L${x + 11} ${t - width * 1.15 + 24}Z`;
  return (
    cut(box(l, t, width, height, 3), colour, fill(box(l + width * 0.62, t, width, height), C.dusk, 0.07)) +
    cut(roof, C.cream) +
    fill(lead, C.dusk, 0.75) +
    fill(`M${x - 9} ${t + 46}v-16a9 9 0 0 1 18 0v16z`, mix(colour, C.dusk, 0.5))
  );
}

const castle = () => {
  const wall = 'M96 352V256h22v14h20v-14h24v14h22v-14h24v14h22v-14h24v14h20v-14h22V352Z';
  const gate = 'M164 352V318a32 32 0 0 1 64 0V352Z';
  return [
    tab(78, 74, '#E9B7C0') + tab(240, 74, '#E9B7C0'),
    tower(196, 300, 62, 104, '#F3C6CC'),
    pennant(196, 126, C.blue),
    queen(148, 262),
    cut(wall, '#F0B6BF', stroke('M90 292H310M90 322H310', C.white, 2.5, 0.5)),
    tower(98, 352, 56, 136, '#F3C6CC') + tower(294, 352, 56, 136, '#F3C6CC'),
    cut(gate, '#A8617A', stroke('M180 280V352M196 280V352M212 280V352', mix('#A8617A', C.white, 0.3), 3)),
  ].join('');
};

/** She listens from the wall. */
const queen = (x: number, foot: number) =>
  at(
    x,
    foot,
    cut(pebble(0, -44, 36, 60, 0.7), C.purple, '', 3) +
      cut(pebble(0, -66, 32, 32), '#F7D8B0', '', 3) +
      fill(oval(4, -50, 2.4) + oval(13, -50, 2.4), C.dusk) +
      stroke('M5 -43Q9 -39 13 -43', C.dusk, 2.4) +
      cut('M-15 -60L-17 -80L-7 -71L0 -84L7 -71L17 -80L15 -60Z', C.gold, '', 3),
  );

const openBook = () => {
  const pages = 'M0 6Q-30 -12 -64 2L-58 -54Q-28 -64 0 -46Q28 -64 58 -54L64 2Q30 -12 0 6Z';
  const lines = 'M-48 -40L-14 -36M-49 -28L-14 -24M-50 -16L-14 -12M48 -40L14 -36M49 -28L14 -24M50 -16L14 -12';
  return (
    cut('M0 14L-72 10L-66 -50H66L72 10Z', C.coral, '', 3) +
    cut(pages, '#FFFDF4', stroke(lines, '#B9C3D6', 3.4) + stroke('M0 -50V8', '#D8D2C0', 3))
  );
};

/** It reads aloud to the castle, with pencil points down its back. */
const dragon = () => {
  const skin = '#6F8FD8';
  const pale = mix(skin, C.white, 0.5);
  const spike = (x: number, y: number, turn: number, size = 1) =>
    at(x, y, cut('M-15 10L0 -32L15 10Z', C.cream, fill('M-8 -15L0 -34L8 -15Z', C.dusk, 0.75), 3), size, turn);
  const hump = (x: number, r: number) => `M${x - r} 352A${r} ${r * 1.1} 0 0 1 ${x + r} 352Z`;
  const neck = limb('1054,372 1058,304 1036,240 984,206', 40, 30);
  const head = pebble(972, 140, 104, 92, 0.56) + pebble(926, 174, 84, 58, 0.56);
  return standing(
    [
      cut(limb('1252,372 1268,316 1238,286', 16, 9) + leaf(1242, 292, 44, 36, -62), skin),
      spike(1152, 268, -6) + spike(1190, 278, 26),
      cut(hump(1156, 76), skin, fill(oval(1150, 372, 50, 66), pale, 0.7)),
      spike(1096, 268, 68) + spike(1070, 222, 50) + spike(1032, 182, 34, 0.86),
      cut(leaf(1000, 168, 62, 34, 62, 0.1), '#5B79C4', '', 3) +
        cut(limb('988,156 996,132 1010,120', 8, 9) + limb('958,150 960,126 970,112', 8, 9), '#F7D9A0', '', 3),
      cut(
        neck + head,
        skin,
        fill(limb('1032,372 1034,310 1014,258 984,236', 17, 10), pale, 0.7) +
          fill(oval(966, 208, 13, 9), C.coral, 0.7),
      ),
      fill(pebble(950, 160, 25, 31, 0.56), C.white) +
        fill(oval(946, 181, 7.5, 9), C.dusk) +
        fill(oval(943, 177, 2.6), C.white),
      fill(oval(902, 192, 3.6) + oval(916, 189, 3.6), C.dusk) +
        stroke('M900 212Q918 224 940 214', C.dusk, 4.5),
    ].join(''),
  );
};

const readingDragon = () => dragon() + tab(872, 60, C.coral) + at(904, 342, openBook());

/** The dragon reads to the queen. */
export const castleStory: Story = {
  sky: '#BFE7F2',
  page: '#86C56B',
  rows: [
    ['#B5DFC4', 262, 26, 150, 0],
    ['#9CD29A', 306, 16, 120, 300],
  ],
  before: () =>
    printed(
      'M164 353C150 430 210 478 300 500S470 540 520 556H700C620 520 470 470 360 452S216 420 228 353Z',
      0.18,
    ) +
    tufts('70,510 250,580 1010,520 1196,500 1110,590 130,590') +
    castle() +
    readingDragon() +
    paperTree(372, 0.74, '#5FB777'),
  home: castle,
  hero: readingDragon,
};

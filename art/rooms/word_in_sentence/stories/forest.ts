import { at, fill, stroke } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { box, leaf, limb, oval, pebble } from '../../../drawing/shapes';
import { cut, FOLD, paperTree, printed, type Story, tab, tufts } from '../paper';

/** A house under an open book; the smoke is a curl of paper. */
const cottage = () =>
  tab(104, 120, '#FBF0DC') +
  stroke('M226 206Q214 186 232 176T226 148Q216 136 228 122', '#FFFDF4', 9, 0.9) +
  cut(box(212, 204, 28, 60, 3), '#D98B6A') +
  cut('M92 352V268L164 210L236 268V352Z', '#FBF0DC') +
  cut('M62 274L164 186L266 274L250 290L164 218L78 290Z', C.purple, '', 4) +
  cut('M150 352V316a20 20 0 0 1 40 0V352Z', '#B07A55', fill(oval(180, 334, 3.5), C.gold), 3) +
  cut(oval(122, 306, 15), '#8FD0E2', stroke('M122 290V322M106 306H138', C.white, 3), 2);

/** It brings a basket, and it has forgotten its tail behind the tree. */
const fox = () => {
  const skin = '#E98A4B';
  return (
    cut(leaf(36, -14, 104, 52, 62, -0.12), skin, fill(leaf(98, -46, 50, 50, 62, -0.1), C.white)) +
    cut(pebble(0, -98, 76, 100, 0.7, 0.9), skin, fill(oval(-4, -28, 20, 34), '#FFF3E2')) +
    cut('M-40 -148L-50 -206L-10 -172ZM40 -148L48 -206L10 -172Z', skin, '', 3) +
    cut(
      pebble(0, -180, 104, 84, 0.62, 0.7),
      skin,
      fill(oval(-40, -112, 32, 24) + oval(40, -112, 32, 24), '#FFF3E2'),
    ) +
    fill(oval(-19, -138, 5.5) + oval(19, -138, 5.5) + pebble(0, -122, 15, 11), C.dusk) +
    stroke('M-9 -106Q0 -100 9 -106', C.dusk, 3.4) +
    cut(limb('-34,-88 0,-80 34,-88', 9) + limb('20,-84 28,-64 24,-48', 8), C.blue, '', 3) +
    at(
      -52,
      -8,
      stroke('M-20 -24Q0 -62 20 -24', '#9A6A4A', 5) +
        cut(
          'M-26 -28H26L20 6H-20Z',
          '#C99560',
          stroke('M-30 -18H30M-30 -8H30M-12 -30V8M2 -30V8M14 -30V8', '#A8744A', 3),
          3,
        ),
    )
  );
};

const mushroom = (x: number, size: number) =>
  at(
    x,
    FOLD + 2,
    cut(box(-7, -26, 14, 28, 5), '#FFF3E2', '', 2) +
      cut('M-27 -22Q-24 -54 0 -54T27 -22Z', C.coral, fill(oval(-8, -40, 5) + oval(10, -34, 4), C.white), 3),
    size,
  );

const standingFox = () => tab(980, 60, '#E98A4B') + at(1006, 352, fox());

/** A fox visits the house in the wood. */
export const forestStory: Story = {
  sky: '#FCDCCB',
  page: '#7CC0A2',
  rows: [
    ['#B9DCC4', 236, 14, 110, 20],
    ['#95CDB0', 292, 12, 100, 240],
  ],
  behind: () =>
    [30, 330, 420, 850, 930, 1040, 1230]
      .map((x, i) => at(x, 350, cut(leaf(0, 0, 196 + (i % 3) * 26, 84, 0), i % 2 ? '#A6D3BA' : '#98CBB0')))
      .join(''),
  before: () =>
    printed('M150 353C140 400 90 430 -60 450V500C120 470 200 430 194 353Z', 0.18) +
    tufts('300,500 350,586 990,510 1190,500 1100,590 110,580') +
    cottage() +
    paperTree(330, 1.06, '#4FA585') +
    standingFox() +
    paperTree(1128, 1.2, '#4FA585') +
    paperTree(1216, 0.84, '#6DBB93') +
    mushroom(886, 0.8) +
    mushroom(396, 0.7),
  home: cottage,
  hero: standingFox,
};

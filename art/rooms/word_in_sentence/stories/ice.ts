import { at, fill, stroke } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { pencil } from '../../../drawing/scenery';
import { box, limb, oval, pebble, star } from '../../../drawing/shapes';
import { cut, FOLD, onStick, printed, type Story, tab } from '../paper';

const igloo = () =>
  tab(92, 130, '#E4F1FA') +
  cut(
    'M60 352A98 104 0 0 1 256 352Z',
    '#F1F8FD',
    stroke(
      'M40 318H280M40 284H280M40 254H280M100 352V318M150 318V284M208 352V318M112 284V254M196 284V254M158 254V230',
      '#C3DCEC',
      4,
    ),
  ) +
  cut('M118 352V330a40 42 0 0 1 80 0V352Z', '#F1F8FD') +
  fill('M132 352V332a26 28 0 0 1 52 0V352Z', '#4E7FAE') +
  stroke('M226 268V204', C.earth, 5) +
  cut('M228 204H282L270 218L282 232H228Z', C.coral, '', 3);

/** It fishes with a pencil, and something has bitten. */
const bear = () =>
  stroke('M-120 -134V6', C.white, 2.5, 0.9) +
  at(-30, -84, pencil(0, 0, 90, C.gold), 1, -56) +
  cut(pebble(8, -142, 132, 146, 0.66, 0.9), '#FBFDFF', fill(oval(4, -34, 36, 44), '#E6EFF7')) +
  cut(oval(-32, -196, 15) + oval(36, -196, 15), '#FBFDFF', '', 3) +
  cut(pebble(2, -212, 104, 92, 0.58, 0.74), '#FBFDFF', fill(oval(2, -142, 26, 18), '#E6EFF7')) +
  fill(oval(-22, -168, 5.5) + oval(26, -168, 5.5) + pebble(2, -158, 20, 14, 0.4), C.dusk) +
  stroke('M-8 -137Q2 -130 12 -137', C.dusk, 3.6) +
  cut(
    limb('-44,-118 2,-108 48,-118', 12) + limb('30,-112 44,-84 40,-64', 10, 12),
    C.purple,
    stroke('M-30 -132L-26 -100M2 -124V-94M34 -130L30 -100', C.white, 5, 0.5),
    3,
  ) +
  cut(
    limb('-34,-92 -58,-86 -74,-100', 15, 14) + limb('-10,0 -34,-2', 17, 15) + limb('34,0 56,-2', 17, 15),
    '#FBFDFF',
    '',
    3,
  );

const fir = (x: number, size: number) =>
  at(
    x,
    FOLD,
    cut(box(-6, -22, 12, 24, 2), '#A9714B', '', 2) +
      cut('M-44 -18L0 -86L44 -18ZM-36 -58L0 -120L36 -58ZM-26 -98L0 -148L26 -98Z', '#7DB7C4') +
      cut('M-14 -126L0 -148L14 -126Q0 -118 -14 -126Z', C.white, '', 2),
    size,
  );

const peak = (x: number, width: number, height: number) =>
  cut(
    `M${x - width / 2} ${FOLD}L${x} ${FOLD - height}L${x + width / 2} ${FOLD}Z`,
    '#A9CBE8',
    fill(
      `M${x - width / 2} ${FOLD - height - 9}H${x + width / 2}V${FOLD - height * 0.7}L${x + 20} ${FOLD - height * 0.62}L${x} ${FOLD - height * 0.72}L${x - 22} ${FOLD - height * 0.6}L${x - width / 2} ${FOLD - height * 0.7}Z`,
      C.white,
      0.85,
    ),
  );

const fishingBear = () =>
  tab(1014, 90, '#FBFDFF') +
  fill(oval(928, 366, 44, 9), '#4E7FAE') +
  stroke(oval(928, 366, 44, 9), C.white, 4, 0.8) +
  at(1048, 356, bear());

/** A bear goes fishing. */
export const iceStory: Story = {
  sky: '#D9E4FA',
  page: '#8DBBE2',
  rows: [['#C6DCF1', 300, 16, 140, 60]],
  behind: () =>
    peak(60, 240, 190) +
    peak(340, 300, 226) +
    peak(900, 280, 210) +
    peak(1150, 340, 250) +
    onStick(760, 120, cut(star(0, 0, 16, 6, 0.5), C.white, '', 2)),
  before: () =>
    printed(
      oval(170, 500, 110, 14) + oval(1080, 506, 120, 16) + oval(300, 580, 70, 9) + oval(970, 580, 60, 9),
      0.26,
    ) +
    igloo() +
    fir(340, 0.9) +
    fishingBear() +
    fir(1176, 1.1) +
    fir(1236, 0.8),
  home: igloo,
  hero: fishingBear,
};

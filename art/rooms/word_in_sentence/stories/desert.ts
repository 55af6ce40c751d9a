import { at, fill, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { leaf, limb, oval, pebble, star } from '../../../drawing/shapes';
import { cut, FOLD, onStick, printed, type Story, tab } from '../paper';

const pyramid = (x: number, width: number, height: number) => {
  const rows = [0.22, 0.42, 0.62, 0.82]
    .map((share) => `M${x - width} ${FOLD - height * (1 - share)}H${x + width}`)
    .join('');
  return cut(
    `M${x - width / 2} ${FOLD}L${x} ${FOLD - height}L${x + width / 2} ${FOLD}Z`,
    '#F3CE8A',
    fill(`M${x} ${FOLD - height}L${x + width / 2} ${FOLD}H${x + width * 0.12}Z`, C.dusk, 0.1) +
      stroke(rows, C.white, 2.5, 0.5),
  );
};

/** Its hump is a book that somebody has laid down open. */
const camel = () => {
  const skin = '#D98F5B';
  const leg = (x: number, lean: number) => limb(`${x},-84 ${x + lean},-40 ${x + lean},-4`, 13, 10);
  return (
    stroke('M88 -128Q112 -112 106 -78', mix(skin, C.dusk, 0.2), 6) +
    cut(leg(-44, -6) + leg(60, 8), mix(skin, C.dusk, 0.14)) +
    cut(
      leg(-24, 4) +
        leg(78, 2) +
        pebble(22, -166, 156, 102, 0.5, 0.8) +
        pebble(22, -182, 92, 70) +
        limb('-38,-118 -84,-112 -104,-166 -104,-196', 25, 19) +
        pebble(-118, -224, 74, 46, 0.5),
      skin,
      fill(oval(20, -70, 56, 18), C.cream, 0.5),
    ) +
    cut(leaf(-92, -212, 28, 17, 30), skin, '', 2) +
    fill(pebble(-116, -215, 15, 17), C.white) +
    fill(oval(-119, -206, 4.6), C.dusk) +
    stroke('M-125 -217L-107 -218', mix(skin, C.dusk, 0.5), 4) +
    stroke('M-150 -190Q-136 -182 -122 -188', C.dusk, 3.4) +
    cut('M-40 -132L22 -216L84 -132L74 -126L22 -196L-30 -126Z', C.blue, '', 3) +
    cut(
      'M-28 -130L22 -198L72 -130L54 -126L22 -170L-10 -126Z',
      '#FFFDF4',
      stroke('M-20 -126L22 -186L64 -126M-14 -124L22 -178L58 -124', '#C9D3DF', 2),
      2,
    )
  );
};

const cactus = (x: number, size: number) =>
  at(
    x,
    FOLD,
    tab(-18, 34, '#6DBB93', 0) +
      cut(
        'M-17 2V-98A17 17 0 0 1 17 -98V2Z' +
          limb('-2,-44 -42,-50 -42,-84', 11) +
          limb('2,-60 40,-66 40,-98', 11),
        '#63B08A',
        stroke('M-5 0V-110M6 0V-110', C.white, 2.5, 0.45),
      ) +
      cut(star(0, -126, 14, 6, 0.6), C.coral, '', 2),
    size,
  );

const pyramids = () => pyramid(250, 190, 128) + pyramid(130, 230, 180) + tab(90, 80, '#F3CE8A');
const standingCamel = () => tab(964, 30, '#D98F5B') + tab(1052, 40, '#D98F5B') + at(1010, 354, camel());

/** A camel carries a book to the pyramids. */
export const desertStory: Story = {
  sky: '#BFE8E6',
  page: '#E3B562',
  rows: [
    ['#F6DDA9', 282, 20, 160, 200],
    ['#EFCB87', 318, 12, 110, 0],
  ],
  behind: () => onStick(404, 178, cut(oval(0, 0, 40), '#FFC96B')),
  before: () =>
    printed(
      [
        'M40 496Q180 462 330 502Q180 486 40 496Z',
        'M950 500Q1090 460 1240 506Q1090 486 950 500Z',
        'M110 584Q240 554 380 590Q240 574 110 584Z',
        'M900 586Q1020 556 1150 590Q1020 574 900 586Z',
      ].join(''),
      0.34,
    ) +
    pyramids() +
    cactus(372, 0.72) +
    standingCamel() +
    cactus(1196, 1),
  home: pyramids,
  hero: standingCamel,
};

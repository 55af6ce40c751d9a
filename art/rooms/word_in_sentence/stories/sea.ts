import { at, fill, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { box, leaf, limb, oval, star } from '../../../drawing/shapes';
import { cut, FOLD, LEFT, onStick, printed, RIGHT, type Story, standing, tab } from '../paper';

const lighthouse = () =>
  tab(112, 76, C.gold) +
  cut(
    'M122 352L132 192H168L178 352Z',
    '#F6C94B',
    fill('M110 210H190V244H110ZM110 282H190V318H110Z', '#EE8A7C'),
  ) +
  stroke('M104 158L62 142M102 175H52M104 192L62 208', '#FFF9DE', 8, 0.9) +
  cut(box(128, 156, 44, 38, 4), '#FFF6C8') +
  cut('M120 160L150 106L180 160Z', C.cream, fill('M138 130L150 106L162 130Z', C.dusk, 0.75)) +
  fill('M140 352V330a10 10 0 0 1 20 0v22Z', '#8A5A50');

/** Waves stand in rows, each a little nearer. */
const waves = (y: number, colour: string, start: number) => {
  const count = Math.ceil((RIGHT - LEFT) / 74) + 2;
  const crests = Array.from({ length: count }, () => 'c12 20 50 20 62 -2q4 -10 12 2').join('');
  return cut(`M${LEFT - start} ${y}${crests}V${FOLD}H${LEFT - start}Z`, colour);
};

const sailingBoat = () =>
  stroke('M0 0V-88', C.earth, 5) +
  cut(
    'M-6 -84Q-20 -50 -46 -26H-6Z',
    '#FFFDF4',
    stroke('M-60 -44H0M-60 -34H0M-60 -54H0M-60 -64H0', '#BCD3E4', 2),
  ) +
  cut('M6 -74Q34 -56 34 -26H6Z', C.coral) +
  cut('M-46 -16H46Q40 14 20 16H-24Q-40 14 -46 -16Z', '#B0765A');

const ripples = (places: string) =>
  places
    .split(' ')
    .map((place) => {
      const [x = 0, y = 0] = place.split(',').map(Number);
      return `M${x - 62} ${y}q15 16 31 0q15 16 31 0q15 16 31 0q15 16 31 0v9q-16 16 -31 0q-16 16 -31 0q-16 16 -31 0q-16 16 -31 0Z`;
    })
    .join('');

const whale = () => {
  const skin = '#5A7FC4';
  return (
    stroke('M1052 214Q1050 170 1022 158M1052 214Q1054 170 1084 160M1052 214V164', '#E9F7FC', 8) +
    fill(oval(1016, 160, 8) + oval(1090, 163, 7) + oval(1052, 152, 8), '#E9F7FC') +
    cut(
      limb('1150,350 1196,300 1204,252', 34, 10) + leaf(1204, 258, 58, 32, -52) + leaf(1204, 258, 58, 32, 46),
      skin,
    ) +
    cut(
      'M932 360Q922 214 1046 210Q1176 212 1190 360Z',
      skin,
      fill('M920 300Q990 330 1060 306T1200 330V380H920Z', '#DCE9F8'),
    ) +
    fill(oval(976, 284, 6), C.dusk) +
    stroke('M946 304Q962 316 980 308', C.dusk, 4.5)
  );
};

/** As much of the nearest waves as hides where the whale ends. */
const swell = () => {
  const crests = 'c12 20 50 20 62 -2q4 -10 12 2'.repeat(4);
  const crest = `M920 330${crests}`;
  return (
    fill(`${crest}Q1216 356 1150 362Q1070 370 1000 362Q930 356 920 330Z`, '#82CCDC') +
    stroke(crest, mix('#82CCDC', C.white, 0.6), 3)
  );
};

/** The whale sings to the ship. */
export const seaStory: Story = {
  sky: '#FFE3B8',
  page: '#63BBD3',
  rows: [['#F7C59B', 290, 26, 170, 90]],
  behind: () => onStick(330, 196, cut(star(0, 0, 62, 14, 0.74), '#FFD56B') + cut(oval(0, 0, 40), '#FFE59A')),
  before: () =>
    standing(waves(296, '#A5DEE6', 30) + whale() + at(392, 318, sailingBoat()) + waves(326, '#82CCDC', 0)) +
    lighthouse() +
    printed(ripples('96,490 320,530 960,500 1180,480 190,586 1070,580'), 0.22),
  home: lighthouse,
  hero: () => standing(whale()) + swell(),
};

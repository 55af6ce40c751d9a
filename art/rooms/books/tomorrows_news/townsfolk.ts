// People of the town, seen from behind; heads down to the shoulders, which lie on (0, 0).
import { CROCODILE_SKINS, skull } from '../../../drawing/figures/crocodile';
import { eyes, mouth } from '../../../drawing/figures/face';
import { trunk } from '../../../drawing/figures/penguin';
import { antler, ear } from '../../../drawing/figures/vaveriza';
import { at, fill, flip, pair, shape, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { box, leaf, limb, oval, pebble } from '../../../drawing/shapes';
import { SKIN_TINTS } from '../../avatar/costumes';

const shoulders = (colour: string, width = 250) =>
  shape(`M${-width / 2} 120Q${-width / 2} -40 0 -44T${width / 2} 120Z`, colour, 9, { line: 10 });

const JUMPERS = ['#C8643F', '#7E6BB0', '#D9A83B', '#C76A74', '#4E9A69', '#3F86B8'];

/** One with big ears. */
const eared = (i: number, hat = '') => {
  const skin = SKIN_TINTS[[1, 5, 2, 4, 9, 0, 6][i % 7] ?? 1] ?? C.sprout;
  const flap = () => shape(leaf(0, 0, 190, 74, -156, -0.12), skin, 8, { line: 10 });
  return [
    shoulders(JUMPERS[i % 6] ?? C.gold),
    shape(pebble(0, -240, 236, 220, 0.58, 0.7), skin, 11, { line: 11 }),
    at(-88, -172, flap()) + at(88, -172, flip(flap)),
    at(0, -216, hat),
  ].join('');
};

const strawHat = () =>
  shape(pebble(0, -66, 150, 90, 0.8, 0.9), '#E9C46A', 7, {
    line: 10,
    inside: stroke('M-90 8H90', C.coral, 20),
  }) + shape(oval(0, 22, 150, 24), '#F0D084', 6, { line: 10 });

const chefsHat = () =>
  shape(pebble(-44, -104, 86, 84) + pebble(44, -104, 86, 84) + pebble(0, -122, 100, 100), C.white, 7, {
    line: 10,
    shade: 0.18,
  }) + shape('M-62 -40H62L56 20Q0 34 -56 20Z', C.white, 6, { line: 10, shade: 0.18 });

const burrower = (i: number) => {
  const [fur, horn] = ([
    [C.fur, C.antler],
    ['#B4714F', '#E0B070'],
    ['#DE9438', '#8E3B3B'],
  ][i % 3] ?? [C.fur, C.antler]) as [string, string];
  return [
    pair(() => antler(horn), 50, -236),
    pair(() => ear(fur), 108, -176),
    shape(pebble(0, -262, 310, 420, 0.66, 0.8), fur, 13, { line: 11 }),
  ].join('');
};

const bird = () =>
  at(0, 96, trunk()) +
  shape(leaf(-6, -242, 60, 26, 8) + leaf(0, -242, 78, 28, 38) + leaf(6, -238, 66, 24, 66), C.gold, 5, {
    line: 9,
  }) +
  fill(pebble(0, -250, 236, 340, 0.66, 0.76), C.denim);

const crocodile = (i: number) => {
  const skin = CROCODILE_SKINS[i % CROCODILE_SKINS.length] ?? C.leaf;
  return (
    shape(pebble(0, -60, 260, 260, 0.6), skin, 12, { line: 11 }) +
    at(0, -20, skull({ skin })) +
    stroke('M-30 -60Q0 -74 30 -60M-34 -20Q0 -34 34 -20', mix(skin, C.dusk, 0.4), 8)
  );
};

const hen = () =>
  shape(leaf(-10, -232, 62, 42, -18) + leaf(10, -238, 74, 46, 8) + leaf(34, -228, 58, 40, 34), '#D9424E', 5, {
    line: 10,
  }) + shape(pebble(0, -246, 196, 380, 0.66, 0.8), '#F3E3C8', 11, { line: 11 });

/** Whoever stands there: all sorts take turns. */
export const back = (i: number) => {
  if (i % 7 === 2) return bird();
  if (i % 7 === 4) return burrower(i);
  if (i % 7 === 6) return crocodile(i);
  if (i % 11 === 8) return hen();
  return eared(i, i % 5 === 0 ? strawHat() : '');
};

/** The baker, who has seen everything; he sits on a stool or stands on (0, 0). */
export const baker = ({ isSitting = false, look = [-0.9, 0] as [number, number] } = {}) => {
  const fur = '#D08A52';
  const arm = () => shape(limb('0,0 -30,50 10,92', 25, 24), fur, 7, { open: [0, 0, 36] });
  const body = [
    pair(() => antler('#8E5A3A'), 48, -306),
    pair(() => ear(fur, 6), 98, -246),
    shape(pebble(0, -330, 290, 330, 0.66, 0.84), fur, 13, {
      line: 11,
      inside: fill('M-160 -90Q0 -66 160 -90V106H-160Z', C.white) + fill(oval(0, -176, 88, 58), C.cream),
    }),
    pair(() => shape(pebble(-2, -26, 90, 42, 0.6), fur, 6, { line: 10 }), 54, isSitting ? 18 : 4),
    pair(arm, 104, -130),
    eyes(0, -244, 74, fur, { look, lid: 0.16 }),
    shape(pebble(0, -220, 70, 44, 0.42), C.plum, 5, { lit: 0.5, line: 6 }),
    mouth(0, -158, 40),
    at(0, -312, chefsHat(), 0.94),
  ].join('');
  const stool =
    shape(box(-78, -120, 156, 22, 9), C.earth, 5, { line: 10 }) +
    shape(box(-60, -100, 18, 100, 4) + box(42, -100, 18, 100, 4), mix(C.earth, C.dusk, 0.2), 4, { line: 9 });
  return isSitting ? stool + at(0, -106, body) : body;
};

// The far side of the clearing. The ground has another colour at every level: what is far is only light and shade
// over it. All pictures are drawn where they stand on a stage of 1280 by 768.
import { at, fill, flip, soft, stroke } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { tuft } from '../../drawing/scenery';
import { box, curve, leaf, limb, oval, pebble } from '../../drawing/shapes';
import { many } from '../../drawing/valley';

const LIGHT = '#FFF9DC';

type Tree = () => string;
const round: Tree = () =>
  limb('0,10 2,-60 0,-150', 15, 10) +
  pebble(-44, -240, 112, 120) +
  pebble(44, -236, 112, 124) +
  pebble(0, -310, 130, 160);
const fir: Tree = () =>
  box(-9, -60, 18, 70, 6) +
  leaf(0, -20, 190, 150, 0) +
  leaf(0, -100, 170, 118, 0) +
  leaf(0, -180, 140, 84, 0);
/** So tall that its leaves hang in from above. */
const beech: Tree = () => limb('0,12 6,-120 -2,-260 4,-420', 22, 15) + limb('2,-190 40,-250 84,-300', 11, 7);

const trees = (tree: Tree, places: string, shade: number) =>
  many(places, (x, y, size) => at(x, y, fill(tree(), C.deep, shade), size));

/** The crowns of the trees at both edges; their trunks stand nearer, in pictures of their own. */
function crowns(marks: string) {
  const crown = () =>
    soft(pebble(100, 176, 116, 116), '#3F9A5C', 9) +
    soft(pebble(26, 102, 220, 204, 0.56, 0.8), '#47A463', 13) +
    marks;
  return crown() + at(1280, 0, flip(crown));
}
const leaves = fill(
  leaf(60, 172, 24, 13, 60) +
    leaf(86, 202, 24, 13, 110) +
    leaf(30, 152, 24, 13, 20) +
    leaf(24, 218, 24, 13, 90),
  '#6FBF7B',
);
const dots = (colour: string) =>
  [
    [34, 144],
    [78, 176],
    [22, 206],
    [96, 232],
    [60, 232],
  ]
    .map(([x = 0, y = 0]) => fill(oval(x, y, 8), colour) + fill(oval(x - 2, y - 2, 2.6), C.white, 0.8))
    .join('');

function farSide(skyline: string, woods: string, marks: string) {
  const edge = curve(skyline);
  const grass = '132,310,.72 410,330,.6 880,316,.6 1150,330,.72 380,470,.84 900,470,.84';
  return [
    fill(`${edge}V-10H-20Z`, LIGHT, 0.5),
    woods,
    stroke(edge, LIGHT, 6, 0.55),
    fill(oval(640, 520, 620, 190), LIGHT, 0.13),
    `<g opacity=".2">${many(grass, (x, y, size) => tuft(x, y, size, C.deep))}</g>`,
    crowns(marks),
  ].join('');
}

export const FAR_SIDES: readonly (() => string)[] = [
  () =>
    farSide(
      '-20,196 180,170 420,186 640,164 880,186 1120,170 1300,196',
      trees(round, '40,196,.66 150,176,.5 262,180,.6 1010,180,.6 1130,178,.52 1240,196,.68', 0.2) +
        trees(round, '360,188,.44 452,184,.54 560,174,.4 720,172,.42 826,184,.54 922,186,.44', 0.13),
      leaves,
    ),
  () =>
    farSide(
      '-20,180 160,192 380,168 600,186 860,166 1080,190 1300,178',
      trees(fir, '176,192,.46 262,184,.58 1002,180,.56 1096,190,.44', 0.2) +
        trees(
          fir,
          '330,176,.4 404,172,.5 478,178,.36 560,184,.42 716,178,.4 796,172,.5 862,168,.38 936,176,.46',
          0.13,
        ),
      dots(C.coral),
    ),
  () =>
    farSide(
      '-20,190 220,176 460,190 700,172 940,190 1120,176 1300,190',
      trees(beech, '206,180,.62 322,184,.5 958,188,.52 1078,180,.64', 0.2) +
        trees(beech, '402,190,.36 470,190,.42 566,184,.34 736,176,.34 812,182,.42 890,188,.36', 0.13) +
        fill(
          pebble(200, -80, 260, 130) +
            pebble(400, -90, 240, 116) +
            pebble(880, -90, 240, 118) +
            pebble(1090, -80, 260, 132),
          C.deep,
          0.13,
        ),
      dots(C.gold),
    ),
];

// The far side of the clearing and the meadow before it. Every level has a colour of its own: the light of its day,
// which shines through all that is drawn here. All pictures are drawn where they stand on a stage of 1280 by 768.
import { at, fade, fill, flip, glow, soft, stroke } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { flower, tuft } from '../../drawing/scenery';
import { box, curve, leaf, limb, oval, pebble } from '../../drawing/shapes';
import { many } from '../../drawing/valley';

const LIGHT = '#FFF9DC';

type Tree = { trunk: string; crown: string };
const round: Tree = {
  trunk: limb('0,10 2,-60 0,-170', 15, 10) + limb('0,-110 34,-150 50,-190', 8, 6),
  crown: pebble(-50, -250, 124, 128) + pebble(50, -246, 124, 130) + pebble(0, -320, 140, 170),
};
const fir: Tree = {
  trunk: box(-9, -60, 18, 70, 6),
  crown: leaf(0, -20, 190, 150, 0) + leaf(0, -100, 170, 118, 0) + leaf(0, -180, 140, 84, 0),
};
/** So tall that its leaves hang in from above. */
const beech: Tree = {
  trunk: limb('0,12 6,-120 -2,-260 4,-420', 22, 15) + limb('2,-190 40,-250 84,-300', 11, 7),
  crown: pebble(-70, -420, 190, 150) + pebble(70, -440, 200, 160) + pebble(0, -350, 130, 90),
};

const wood = (tree: Tree, places: string, colour: string, alpha: number) =>
  `<g opacity="${alpha}">${many(places, (x, y, size) =>
    at(x, y, fill(tree.trunk, '#8A7256') + soft(tree.crown, colour, 10), size),
  )}</g>`;

/** The crowns of the trees at both edges; their trunks stand nearer, in pictures of their own. */
function crowns(marks: string) {
  const crown = () =>
    soft(pebble(92, -70, 104, 128), '#35874F', 8) +
    soft(pebble(18, -90, 164, 216, 0.5), '#3F9A5C', 10) + // up to the edge, where one clearing ends and another begins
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

/** They fall between the trees onto the grass. */
function sunbeams() {
  const beam = fade('#FFFBE0', '#FFFBE000', -10, 470);
  const beams = [
    [250, 64, 0.34],
    [372, 30, 0.26],
    [560, 90, 0.26],
    [830, 40, 0.24],
    [940, 84, 0.3],
  ] as const;
  return (
    beam.def +
    beams
      .map(([x, width, alpha]) =>
        fill(`M${x} -10h${width}l${width - 170} 480h${-width * 2.4}Z`, beam.url, alpha),
      )
      .join('')
  );
}

/** Grass in which small flowers grow, away from the holes. */
function meadow(skyline: string, petals: readonly string[]) {
  const edge = curve(skyline);
  const grass = fade('#A6DD6A', '#4BA347', 160, 768);
  const tufts =
    '150,330,.8 236,318,.6 410,322,.6 880,308,.6 1040,322,.7 1130,336,.8 250,452,.8 380,456,.9 640,448,.8 900,456,.9 ' +
    '1030,446,.8 300,690,1.1 470,714,1 640,700,1.1 820,716,1 990,690,1.1 560,300,.5 740,306,.5';
  const small =
    '186,322,0 206,334,1 172,342,2 1076,334,1 1098,322,2 1112,344,0 270,446,1 288,456,0 1010,458,2 992,450,1 636,428,0 654,436,2';
  const tall =
    '352,724,2 384,742,0 424,728,1 540,736,0 566,750,2 596,734,1 718,748,0 748,732,2 778,746,1 872,734,1 906,748,0 938,730,2';
  return [
    `<g opacity=".82">${grass.def + fill(`${edge}V780H-20Z`, grass.url)}${glow(640, 350, 560, '#F3FFB8', 0.5, 190)}${glow(640, 560, 620, '#F3FFB8', 0.3, 170)}</g>`,
    stroke(edge, LIGHT, 6, 0.6),
    `<g opacity=".34">${many(tufts, (x, y, size) => tuft(x, y, size, C.deep))}</g>`,
    many(small, (x, y, kind) => {
      const petal = (dx: number, dy: number) => oval(x + dx, y + dy, 3, 2.4);
      const crown = petal(-3.4, -1) + petal(3.4, -1) + petal(0, -3.4) + petal(-2, 2.6) + petal(2, 2.6);
      return fill(crown, petals[kind] ?? C.white) + fill(oval(x, y, 2), C.gold);
    }),
    many(tall, (x, y, kind) => flower(x, y, 0.62 + ((x * 7) % 5) * 0.05, petals[kind] ?? C.white)),
  ].join('');
}

function farSide(skyline: string, woods: string, marks: string, petals: readonly string[]) {
  const edge = curve(skyline);
  return [
    fill(`${edge}V-10H-20Z`, LIGHT, 0.2) + glow(420, 60, 560, LIGHT, 0.75, 260),
    woods,
    meadow(skyline, petals),
    sunbeams(),
    crowns(marks),
  ].join('');
}

/** Low bushes where the meadow ends. */
const hedge = (places: string, colour: string) =>
  many(places, (x, y, size) =>
    at(
      x,
      y,
      soft(pebble(-44, -44, 84, 60) + pebble(8, -62, 96, 78) + pebble(56, -38, 74, 54), colour, 7),
      size,
    ),
  );

/** Flags that somebody hung up between two trees. */
const flags = (from: readonly [number, number], to: readonly [number, number]) => {
  const [[left, top], [right, foot]] = [from, to];
  const sag = (share: number) => top + (foot - top) * share + 96 * share * (1 - share);
  const count = Math.round((right - left) / 26);
  const cloths = Array.from({ length: count }, (_, i) => {
    const x = left + ((i + 0.5) / count) * (right - left);
    const y = sag((i + 0.5) / count);
    const colour = [C.coral, C.gold, '#8FC7E8', '#B9A2EE'][i % 4] ?? C.gold;
    return fill(`M${x - 8} ${y - 1}H${x + 8}L${x} ${y + 18}Z`, colour, 0.85);
  });
  return (
    stroke(
      `M${left} ${top}Q${(left + right) / 2} ${(top + foot) / 2 + 48} ${right} ${foot}`,
      '#FFF3D6',
      2.5,
    ) + cloths.join('')
  );
};

/** A nesting box under an open book. */
const nest = (x: number, y: number, size: number, cover: string) =>
  at(
    x,
    y,
    soft('M-20 0V-34L0 -52L20 -34V0Z', '#F3E2BE', 4) +
      fill(oval(0, -22, 7), '#7A6248') +
      soft('M-32 -26L0 -60L32 -26L26 -20L0 -46L-26 -20Z', cover, 3),
    size,
  );

/** Lights up there, on strings of different length. */
const lanterns = (places: string) =>
  many(places, (x, y, size) =>
    at(
      x,
      y,
      stroke('M0 -200V-14', '#FFF3D6', 2.5, 0.7) +
        glow(0, 2, 46, '#FFE79A', 0.8) +
        soft(pebble(0, -15, 24, 32, 0.5), '#FFD978', 3),
      size,
    ),
  );

export const FAR_SIDES: readonly (() => string)[] = [
  () =>
    farSide(
      '-20,196 180,170 420,186 640,164 880,186 1120,170 1300,196',
      wood(
        round,
        '330,178,.5 410,180,.6 500,176,.46 590,170,.54 690,168,.5 776,176,.6 862,182,.48 944,184,.58',
        '#9CCFA0',
        0.6,
      ) +
        wood(
          round,
          '40,196,.72 150,180,.56 252,182,.66 1016,182,.66 1130,180,.56 1240,196,.74',
          '#6DB67C',
          0.92,
        ) +
        hedge('330,190,.6 470,188,.5 846,190,.56 960,186,.5', '#5DAA6E') +
        flags([150, 116], [410, 104]) +
        flags([862, 106], [1130, 116]),
      leaves,
      ['#FFFFFF', C.gold, '#F7A8B0'],
    ),
  () =>
    farSide(
      '-20,180 160,192 380,168 600,186 860,166 1080,190 1300,178',
      wood(
        fir,
        '330,176,.5 404,172,.62 478,178,.46 560,184,.54 640,186,.44 716,178,.5 796,172,.62 862,168,.48 936,176,.56',
        '#93C9A2',
        0.62,
      ) +
        wood(fir, '176,194,.56 262,186,.68 1002,182,.68 1096,192,.54', '#5FAA78', 0.92) +
        hedge('360,182,.5 560,194,.44 900,178,.54', '#6CB478') +
        many(
          '332,176,0 800,174,1 934,180,2',
          (x, y, kind) =>
            stroke(`M${x} ${y + 4}V${y - 36}`, '#8A7256', 6) +
            nest(x, y - 34, 0.9, [C.coral, '#8FC7E8', C.gold][kind] ?? C.gold),
        ),
      dots(C.coral),
      ['#F7A8B0', '#FFFFFF', '#B9A2EE'],
    ),
  () =>
    farSide(
      '-20,190 220,176 460,190 700,172 940,190 1120,176 1300,190',
      wood(beech, '402,190,.4 470,190,.46 566,184,.38 736,176,.38 812,182,.46 890,188,.4', '#A5D49B', 0.6) +
        wood(beech, '206,180,.66 322,186,.54 958,190,.56 1078,180,.68', '#6FB873', 0.92) +
        hedge('262,188,.5 520,194,.46 770,184,.5 1016,192,.54', '#62AE6A') +
        lanterns('268,126,1 360,84,.8 446,116,.7 846,112,.74 912,78,.8 1010,124,1'),
      dots(C.gold),
      [C.gold, '#B9A2EE', '#FFFFFF'],
    ),
];

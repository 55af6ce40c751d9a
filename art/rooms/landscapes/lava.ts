// A lake of lava among giant pencil points. Everything is drawn where it stands on a stage of 1280 by 768.
import { lips, looking, PLUMAGE } from '../../drawing/figures/word_monster/parts';
import { wordMonster } from '../../drawing/figures/word_monster/wordMonster';
import { at, clip, draw, fade, fill, flip, shape, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { lyingBook } from '../../drawing/scenery';
import { box, curve, leaf, limb, oval, pebble } from '../../drawing/shapes';

const DARK = '#2A1020';
const EMBER = '#FF6A1A';
const SHORE = 313; // where the lava begins
const HAZE = '#5d2440'; // what lies far away fades into this
/** How much wider the scenery is than the stage, on the right, so that no gap shows when it shakes. */
export const SHAKE = 28;

/** Something in the dusk: its colour goes towards the night's. */
const dim = (colour: string, share: number, night: string = HAZE) => mix(colour, night, share);

/** A mountain that is the point of a giant pencil; its lead glows when it is a volcano. */
function peak(x: number, top: number, half: number, paint: string, far: number, isActive = false) {
  const wood = dim('#c58d6a', far);
  const slope = (y: number) => (half * (y - top + 10)) / (SHORE - top + 10);
  const side = `M${x - half - 12} ${SHORE + 14}Q${x - half * 0.42} ${top + (SHORE - top) * 0.46} ${x - 10} ${top}Q${x} ${top - 9} ${x + 10} ${top}Q${x + half * 0.42} ${top + (SHORE - top) * 0.46} ${x + half + 12} ${SHORE + 14}Z`;
  const edge = SHORE - (SHORE - top) * 0.26;
  const scallops = Array.from({ length: 4 }, (_, i) => {
    const [from, to] = [x - half + (i * half) / 2, x - half + ((i + 1) * half) / 2];
    return `Q${(from + to) / 2} ${edge + 44} ${to} ${edge - (i === 3 ? 0 : 8)}`;
  }).join('');
  const lead = top + (SHORE - top) * 0.2;
  const glow = isActive
    ? fill(
        `M${x - slope(lead) - 8} ${top - 20}H${x + slope(lead) + 8}V${lead}Q${x + 12} ${lead + 30} ${x + 8} ${lead + 4}Q${x + 2} ${lead + 64} ${x - 6} ${lead + 6}Q${x - 12} ${lead + 22} ${x - slope(lead) - 8} ${lead}Z`,
        dim(EMBER, far * 0.35),
      ) + stroke(`M${x - 7} ${top + 12}L${x - slope(lead) + 15} ${lead - 9}`, dim(C.gold, far * 0.3), 8)
    : fill(
        `M${x - 90} ${top - 20}H${x + 90}V${lead}Q${x} ${lead + 14} ${x - 90} ${lead}Z`,
        dim('#4a3048', far),
      );
  return [
    draw({ d: side, colour: wood, size: 8, line: 0, lit: 0.16, shade: 0.1 }),
    clip(
      side,
      fill(
        `M${x - half - 20} ${edge}L${x - half} ${edge}${scallops}L${x + half + 20} ${edge}V${SHORE + 20}H${x - half - 20}Z`,
        dim(paint, far),
      ) +
        glow +
        fill(
          `M${x + half * 0.1} ${top - 10}L${x + half * 0.34} ${SHORE + 20}H${x + half + 40}V${top - 10}Z`,
          C.dusk,
          0.2,
        ),
    ),
  ].join('');
}

const smoke = (x: number, y: number) =>
  fill(
    pebble(x + 4, y - 44, 40, 38) +
      pebble(x + 30, y - 76, 62, 52) +
      pebble(x + 74, y - 98, 74, 54) +
      pebble(x + 128, y - 104, 58, 40),
    '#8d4a5c',
    0.34,
  );

/** The far side of the lake, under a sky without stars. */
export function mountains() {
  const sky = fade('#1c0d22', '#8a3040', 0, SHORE);
  const all = `M0 0H${1280 + SHAKE}V${SHORE + 20}H0Z`;
  return [
    sky.def + fill(all, sky.url),
    `<radialGradient id="ember" gradientUnits="userSpaceOnUse" cx="640" cy="330" r="620"><stop stop-color="#ff8a3c" stop-opacity=".7"/><stop offset=".4" stop-color="#e8663a" stop-opacity=".3"/><stop offset="1" stop-color="#c04038" stop-opacity="0"/></radialGradient>`,
    fill(all, 'url(#ember)'),
    peak(470, 176, 92, C.denim, 0.72) + peak(838, 186, 84, C.leaf, 0.74) + peak(1080, 160, 110, C.gold, 0.72),
    peak(240, 150, 120, C.gold, 0.66) + peak(20, 120, 150, C.purple, 0.62),
    smoke(640, 116),
    peak(640, 122, 138, C.blue, 0.5, true),
  ].join('');
}

/** The lava itself, to the stage's foot. */
export const lava = (width = 1280) =>
  `<linearGradient id="lava" gradientUnits="userSpaceOnUse" x1="0" y1="${SHORE}" x2="0" y2="768"><stop stop-color="#ffc04a"/><stop offset=".42" stop-color="#f57f28"/><stop offset="1" stop-color="#bf3a22"/></linearGradient>` +
  fill(`M0 ${SHORE}H${width}V768H0Z`, 'url(#lava)');

/** A bubble that has just risen: half of it stands out of the lava. */
const bubble = (x: number, y: number, r: number) =>
  fill(oval(x, y + r * 0.1, r * 1.7, r * 0.42), '#ffd071', 0.4) +
  fill(`M${x - r} ${y}A${r} ${r * 0.94} 0 0 1 ${x + r} ${y}Q${x} ${y + r * 0.44} ${x - r} ${y}Z`, '#ff9a3a') +
  stroke(
    `M${x - r * 0.62} ${y - r * 0.28}Q${x - r * 0.5} ${y - r * 0.62} ${x - r * 0.14} ${y - r * 0.7}`,
    '#ffe9a8',
    r * 0.16,
    0.9,
  );
const ripple = (x: number, y: number, width: number) =>
  stroke(`M${x} ${y}q${width / 4} -7 ${width / 2} 0t${width / 2} 0`, '#ffd071', 4, 0.5);

/** Far bubbles, 500 wide. */
export const bubblesBack = () =>
  [
    bubble(46, 30, 9) + bubble(70, 34, 5) + bubble(214, 26, 7) + bubble(352, 38, 10) + bubble(376, 34, 6),
    ripple(110, 20, 60) + ripple(262, 40, 70) + ripple(420, 18, 56),
  ].join('');

const FRONT = [
  [
    [80, 60, 20],
    [116, 74, 11],
    [424, 176, 26],
    [430, 60, 13],
  ],
  [
    [150, 130, 24],
    [390, 50, 17],
    [416, 64, 9],
    [260, 230, 15],
  ],
  [
    [60, 200, 18],
    [240, 66, 22],
    [278, 76, 12],
    [440, 170, 22],
  ],
] as const;
/** Near bubbles, 500 wide, in three kinds. */
export const bubblesFront = (kind: 0 | 1 | 2) =>
  FRONT[kind].map(([x, y, r]) => bubble(x, y, r)).join('') +
  ripple(170 - kind * 30, 36 + kind * 20, 110) +
  ripple(300 + kind * 30, 120 - kind * 16, 130) +
  ripple(90 + kind * 60, 250, 120);

const ROCK = '#56294a';
/** A rock in the lava, lit from below; `top` runs from left to right, the shore back again. */
function rock(top: string, shore: string, foot: number) {
  const outline = `${curve(top)}L${curve(shore).slice(1)}Z`;
  const lit = fade(ROCK, '#b44a32', foot - 130, foot);
  return [
    stroke(curve(shore), '#ffd071', 16, 0.55),
    lit.def + fill(outline, lit.url),
    stroke(curve(top), mix(ROCK, C.white, 0.3), 4, 0.8),
  ].join('');
}

/** Keeps how light a colour is and gives it the tone of stone. */
function stony(colour: string) {
  const [r = 0, g = 0, b = 0] = [1, 3, 5].map((i) => Number.parseInt(colour.slice(i, i + 2), 16));
  const light = (0.3 * r + 0.59 * g + 0.11 * b) / 255;
  return mix('#4a2745', '#c99a9c', Math.min(1, light * 1.05));
}

/** The Word Monster in stone, a wing behind its ear: it hears every word. */
export function statue() {
  const feathers = [-14, 12, 38].map((angle, i) => leaf(198 + i * 10, -434, 74, 42, angle)).join('');
  const wing = shape(limb('150,-206 262,-306 214,-430', 44, 34) + feathers, PLUMAGE, 9, { line: 8 });
  const bird = wordMonster({ eyes: () => looking([0.8, 0]), mouth: () => lips(), isListening: true }) + wing;
  return [
    soft(box(92, 424, 190, 30, 7), '#8a5768', 5),
    at(181, 428, bird.replace(/#[0-9a-f]{6}/gi, stony), 0.43),
  ].join('');
}

const column = (x: number, top: number, foot: number, colour: string) => {
  const paint = dim(colour, 0.46);
  return (
    soft(box(x - 17, top, 34, foot - top, 3), paint, 6) +
    fill(box(x - 6, top, 12, foot - top), mix(paint, C.white, 0.16)) +
    soft(box(x - 23, foot - 14, 46, 16, 5), '#9a6572', 4)
  );
};

/** A temple of words: pencils carry an open book. */
export function temple() {
  const warm = `<radialGradient id="door" gradientUnits="userSpaceOnUse" cx="1150" cy="280" r="90"><stop stop-color="#ffd98a"/><stop offset="1" stop-color="#d9713a"/></radialGradient>`;
  return [
    rock('1000,372 1016,330 1060,314 1310,314', '1310,556 1160,572 1040,552 996,500 1000,372', 572),
    soft(box(1020, 296, 270, 26, 6), '#8a5768', 5) + soft(box(1036, 278, 240, 24, 6), '#9a6572', 5),
    fill(box(1050, 160, 204, 124), '#5a2c48') +
      warm +
      fill('M1118 284V216A32 32 0 0 1 1182 216V284Z', 'url(#door)'),
    column(1058, 160, 282, C.coral) +
      column(1106, 160, 282, C.gold) +
      column(1194, 160, 282, C.blue) +
      column(1242, 160, 282, C.purple),
    soft('M1034 164L1150 96L1268 164Z', '#c9a59c', 5) +
      stroke(
        'M1076 156H1140M1160 156H1226M1096 142H1140M1160 142H1206M1118 128H1142M1158 128H1184',
        '#8a5768',
        3,
        0.7,
      ),
    soft('M1020 160L1146 80Q1150 77 1154 80L1282 160L1272 174L1150 98L1030 174Z', dim(C.orange, 0.4), 5),
  ].join('');
}

const COVERS = ['#7d4a80', '#b0605a', '#5a6a9c', '#a8794a', '#6f4a86'];
const BOOK = 36;

/** Books in a pile, the lowest half sunk in the lava; widths from the top. */
function pile(x: number, top: number, widths: readonly number[], first: number) {
  const foot = top + widths.length * BOOK - 10;
  const night = mix(C.dusk, '#7a2a2a', 0.5);
  const books = widths.map((width, i) => {
    const cover = mix(COVERS[(i + first) % COVERS.length] ?? ROCK, night, 0.3);
    const left = x - width / 2 + ((i * 7 + first * 5) % 11) - 5;
    const isTurned = (i + first) % 3 !== 1;
    return lyingBook(left, top + i * BOOK, [width, BOOK], cover, { pages: '#d9b79a', isTurned });
  });
  const reach = Math.max(...widths) * 0.62;
  const edge = `M${x - reach} ${foot}Q${x} ${foot + 14} ${x + reach} ${foot}`;
  return (
    clip(`${edge}V${top - 10}H${x - reach}Z`, books.reverse().join('')) + stroke(edge, '#ffd071', 5, 0.8)
  );
}

const RULER = '#d9a868';
/** A ruler, long enough to walk on. It lies on two piles of books and swings when somebody jumps. */
function ruler(left: number, right: number) {
  const [top, height] = [320, 122];
  const marks = Array.from({ length: Math.floor((right - left - 60) / 18) }, (_, i) => {
    const long = i % 10 === 0 ? 22 : i % 5 === 0 ? 16 : 9;
    return `M${left + 36 + i * 18} ${top + height - 2}v${-long}`;
  }).join('');
  const board = box(left, top, right - left, height, 12);
  const holes = oval(left + 36, top + 46, 13) + oval(right - 36, top + 46, 13);
  return [
    soft(board, RULER, 8),
    clip(
      board,
      stroke(marks, mix(RULER, C.dusk, 0.5), 3.5) +
        fill(box(left, top, right - left, 5), mix(RULER, C.white, 0.4)),
    ),
    fill(holes, mix(RULER, C.dusk, 0.62)) +
      stroke(
        `M${left + 24} ${top + 50}a13 13 0 0 0 24 0M${right - 48} ${top + 50}a13 13 0 0 0 24 0`,
        mix(RULER, C.white, 0.5),
        3,
      ),
  ].join('');
}

/** What somebody left to toast on a pencil. */
const marshmallow = (x: number, y: number) =>
  at(
    x,
    y,
    stroke('M0 0L134 -88', '#b8732f', 11) +
      stroke('M-1 -3L132 -91', '#f0bd62', 4) +
      at(
        142,
        -94,
        soft(box(-24, -18, 48, 36, 13), '#fbe7d3', 6) + fill(box(-12, 7, 34, 10, 5), '#cf8a4c', 0.7),
        1,
        -33,
      ),
  );
/** For when it gets too hot. */
const extinguisher = (x: number, y: number) =>
  at(
    x,
    y,
    stroke('M6 -66Q40 -70 38 -34', '#2a1424', 6) +
      soft(box(-20, -58, 40, 60, 12), '#a8344a', 6) +
      fill(box(-20, -38, 40, 16), '#e8cbb8') +
      soft(box(-8, -70, 16, 14, 3), '#8d7a94', 3) +
      stroke('M-12 -72L14 -78', '#8d7a94', 6),
  );
const mitt = (x: number, y: number, degrees: number) =>
  at(
    x,
    y,
    soft(box(-19, -50, 38, 56, 18) + limb('-10,-8 -30,-26', 10, 9), '#7f86c4', 5) +
      soft(box(-21, 2, 42, 14, 5), '#e8cbb8', 3),
    1.1,
    degrees,
  );

const shore = () => {
  const top = '-40,648 60,642 170,668 262,714 330,790';
  const near = fade('#4a1d38', DARK, 640, 768);
  return near.def + stroke(curve(top), '#ffb552', 10, 0.75) + fill(`${curve(top)}H-60V640Z`, near.url);
};

/** The ruler and the shores, in front of whoever stands on the ruler. */
export function bridge() {
  return [
    rock('-30,452 60,440 170,432 270,444 306,470', '306,470 312,520 240,556 120,562 -30,548', 562),
    `<linearGradient id="under" gradientUnits="userSpaceOnUse" x1="0" y1="440" x2="0" y2="530"><stop stop-color="#7c2320" stop-opacity=".42"/><stop offset="1" stop-color="#7c2320" stop-opacity="0"/></linearGradient>` +
      fill('M330 440H980V530H330Z', 'url(#under)'),
    pile(262, 440, [176, 196, 170, 204, 186], 0),
    pile(1040, 440, [184, 170, 200, 178, 206], 2),
    ruler(160, 1140),
    shore() + at(1280, 0, flip(shore)),
    fill(oval(64, 716, 34, 6) + oval(190, 746, 16, 5), C.dusk, 0.6) +
      mitt(58, 704, -20) +
      marshmallow(186, 744),
    fill(oval(1206, 726, 36, 7), C.dusk, 0.6) + extinguisher(1196, 724),
  ].join('');
}

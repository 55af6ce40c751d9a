import { at, clip, fade, fill, flip, shape, soft, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { cypress, hill } from '../../drawing/scenery';
import { box, curve, leaf, oval, pebble, star } from '../../drawing/shapes';
import { many } from '../../drawing/valley';

const peak = (x: number, foot: number, width: number, height: number) => {
  const side = (t: number) => (width / 2) * t;
  const d = `M${x - side(1)} ${foot}L${x - side(0.1)} ${foot - height * 0.93}Q${x} ${foot - height * 1.02} ${x + side(0.1)} ${foot - height * 0.93}L${x + side(1)} ${foot}Z`;
  const cap = `M${x - side(1)} ${foot - height * 1.1}H${x + side(1)}V${foot - height * 0.7}L${x + side(0.2)} ${foot - height * 0.66}L${x + side(0.1)} ${foot - height * 0.74}L${x - side(0.04)} ${foot - height * 0.62}L${x - side(0.16)} ${foot - height * 0.72}L${x - side(1)} ${foot - height * 0.64}Z`;
  const away = `M${x} ${foot - height * 1.1}L${x + side(0.14)} ${foot - height * 0.6}L${x - side(0.1)} ${foot}H${x + side(1)}V${foot - height * 1.1}Z`;
  return fill(d, '#74B1D3') + clip(d, fill(cap, C.white, 0.24) + fill(away, C.night, 0.12));
};

/** Night and far mountains through the mouth of the cave: quiet, for the cards lie before it. */
export function sky() {
  const air = fade('#16406E', '#4C9CC4', 0, 600);
  const ribbon = (line: string, colour: string, width: number, alpha: number) =>
    stroke(curve(line), colour, width, alpha);
  return [
    air.def + fill('M0 0H1280V768H0Z', air.url),
    [110, 84, 58, 34, 14]
      .map((width) => ribbon('60,240 330,170 560,230 760,150 980,210 1240,130', '#7FE0C8', width, 0.055))
      .join(''),
    fill(
      [
        [250, 90],
        [420, 60],
        [560, 130],
        [720, 70],
        [860, 120],
        [1010, 80],
        [330, 220],
        [950, 250],
        [640, 210],
        [500, 300],
      ]
        .map(([x = 0, y = 0], i) => star(x, y, i % 3 ? 4 : 7, 4, 0.36))
        .join(''),
      C.white,
      0.7,
    ),
    [
      [150, 410, 420, 150],
      [1130, 410, 420, 160],
      [420, 430, 460, 200],
      [870, 430, 440, 180],
      [640, 470, 380, 130],
    ]
      .map(([x = 0, foot = 0, width = 0, height = 0]) => peak(x, foot + 170, width * 1.3, height + 110))
      .join(''),
    hill('-20,540 200,500 420,546 660,506 880,548 1080,506 1300,546', '#8FC3DC', '#6FA9CC'),
    many('230,506,.4 262,514,.56 1004,520,.5 1046,512,.4', (x, y, s) => cypress(x, y, s, '#6FAECB')),
    hill('-20,640 260,604 640,630 1020,604 1300,640', '#9CCDE2', '#79B2D1'),
  ].join('');
}

const ICE = '#8CC4E4';

/** A pencil of ice that hangs from the roof, its tip at the lower end. */
const icicle = (x: number, width: number, length: number, tone: number) => {
  const w = width / 2;
  const body = length - width * 1.3;
  return at(
    x,
    0,
    fill(`M${-w} -20H${w}V${body}L0 ${length}L${-w} ${body}Z`, mix(ICE, C.white, tone)) +
      fill(`M${-w} -20H${-w * 0.36}V${body + w * 0.4}L${-w} ${body}Z`, C.white, 0.4) +
      fill(`M${w * 0.36} -20H${w}V${body}L${w * 0.36} ${body + w * 0.4}Z`, '#3E7FB0', 0.3) +
      fill(`M${-w * 0.26} ${length - w * 0.7}L0 ${length}L${w * 0.26} ${length - w * 0.7}Z`, '#3A6FA3'),
  );
};

/** Books that the ice has kept. */
const frozenBooks = () =>
  clip(
    box(0, 0, 92, 74, 8),
    fill('M0 0H92V74H0Z', '#4E8FBE') +
      [C.coral, C.gold, C.purple, C.leaf, C.orange]
        .map((c, i) => fill(box(6 + i * 17, 12 + ((i * 7) % 11), 14, 66, 3), mix(c, ICE, 0.5)))
        .join('') +
      fill('M0 60L60 0H84L0 84Z', C.white, 0.16),
  ) + stroke(box(0, 0, 92, 74, 8), mix(ICE, C.white, 0.55), 5, 0.8);

const wall = () =>
  [
    soft(
      'M-40 -40H250Q190 40 176 110Q150 170 168 250Q186 330 150 410Q128 480 160 560Q176 620 230 660L240 800H-40Z',
      '#5DA2CC',
      14,
    ),
    soft('M-40 -40H150Q104 60 96 140Q78 220 92 300Q104 400 76 470Q60 560 92 640L120 800H-40Z', ICE, 10),
    at(8, 170, frozenBooks(), 0.86) + at(4, 330, frozenBooks(), 0.86) + at(2, 486, frozenBooks(), 0.8),
    stroke('M112 96L132 150L118 190M124 340L138 384M104 560L128 600', C.white, 5, 0.4),
  ].join('');

/** Pencils of ice that grow from the ground. */
const crystals = () =>
  [
    [-26, 54, 26, -14],
    [30, 46, 24, 16],
    [0, 92, 32, 2],
  ]
    .map(([x = 0, height = 0, width = 0, lean = 0]) =>
      at(x, 0, `<g transform="scale(1 -1)">${icicle(0, width, height, 0.3)}</g>`, 1, lean),
    )
    .join('') + soft(pebble(0, -18, 122, 46, 0.6, 0.86), '#F2FAFD', 4);

/** Middle, width, length and paleness of those that hang from the roof. */
const ICICLES: readonly Parameters<typeof icicle>[] = [
  [236, 34, 128, 0.2],
  [276, 24, 92, 0.4],
  [470, 26, 88, 0.3],
  [508, 34, 118, 0.16],
  [770, 34, 112, 0.16],
  [808, 24, 84, 0.4],
  [1002, 26, 92, 0.34],
  [1042, 34, 130, 0.2],
  [1084, 22, 84, 0.4],
  [196, 22, 86, 0.4],
];

const LANTERN = [640, 106] as const;

/** The cave round the view, with an open middle and a lantern under its roof. */
export function cave() {
  const floor = fade('#A6D3E7', '#5F9FC8', 664, 768);
  return [
    wall() + at(1280, 0, flip(wall)),
    soft(
      `${curve('-40,70 160,84 300,44 470,56 640,34 810,56 980,44 1120,84 1320,70')}V-60H-40Z`,
      '#5DA2CC',
      10,
    ),
    ICICLES.map((each) => icicle(...each)).join(''),
    floor.def +
      fill(`${curve('-40,690 180,676 420,694 640,680 860,694 1100,676 1320,690')}V768H-40Z`, floor.url),
    at(226, 700, crystals()) + at(1062, 698, crystals(), 0.86),
    stroke(curve('-40,690 180,676 420,694 640,680 860,694 1100,676 1320,690'), C.white, 6, 0.8),
    stroke(`M${LANTERN[0]} 30V72`, '#3F5F86', 5) + at(...LANTERN, lantern(), 0.72),
  ].join('');
}

const LIGHT = '#FFE7B8';

const light = (id: string, stops: readonly (readonly [place: number, strength: number])[]) =>
  `<radialGradient id="${id}">${stops.map(([place, strength]) => `<stop offset="${place}" stop-color="${LIGHT}" stop-opacity="${strength}"/>`).join('')}</radialGradient>`;

/** Lantern light on the ice, which the game lets flicker. It leaves out the lantern itself. */
export function glow() {
  const [x, y] = LANTERN;
  const rims = ICICLES.map(([at, width, length]) => {
    const side = at < x ? 1 : -1;
    const edge = at + side * (width / 2 - 3);
    const taper = length - width * 1.3;
    const near = 1 - Math.abs(at - x) / 560;
    const end = `${at + side * (width / 4 - 2)} ${taper + width * 0.65}`;
    return stroke(`M${edge} 4V${taper}L${end}`, LIGHT, 4, 0.75 * near);
  });
  return [
    light('lamp', [
      [0, 0.8],
      [0.12, 0.55],
      [0.34, 0.26],
      [0.62, 0.1],
      [1, 0],
    ]),
    light('floor', [
      [0, 0.5],
      [0.4, 0.24],
      [1, 0],
    ]),
    `<mask id="noLantern"><path d="M0 0H1280V768H0Z" fill="#fff"/>${fill(box(x - 25, y - 30, 50, 16, 5) + box(x - 22, y - 20, 44, 50) + box(x - 25, y + 21, 50, 16, 5), '#000')}</mask>`,
    `<g mask="url(#noLantern)">${fill(oval(x, y, 330, 250), 'url(#lamp)')}</g>`,
    fill(oval(x, 728, 460, 56), 'url(#floor)'),
    rims.join(''),
  ].join('');
}

/** It hangs from the roof; (0, 0) is the middle of its glass. */
const lantern = () =>
  stroke('M0 -58V-34M-20 -30Q0 -62 20 -30', lineOf(C.gold), 9) +
  shape(box(-28, -30, 56, 68, 14), '#FFE9A6', 6, {
    line: 10,
    inside: fill(leaf(0, 30, 50, 34, 0), C.gold) + fill(leaf(0, 28, 30, 18, 0), C.white),
  }) +
  shape(box(-32, -38, 64, 16, 7) + box(-32, 32, 64, 16, 7), '#C98A2B', 4, { line: 8 });

/** The place of a card so wide: a dashed rim of 3 round a shade, which shows on night and snow alike. */
export function emptySlot(width: number) {
  const way = 2 * (width + 3 + 53) - 8 * 12 + 2 * Math.PI * 12;
  const step = way / Math.round(way / 17); // so that the last gap is as wide as the others
  const dashes = `stroke-dasharray="9 ${(step - 9).toFixed(3)}"`;
  return (
    fill(box(3, 3, width, 50, 11), C.night, 0.2) +
    stroke(box(1.5, 1.5, width + 3, 53, 12), C.white, 3, 0.95).replace('/>', ` ${dashes}/>`)
  );
}

/** A tablet of ice, 50 high, with snow on one corner; white, since the game tints it. (0, 0) is its corner. */
export function tablet(width: number) {
  const outline = box(1.5, 1.5, width - 3, 47, 10);
  const snow = `M${width - 58} 2Q${width - 55} -5 ${width - 46} -4Q${width - 38} -10 ${width - 27} -7Q${width - 14} -10 ${width - 7} -3Q${width + 3} 1 ${width} 11Q${width - 4} 15 ${width - 8} 9Q${width - 13} 3 ${width - 21} 5Q${width - 29} 9 ${width - 36} 5Q${width - 46} 2 ${width - 54} 5Q${width - 59} 5 ${width - 58} 2Z`;
  return (
    fill(outline, '#B9C4E0') +
    clip(outline, fill(box(1.5, 1.5, width - 3, 41, 9), C.white)) +
    stroke(outline, '#3f2140', 3) +
    stroke(snow, '#8FA6CE', 4) +
    fill(snow, C.white)
  );
}

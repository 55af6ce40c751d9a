import { Resvg } from '@resvg/resvg-js';
import { clip, fill, stroke } from '../../drawing/paint';
import { box, oval, star } from '../../drawing/shapes';
import { letter } from '../../drawing/tiles';
import { fontFiles } from '../../making/fontFiles';
import { svgOf } from '../../making/raster';
import { LETTERS } from '../letter_tiles/letters';

// The parts of a letter tile as pages use them: one hidden picture holds them all, every tile refers to them by id.
// All lie in one space of 256 by 256.

const def = (id: string, body: string) => body.replace(/^<(\w+)/, `<$1 id="${id}"`);
const path = (id: string, d: string, more = '') => `<path id="${id}" d="${d}"${more}/>`;
const EVEN = ' fill-rule="evenodd"';

/** The opening of the frame, with the tab for the points in its upper right corner. */
const opening = (edge: number, r: number, tab: readonly [left: number, foot: number]) => {
  const far = 257 - edge;
  const size = far - edge;
  const [left, foot] = tab;
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
  return [
    `M${edge + r} ${edge}H${left}V${foot - 10}a10 10 0 0 0 10 10H${far}`,
    `V${far - r}${corner(-r, r)}h${2 * r - size}${corner(-r, -r)}V${edge + r}${corner(r, -r)}Z`,
  ].join('');
};

const FACE = box(0, 0, 257, 257, 21.1) + opening(19.3, 17.9, [189, 59]);
/** A little further in than the face: it shows as a lip. The outer corners are cut off. */
const BORDER = `M16 1H241L256 16V241L241 256H16L1 241V16Z${opening(24, 14, [183, 65])}`;
const SHADOW = `${box(10, 8, 235, 236, 18)}M46 32H176V62Q176 78 192 78H227V213A14 14 0 0 1 213 227H46A14 14 0 0 1 32 213V46A14 14 0 0 1 46 32Z`;

/** A band of light from the upper left to the lower right, so wide, through (x, 0). */
const streak = (x: number, width: number) => `M${x} -20h${width}l276 300h${-width}Z`;
const STREAKS = [
  [-250, 97],
  [-150, 104],
  [-84, 110],
  [-20, 114],
  [60, 104],
  [150, 100],
] as const;
/** The same on a letter's face, narrower. */
const SHINES = [
  [-228, 91],
  [-138, 30],
  [-109, 80],
  [-30, 59],
  [28, 39],
  [66, 41],
  [106, 60],
] as const;

const BOARD = 'M9 7H241L245.300 11.300V241.600L241 245.900H9L5 241.600V11.300Z';

const planks = () =>
  fill(BOARD, '#421c10') +
  fill(
    'M5 28Q70 22 130 27T246 25V78Q180 82 120 77T5 80ZM5 104Q80 99 140 105T246 102V155Q170 159 110 154T5 157ZM5 170Q70 167 130 171T246 168V228Q180 232 110 228T5 230Z',
    '#8f4128',
  ) +
  stroke(
    'M28 44Q90 38 150 44T226 42M40 122Q110 116 170 122T222 120M30 192Q100 186 160 192T224 190',
    '#ac6952',
    5,
  ) +
  stroke('M60 62Q120 57 190 63M36 142Q90 138 150 143M70 212Q130 207 210 213', '#ac6952', 4, 0.6) +
  fill(`${oval(48, 88, 5, 3)}${oval(206, 87, 5, 3)}`, '#190b06') +
  fill('M5 80Q60 82 120 77T246 78V90H5ZM5 157Q60 159 110 154T246 155V164H5Z', '#190b06', 0.62);

const sun = () =>
  fill(BOARD, '#7a2f22') +
  clip(
    BOARD,
    fill(
      Array.from({ length: 12 }, (_, i) => {
        const at = (turn: number) => {
          const angle = (turn * Math.PI) / 12;
          return `${(124 + 190 * Math.cos(angle)).toFixed(1)} ${(130 + 190 * Math.sin(angle)).toFixed(1)}`;
        };
        return `M124 130L${at(2 * i)}L${at(2 * i + 1)}Z`;
      }).join(''),
      '#933b26',
    ) +
      fill(oval(124, 130, 92), '#a8492c') +
      stroke(oval(124, 130, 92), '#c4683a', 5, 0.7),
  );

const nightStar = () =>
  fill(BOARD, '#251a5e') +
  clip(
    BOARD,
    fill(star(124, 132, 128, 4, 0.46), '#4a36a6') + stroke(star(124, 132, 128, 4, 0.46), '#6a55cc', 4, 0.6),
  ) +
  fill(star(52, 52, 9, 4, 0.3) + star(58, 206, 11, 4, 0.3) + star(204, 202, 8, 4, 0.3), '#8f7be6');

const gradient = (id: string, place: string, [foot, top]: readonly [string, string]) =>
  `<linearGradient id="linear-gradient-${id}" gradientUnits="userSpaceOnUse" ${place}><stop offset=".105" stop-color="${foot}"/><stop offset=".895" stop-color="${top}"/></linearGradient>`;
const METALS = {
  common: ['#adadad', '#e5e5e5'],
  rare: ['#956a18', '#eef130'],
  mythic: ['#00c9ff', '#a7f5ff'],
} as const;
const gradients = () =>
  Object.entries(METALS)
    .map(
      ([rarity, colours]) =>
        gradient(rarity, 'x1="122" y1="187" x2="122" y2="59"', colours) +
        gradient(`${rarity}-font`, 'x1="0" y1="0" x2="0" y2="-60"', colours),
    )
    .join('');

const FILTERS = [
  '<filter id="letter-saturate-filter"><feColorMatrix type="saturate" values="0"/></filter>',
  '<filter id="emboss" color-interpolation-filters="sRGB"><feGaussianBlur in="SourceAlpha" stdDeviation="6" result="blur"/>',
  '<feSpecularLighting in="blur" surfaceScale="4" specularConstant="1" specularExponent="25" lighting-color="#fff" result="light"><feDistantLight azimuth="235" elevation="45"/></feSpecularLighting>',
  '<feComposite in="SourceGraphic" in2="light" operator="arithmetic" k1="0" k2="1" k3="1" k4="0" result="lit"/><feComposite in="lit" in2="SourceAlpha" operator="in"/></filter>',
  // bought: a warm shine over the whole tile
  '<filter id="purchase" color-interpolation-filters="sRGB"><feColorMatrix values="1.1 0 0 0 .08 0 1.06 0 0 .06 0 0 .9 0 0 0 0 0 1 0"/></filter>',
].join('');

/** A letter's outline, as the game's own tiles show it. */
function glyph(letters: string) {
  const drawn = new Resvg(svgOf({ width: 256, height: 256, body: letter(letters, 'common') }), {
    font: { fontFiles: fontFiles(), loadSystemFonts: false },
  });
  const outline = /<path[^>]* d="([^"]+)"/.exec(drawn.toString())?.[1];
  if (!outline) throw new Error(`No outline for "${letters}"`);
  return outline
    .replace(/-?\d+(\.\d+)?/g, (value) => String(+Number(value).toFixed(1)))
    .replace(/ ?([A-Z]) ?/g, '$1');
}

export const tileDefinitions = () =>
  [
    '<svg xmlns="http://www.w3.org/2000/svg" width="0" height="0" viewBox="0 0 256 256"><defs>',
    path('frame-shadow-path', SHADOW, EVEN),
    path('frame-border-path', BORDER, EVEN),
    `<mask id="frame-border-mask" maskUnits="userSpaceOnUse" x="0" y="0" width="257" height="257">${path('frame-border-in-mask', BORDER, `${EVEN} fill="#fff"`)}</mask>`,
    '<g id="frame-border-group"><path mask="url(#frame-border-mask)" d="M0 0H257V26H0Z"/><path mask="url(#frame-border-mask)" d="M180 56H240V72H180Z"/></g>',
    path('frame-face-path', FACE, EVEN),
    `<clipPath id="frame-clip"><path d="${FACE}" clip-rule="evenodd"/></clipPath>`,
    STREAKS.map(([x, width], i) =>
      path(`frame-streak-path-${i + 1}`, streak(x, width), ' clip-path="url(#frame-clip)"'),
    ).join(''),
    `<g id="frame-border-group-white"><path d="M182 19H189V48L182 54Z"/><path d="M21 78H24V172H21Z"/></g>`,
    SHINES.map(([x, width], i) => path(`letter-shine-${i + 1}`, streak(x, width))).join(''),
    def('backing-common', `<g>${planks()}</g>`),
    def('backing-rare', `<g>${sun()}</g>`),
    def('backing-mythic', `<g>${nightStar()}</g>`),
    gradients(),
    FILTERS,
    LETTERS.map((letters) => path(`letter-${letters}`, glyph(letters))).join(''),
    '</defs></svg>',
  ].join('\n');

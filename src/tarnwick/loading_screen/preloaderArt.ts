const svg = (width: number, content: string, height = width) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${content}</svg>`;

/** A white ring; the tint gives it its colour. */
export const BOTTOM_RING_ART = svg(
  323,
  '<circle cx="161.5" cy="161.5" r="150.75" fill="none" stroke="#fff" stroke-width="21.5"/>',
);

export const TOP_RING_SIZE = 337;
/** A third of a ring, from the top round the left side, with round ends and a white outline. */
export const buildTopRingArt = (colour: string) =>
  svg(
    TOP_RING_SIZE,
    `<path fill="${colour}" fill-rule="evenodd" stroke="#fff" stroke-width="3" d="M168.5 7A161.500 161.500 0 0 0 28.640 249.250A14.750 14.750 0 0 0 54.180 234.500A132 132 0 0 1 168.500 36.500A14.750 14.750 0 0 0 168.500 7Z"/>`,
  );

const fill = (colour: string, d: string) => `<path fill="${colour}" d="${d}"/>`;
/** Its roof is an open book. */
const house = (x: number, y: number, roof: string) =>
  `<g transform="translate(${x} ${y})">${
    fill('#fdf6e6', 'M-27 2V-36L0 -60L27 -36V2Z') +
    fill('#d9b99b', 'M-8 2V-16A8 8 0 0 1 8 -16V2Z') +
    fill('#dfe9f0', 'M-41 -31L0 -69L41 -31L34 -25L0 -56L-34 -25Z') +
    fill(roof, 'M-47 -32L0 -78L47 -32L43 -30L0 -70L-43 -30Z')
  }</g>`;
const tree = (x: number, y: number, size: number) =>
  fill(
    '#a6d9b4',
    `M${x} ${y}c${-size} 0 ${-size} ${-size * 1.6} 0 ${-size * 3.4}c${size} ${size * 1.8} ${size} ${size * 3.4} 0 ${size * 3.4}Z`,
  );
const pencil = (x: number, y: number, colour: string) =>
  fill(colour, `M${x - 8} ${y}V${y - 62}H${x + 8}V${y}Z`) +
  fill('#fae6c8', `M${x - 8} ${y - 62}L${x} ${y - 82}L${x + 8} ${y - 62}Z`) +
  fill('#8a7792', `M${x - 3} ${y - 74.5}L${x} ${y - 82}L${x + 3} ${y - 74.5}Z`);

export const LAND_SIZE = { width: 1280, height: 210 };
/** The foot of a land in the morning mist. */
export const LAND_ART = svg(
  LAND_SIZE.width,
  [
    fill('#e9f6f8', 'M0 70C140 10 290 20 430 76S760 110 900 60S1160 10 1280 64V210H0Z'),
    tree(330, 116, 15) + tree(362, 122, 11) + tree(930, 112, 12) + tree(1132, 104, 16),
    house(232, 114, '#f5b3b6') + house(1042, 112, '#c9b2e4'),
    fill('#d3eedb', 'M0 112C180 84 330 104 500 128S860 138 1010 112S1200 94 1280 112V210H0Z'),
    '<path fill="none" stroke="#fff" stroke-width="2" opacity=".7" d="M0 124C180 96 330 116 500 140S860 150 1010 124S1200 106 1280 124M0 137C180 109 330 129 500 153S860 163 1010 137S1200 119 1280 137"/>',
    pencil(150, 190, '#ffdf8f') + pencil(180, 200, '#f7bcbf') + pencil(210, 210, '#a9d6ef'),
    pencil(1130, 190, '#ccb5e6') + pencil(1100, 200, '#f9c793') + pencil(1070, 210, '#ffdf8f'),
    fill('#bce5bb', 'M0 150C130 140 260 172 420 194S860 204 1000 180S1180 144 1280 152V210H0Z'),
  ].join(''),
  LAND_SIZE.height,
);

/** A play triangle with round corners. */
export const START_ICON = {
  viewBox: '0 0 217.83 250.04',
  defs: '<path fill="#fff" stroke="#fff" stroke-width="44" stroke-linejoin="round" d="M22 36V214L190 125Z"/>',
};

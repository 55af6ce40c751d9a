import { createInlineSVG, UI_DEFAULT_BLUE } from '../../ui';

export const INK = '#096999';

const box = (x: number, y: number, width: number, height: number, radius: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
const svg = (width: number, height: number, ...boxes: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${boxes.join('')}</svg>`;

/** The panel, with room for the lights above the white box: 875 by 179 within a rim of 3. */
export const PANEL_PICTURE = 'cpPanel';
/** The white box alone: 860 by 130 within a rim of 6. */
export const EXPECTED_PICTURE = 'cpExpectedBox';

export const PANEL_PICTURES = [
  createInlineSVG({
    assetKey: PANEL_PICTURE,
    svg: svg(
      881,
      185,
      box(0, 0, 881, 185, 15, 'white'),
      box(3, 3, 875, 179, 12, UI_DEFAULT_BLUE),
      box(9, 43, 864, 134, 7, INK),
      box(11, 45, 860, 130, 5, 'white'),
    ),
  }),
  createInlineSVG({
    assetKey: EXPECTED_PICTURE,
    svg: svg(872, 142, box(0, 0, 872, 142, 12, INK), box(6, 6, 860, 130, 6, 'white')),
  }),
];

import type { Art } from '../../making/asset';
import { image } from '../../making/image';
import { picture, sheet } from '../../making/sheet';
import { skeleton } from '../../making/skeleton';
import { BREEZES, BUSH } from './bush';
import { FAR_SIDES } from './farSides';
import { holeBack, holeFront } from './holes';
import { FALLEN, FRONTS } from './nearThings';
import { opening } from './opening';
import { LEFT_SIDES, RIGHT_SIDES } from './sides';

type Place = readonly [x: number, y: number, width: number, height: number];

/** Pictures that begin where the view puts them on a stage of 1280 by 768. */
const placed = (name: string, drawings: readonly (() => string)[], places: readonly Place[]) =>
  Object.fromEntries(
    places.map(([x, y, width, height], i) => [
      `${name}${i + 1}.png`,
      picture(width, height, () => drawings[i]?.() ?? '', [x, y]),
    ]),
  );

export default {
  'wam_intro_bg.png': image(1280, 768, opening, { density: 1.25 }),
  farSides: sheet(
    placed('bgRear', FAR_SIDES, [
      [0, 0, 1280, 768],
      [0, 0, 1280, 768],
      [0, 0, 1280, 768],
    ]),
  ),
  clearing: sheet(
    {
      ...placed('bgMid', FALLEN, [
        [283, 286, 740, 130],
        [283, 309, 740, 110],
        [306, 264, 700, 152],
      ]),
      ...placed('bgLeft', LEFT_SIDES, [
        [0, 262, 320, 292],
        [0, 243, 320, 312],
        [0, 256, 320, 300],
        [0, 208, 320, 348],
      ]),
      ...placed('bgRight', RIGHT_SIDES, [
        [960, 255, 320, 380],
        [960, 241, 320, 392],
        [943, 255, 337, 380],
      ]),
      'holeBack.png': picture(213, 80, holeBack),
      ...Object.fromEntries(
        [0, 1, 2].map((kind) => [`holeFront${kind + 1}.png`, picture(213, 80, () => holeFront(kind))]),
      ),
      ...placed('bgFront', FRONTS, [
        [57, 639, 1166, 129],
        [65, 696, 1150, 72],
        [101, 650, 1078, 118],
        [138, 692, 1004, 76],
      ]),
    },
    { density: 1.2 },
  ),
  bushes: skeleton(BUSH, { animations: BREEZES, density: 1.2, pages: { 'bushes.png': [] } }),
} satisfies Art;

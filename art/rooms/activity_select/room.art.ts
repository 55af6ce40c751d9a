import { fill, stroke } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { box, limb, oval, pebble } from '../../drawing/shapes';
import type { Art } from '../../making/asset';
import { image } from '../../making/image';
import { picture, sheet } from '../../making/sheet';
import * as portal from './portal';
import { leftHalf } from './room';

const TITLE_BAND = 118;
const titleGradient = () =>
  `<linearGradient id="band" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${C.ink}" stop-opacity=".82"/><stop offset=".55" stop-color="${C.ink}" stop-opacity=".6"/><stop offset="1" stop-color="${C.ink}" stop-opacity="0"/></linearGradient>${fill(box(0, 0, 4, TITLE_BAND), 'url(#band)')}`;

/** Smoke that curls along the floor. */
const wisp = () =>
  fill(
    limb('20,86 110,74 200,86 300,70', 12, 7) + pebble(92, 30, 110, 62, 0.6) + pebble(172, 14, 130, 80, 0.6),
    '#dffaf4',
    0.55,
  ) + stroke('M66 64Q92 40 118 62M140 54Q174 24 208 56', C.white, 5, 0.4);

/** Shows what is in the middle and lets the ends fade out over 40. */
const titleMask = () =>
  `<linearGradient id="mask"><stop stop-color="#fff" stop-opacity="0"/><stop offset="${40 / 830}" stop-color="#fff"/><stop offset="${790 / 830}" stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient>${fill(box(0, 0, 830, 64), 'url(#mask)')}`;

export default {
  room: sheet({ 'bgLeft.png': picture(640, 768, leftHalf) }, { density: 1.5 }),
  portal: sheet(
    {
      'backRing.png': picture(806, 130, portal.backRing),
      'jasPlanet.png': picture(407, 434, portal.planet),
      'cylinderFront.png': picture(806, 340, portal.cylinderFront),
      'frontRing.png': picture(806, 80, portal.frontRing),
      'planetGlow.png': picture(546, 260, portal.planetGlow),
      'jasCloud.png': picture(320, 100, wisp),
      'floorShadow.png': picture(200, 34, () => fill(oval(100, 17, 96, 15), C.dusk, 0.26)),
      'tick.png': picture(14, 10, () => stroke('M2 5L5.500 8.500L12 1.500', C.white, 2.6)),
    },
    { density: 1.5 },
  ),
  // By itself: stretched over the stage, it would take in its neighbours on a sheet.
  'titleGradient.png': image(1, TITLE_BAND, titleGradient),
  missionTitleMask: image(830, 64, titleMask),
} satisfies Art;

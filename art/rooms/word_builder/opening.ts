// The opening picture: a bath tub under full sail, with a treasure, and somebody on the horizon.
import { at, fill, shape, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { cloud } from '../../drawing/scenery';
import { box, leaf, oval, pebble } from '../../drawing/shapes';
import { chest } from '../../drawing/things';
import { cannon } from './deck';
import { crests, foam, HORIZON, island, sky, soapBubble, tower, water } from './ocean';
import { paperShip } from './paperShip';
import { CAPTAIN, GUNNER, LOOKOUT, penguinIn } from './penguins';

const BRASS = '#E8B04A';
const [LEFT, RIGHT, RIM] = [196, 880, 452] as const;
const MAST = 560;

/** A shower curtain, full of wind. */
function sail() {
  const cloth = `M${MAST - 196} 78Q${MAST} 96 ${MAST + 186} 78Q${MAST + 236} 200 ${MAST + 176} 320Q${MAST} 352 ${MAST - 182} 320Q${MAST - 128} 200 ${MAST - 196} 78Z`;
  const stripes = [-150, -94, -38, 18, 74, 130]
    .map((x) => `M${MAST + x} 70Q${MAST + x * 0.8 + 52} 200 ${MAST + x * 0.94} 350`)
    .join('');
  const rings = [-180, -120, -60, 0, 60, 120, 172].map((x) => `M${MAST + x} 58v26`).join('');
  return [
    shape(cloth, '#F7A9A4', 12, { line: 9, inside: stroke(stripes, C.white, 24, 0.78) }),
    stroke(rings, mix(BRASS, C.dusk, 0.3), 8) + stroke(rings, BRASS, 5),
    shape(box(MAST - 216, 50, 420, 15, 7), BRASS, 4, { line: 8 }),
    shape(box(MAST - 200, 316, 392, 14, 7), BRASS, 4, { line: 8 }),
  ].join('');
}

function tub() {
  const d = `M${LEFT + 4} ${RIM}C${LEFT + 16} 610 ${LEFT + 90} 706 ${LEFT + 220} 706H${RIGHT - 200}C${RIGHT - 80} 706 ${RIGHT - 8} 610 ${RIGHT - 2} ${RIM}Z`;
  const bands = `M${LEFT - 20} 536Q${MAST} 572 ${RIGHT + 20} 536`;
  return (
    shape(d, '#EEF5F8', 16, { line: 10, lit: 0, inside: stroke(bands, '#8FC6DA', 14) }) +
    shape(box(LEFT - 28, RIM - 20, RIGHT - LEFT + 56, 38, 19), C.white, 7, { line: 10, shade: 0.16 })
  );
}

/** Every bath has one. */
const duck = () =>
  shape(leaf(-58, -30, 44, 34, -50), C.gold, 5, { line: 8 }) +
  shape(pebble(-12, -62, 124, 74, 0.6), C.gold, 9, { line: 8 }) +
  shape(leaf(-34, -28, 52, 34, 84, 0.1), mix(C.gold, C.orange, 0.3), 4, { line: 7 }) +
  shape(pebble(70, -96, 34, 20, 0.5), C.orange, 4, { line: 7 }) +
  shape(pebble(34, -126, 76, 76, 0.55), C.gold, 7, { line: 8 }) +
  fill(oval(46, -96, 7, 9), C.dusk) +
  fill(oval(43, -100, 2.6), C.white);

export function opening() {
  const mast = box(MAST - 12, 3, 24, RIM, 4);
  const flag = `M${MAST + 6} 7H${MAST + 92}L${MAST + 74} 25L${MAST + 92} 43H${MAST + 6}Z`;
  const figure = (x: number, y: number, scale: number, body: string) => at(x, y, body, scale);
  return [
    sky(),
    fill(oval(150, 90, 190), C.white, 0.14) +
      fill(oval(150, 90, 120), C.white, 0.16) +
      fill(oval(150, 90, 66), '#FFF6D8', 0.9),
    cloud(1010, 120, 0.9) +
      cloud(830, 226, 0.5, 0.75) +
      cloud(330, 232, 0.56, 0.7) +
      cloud(1190, 236, 0.46, 0.7),
    at(96, 300, tower()) + at(1236, 302, island()),
    water(HORIZON, 768),
    foam(96, 304, 0.46) + foam(1214, 304, 0.3) + foam(300, 304, 0.24),
    crests.map((draw) => draw()).join(''),
    at(
      1010,
      306,
      paperShip(2, {
        captain: 'open',
        mates: [
          [-112, 'open'],
          [112, 'away'],
        ],
      }),
      0.42,
    ),
    // the crew stands behind the rim
    shape(flag, C.blue, 4, { line: 8 }) + shape(mast, C.gold, 6, { line: 9 }) + sail(),
    figure(LEFT + 66, 500, 0.4, penguinIn(GUNNER, 'scrub')),
    at(LEFT + 134, RIM - 112, chest('rare'), 0.86),
    figure(MAST + 104, 504, 0.52, penguinIn(CAPTAIN, 'order')),
    figure(MAST + 250, 484, 0.4, penguinIn(LOOKOUT, 'spy')),
    tub(),
    [LEFT + 120, LEFT + 232, LEFT + 344, LEFT + 456, LEFT + 568]
      .map((x) => at(x - 8, 584, cannon(), 0.5))
      .join(''),
    water(660, 768),
    foam(LEFT + 130, 674, 0.86) +
      foam(MAST - 20, 682, 0.8) +
      foam(RIGHT - 150, 676, 0.92) +
      foam(RIGHT - 4, 690, 0.5) +
      foam(LEFT + 8, 690, 0.46),
    at(1056, 640, duck(), 0.9) + foam(1060, 652, 0.46),
    soapBubble(120, 470, 60, 10) +
      soapBubble(172, 404, 30, 40) +
      soapBubble(930, 420, 44, 20) +
      soapBubble(980, 360, 24, 60) +
      soapBubble(1180, 480, 70, 0),
    stroke('M60 724h90M230 742h60M980 728h84M1130 716h70', C.white, 5, 0.35),
  ].join('');
}

import { at, clip, fade, fill, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, oval, pebble } from '../../drawing/shapes';

const TEAL = '#2f8490';
/** Things in a dim room: their colour goes towards the wall's. */
const dim = (colour: string, share = 0.45) => mix(colour, TEAL, share);
const WOOD = dim(C.earth, 0.34);
const STONE = '#6fb3b5';
const FLOOR = 446;

const COVERS = [C.coral, C.gold, C.blue, C.purple, C.paper, C.orange, C.leaf].map((colour) =>
  dim(colour, 0.34),
);
const coverOf = (i: number) => COVERS[i % COVERS.length] ?? TEAL;

/** Books that stand side by side from x on, as thick as the numbers say; every fifth leans. */
function books(x: number, foot: number, sizes: readonly number[], first = 0) {
  let left = x;
  return sizes
    .map((size, i) => {
      const height = 46 + ((i * 7 + first * 5) % 4) * 7;
      const cover = coverOf(i * 3 + first);
      const book =
        soft(box(0, -height, size, height, 2), cover, 3) +
        fill(box(3, -height + 8, size - 6, 5) + box(3, -13, size - 6, 4), mix(cover, C.white, 0.4));
      left += size + 1;
      return at(left - size - 1, foot, book, 1, i % 5 === 4 ? -7 : 0);
    })
    .join('');
}

/** Books that lie on one another. */
const pile = (x: number, foot: number, widths: readonly number[], first = 0) =>
  widths
    .map((width, i) => {
      const cover = coverOf(i * 2 + first);
      const shift = ((i * 5) % 7) - 3;
      return (
        soft(box(x - width / 2 + shift, foot - 15 * (i + 1), width, 14, 4), cover, 3) +
        fill(box(x - width / 2 + shift + 9, foot - 15 * i - 12, width - 11, 8), dim(C.white, 0.3))
      );
    })
    .join('');

function bookcase(x: number, width: number) {
  const top = 128;
  const shelves = [214, 294, 374];
  return [
    soft(box(x, top, width, FLOOR - top + 4, 8), WOOD, 9),
    fill(box(x + 11, top + 12, width - 22, FLOOR - top - 22, 4), mix(WOOD, C.dusk, 0.42)),
    books(x + 17, 212, [18, 14, 22, 16, 15, 20, 14, 17], 1),
    books(x + 17, 292, [15, 22, 14, 18], 4) + pile(x + width - 58, 292, [74, 62, 68], 2),
    pile(x + 50, 372, [66, 58], 5) + books(x + 92, 372, [20, 15, 17, 14, 18], 2),
    books(x + 17, 438, [20, 17, 15, 21, 16, 14, 19, 16], 6),
    ...shelves.map((y) => soft(box(x + 8, y - 2, width - 16, 9, 2), mix(WOOD, C.white, 0.1), 3)),
    soft(box(x - 8, top - 8, width + 16, 18, 7), mix(WOOD, C.white, 0.12), 5),
  ].join('');
}

/** A column that is a giant pencil, point up. */
function column(x: number, colour: string) {
  const body = dim(colour, 0.4);
  return [
    soft(box(x - 25, 84, 50, FLOOR - 100, 3), body, 8),
    fill(box(x - 9, 84, 18, FLOOR - 100), mix(body, C.white, 0.22)),
    soft(
      `M${x - 25} 88L${x - 5} 30H${x + 5}L${x + 25} 88Q${x + 12} 80 ${x} 88Q${x - 12} 80 ${x - 25} 88Z`,
      dim(C.cream, 0.35),
      5,
    ),
    fill(`M${x - 9} 42L${x - 5} 30H${x + 5}L${x + 9} 42Z`, dim(C.dusk, 0.2)),
    soft(box(x - 29, FLOOR - 46, 58, 22, 4), dim('#cfd8e6', 0.35), 5),
    soft(box(x - 36, FLOOR - 26, 72, 34, 8), STONE, 7),
  ].join('');
}

const lamp = (x: number, y: number) =>
  `<radialGradient id="lamp"><stop stop-color="#ffe9a8" stop-opacity=".75"/><stop offset="1" stop-color="#ffe9a8" stop-opacity="0"/></radialGradient>` +
  stroke(`M${x} 0V${y - 26}`, dim(C.dusk, 0.35), 4) +
  fill(oval(x, y, 96), 'url(#lamp)') +
  soft(pebble(x, y - 24, 44, 50, 0.6), '#ffe3a0', 5) +
  soft(box(x - 16, y - 32, 32, 13, 6), dim(C.gold, 0.2), 3);

const cobweb = () =>
  stroke(
    'M640 92L560 88M640 92L566 130M640 92L596 166M640 92L636 180M584 90Q584 112 600 124Q608 140 637 146M608 91Q610 104 616 110Q622 118 638 122',
    C.white,
    2.5,
    0.4,
  );

/** A sheet of paper that lies about. */
const sheet = (x: number, y: number, degrees: number) =>
  at(
    x,
    y,
    `<g transform="scale(1 .42)">${at(0, 0, fill(box(-28, -36, 56, 72, 3), dim(C.white, 0.22)) + stroke('M-16 -20H16M-16 -6H16M-16 8H6', dim(C.denim, 0.55), 4), 1, degrees)}</g>`,
  );

/** Half of the elder's room, 640 wide, from its middle outwards: the portal's light comes from the left. */
function rightHalf() {
  const wall = fade('#174d60', '#3c97a0', 0, FLOOR);
  const floor = fade('#5db0ae', '#1f5f70', FLOOR, 768);
  const arch = 'M0 70Q196 84 214 300V446H0Z';
  return [
    wall.def + fill('M0 0H640V450H0Z', wall.url),
    // an alcove that the portal lights
    fill('M0 46Q226 62 246 300V446H0Z', STONE, 0.55),
    `<radialGradient id="alcove" gradientUnits="userSpaceOnUse" cx="0" cy="400" r="380"><stop stop-color="#e6fff4"/><stop offset=".5" stop-color="#8fe0d6"/><stop offset="1" stop-color="#3f9fa8"/></radialGradient>` +
      fill(arch, 'url(#alcove)'),
    clip(
      arch,
      [70, 130, 190, 250, 310, 370]
        .map((y, i) =>
          stroke(`M0 ${y}H230M${40 + (i % 2) * 50} ${y}v60M${140 + (i % 2) * 50} ${y}v60`, C.white, 3, 0.22),
        )
        .join(''),
    ),
    bookcase(318, 196),
    column(282, C.gold),
    column(560, C.coral),
    lamp(420, 84),
    cobweb(),
    floor.def + fill(`M0 ${FLOOR}H640V768H0Z`, floor.url),
    stroke(
      `M0 ${FLOOR + 34}H640M0 ${FLOOR + 88}H640M0 ${FLOOR + 168}H640M120 ${FLOOR}L150 ${FLOOR + 34}M360 ${FLOOR}L430 ${FLOOR + 34}M560 ${FLOOR}L660 ${FLOOR + 34}M260 ${FLOOR + 34}L330 ${FLOOR + 88}M520 ${FLOOR + 34}L640 ${FLOOR + 88}M180 ${FLOOR + 88}L240 ${FLOOR + 168}M440 ${FLOOR + 88}L570 ${FLOOR + 168}M330 ${FLOOR + 168}L490 768`,
      C.white,
      3,
      0.16,
    ),
    fill(`M0 ${FLOOR}H640V${FLOOR + 12}H0Z`, C.dusk, 0.14),
    sheet(440, 492, 24) + sheet(600, 640, -32),
    pile(612, 520, [104, 86, 94, 72], 1),
  ].join('');
}

/** The left half is the one that is drawn: the game mirrors it. */
export const leftHalf = () => `<g transform="translate(640 0) scale(-1 1)">${rightHalf()}</g>`;

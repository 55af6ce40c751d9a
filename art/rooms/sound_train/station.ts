// The station stands in a writing book: ruled wall, an open book for a roof, pencils for columns.
import { at, clip, fade, fill, litFromAbove, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { cypress, hill, pencil } from '../../drawing/scenery';
import { box, oval } from '../../drawing/shapes';

const PAGE = '#D3EDF3';
const ROOF = '#F29A6B';
const BEAM = '#C08A5E';
/** The upper line, on which the carts of a question roll in: their wheels stand at this height. */
const RAIL = 417;

/** The wall is the same from left to right, since the game stretches one column of it. */
export function wall(width: number) {
  const across = (y: number, height: number, colour: string, alpha = 1) =>
    fill(`M0 ${y}H${width}V${y + height}H0Z`, colour, alpha);
  const page = fade('#B5DFEA', PAGE, 60, 300);
  const foot = fade('#8FC3D3', '#A9D4DC', RAIL, 580);
  return [
    page.def + fill(`M0 0H${width}V${RAIL}H0Z`, page.url),
    [150, 186, 222, 258, 294, 330, 366].map((y) => across(y, 2.5, C.white, 0.55)).join(''),
    foot.def + fill(`M0 ${RAIL}H${width}V600H0Z`, foot.url),
    across(498, 3, C.white, 0.3) + across(RAIL + 28, 16, C.dusk, 0.14),
    across(RAIL + 6, 22, BEAM) +
      across(RAIL + 6, 4, mix(BEAM, C.white, 0.4)) +
      across(RAIL + 22, 6, mix(BEAM, C.dusk, 0.28)),
    across(RAIL, 6, '#E4ECF5') + across(RAIL + 5, 2, '#7d8fb0'),
  ].join('');
}

const column = (x: number, colour: string) => {
  const body = mix(colour, PAGE, 0.3);
  return (
    soft(box(x - 17, 40, 34, RAIL - 60, 2), body, 5) +
    fill(box(x - 6, 40, 12, RAIL - 60), C.white, 0.25) +
    soft(box(x - 21, RAIL - 28, 42, 30, 5), '#cfd8e6', 4)
  );
};

function window() {
  const frame = 'M44 362V226A55 55 0 0 1 154 226V362Z';
  const view = fade('#8fd4ea', '#d9f2f4', 170, 330);
  return (
    soft('M34 368V226A65 65 0 0 1 164 226V368Z', '#f9efd8', 5) +
    clip(
      frame,
      view.def +
        fill(frame, view.url) +
        at(20, 0, hill('0,300 60,284 150,306', C.vale, '#86cc98', 370)) +
        cypress(128, 318, 0.6, '#74c48d') +
        hill('20,336 90,322 170,340', C.meadow, '#7cc262', 370) +
        fill('M62 160H92V380H62ZM108 160H116V380H108Z', C.white, 0.14),
    ) +
    stroke('M99 172V362M44 262H154', '#f9efd8', 6) +
    soft(box(26, 360, 146, 16, 6), '#f3dcb0', 4) +
    [C.gold, C.coral, C.purple]
      .map((colour, i) => pencil(116 + i * 13, 360, 26 + ((i * 7) % 11), colour))
      .join('') +
    soft(box(106, 336, 46, 26, 6), '#5f83c4', 4)
  );
}

/** Luggage of readers. */
const luggage = () =>
  soft(box(14, 506, 104, 70, 9), mix(C.coral, PAGE, 0.2), 6) +
  fill(box(32, 506, 9, 70) + box(91, 506, 9, 70), '#f9efd8') +
  soft(box(20, 492, 88, 14, 4), mix(C.purple, PAGE, 0.25), 3) +
  soft(box(30, 479, 70, 13, 4), mix(C.gold, PAGE, 0.25), 3);

/** The left half of the hall, 640 wide; the game mirrors it for the right one. */
export const hall = () => litFromAbove(half);

function half() {
  const lower = 'L640 44Q560 66 420 78T0 122';
  return [
    stroke('M226 80V415', C.coral, 2.5, 0.6),
    luggage(),
    window(),
    column(14, C.coral) + column(184, C.gold),
    fill('M0 122Q280 92 420 78T640 44V66Q560 86 420 98T0 142Z', C.dusk, 0.1),
    fill(`M0 0H640${lower}Z`, '#f4f9fc'),
    stroke('M0 104Q280 74 420 60T640 26M0 113Q280 83 420 69T640 35', '#c6d3e0', 2.5),
    fill('M0 0H640V14Q560 38 420 50T0 94Z', ROOF),
    stroke('M0 90Q280 60 420 46T640 10', mix(ROOF, C.white, 0.4), 4),
    stroke('M0 121Q280 91 420 77T640 43', '#a9bccd', 3),
    fill(oval(640, -10, 40, 30), mix(ROOF, C.dusk, 0.2)),
  ].join('');
}

/** The end of the building as the train leaves it: 110 wide, drawn outwards from the wall. */
export const end = () =>
  [
    fill('M0 110H52V600H0Z', '#F9EFD8') + fill('M0 110H12V600H0Z', C.dusk, 0.14),
    soft(box(34, 110, 34, 490, 2), mix(C.coral, PAGE, 0.2), 5) + fill(box(45, 110, 12, 490), C.white, 0.25),
    fill('M0 122L68 130V149L0 142Z', C.dusk, 0.12),
    fill('M0 92L84 102V126Q84 132 78 131L0 122Z', '#F4F9FC'),
    stroke('M0 104L80 114M0 113L80 123', '#C6D3E0', 2.5),
    fill('M0 -20V94L92 105Q104 106 105 95L106 82Q107 72 98 65L0 -20Z', ROOF),
    stroke('M0 90L92 101', mix(ROOF, C.white, 0.4), 4),
  ].join('');

/** The station from outside, 720 by 420; (0, 0) is the middle of its foot. */
export function building() {
  const arch = (x: number, width: number, top: number) =>
    `M${x - width / 2} 0V${top + width / 2}A${width / 2} ${width / 2} 0 0 1 ${x + width / 2} ${top + width / 2}V0Z`;
  const pane = (x: number) =>
    soft(`M${x - 42} -70V-150A42 42 0 0 1 ${x + 42} -150V-70Z`, '#F9EFD8', 5) +
    soft(`M${x - 31} -78V-150A31 31 0 0 1 ${x + 31} -150V-78Z`, '#7EC6E4', 4) +
    stroke(`M${x} -180V-78M${x - 31} -128H${x + 31}`, '#F9EFD8', 5);
  const wallShape = 'M-290 0V-212L0 -350L290 -212V0Z';
  return [
    fill(oval(30, 2, 380, 16), C.dusk, 0.16),
    soft(wallShape, '#E3F3F6', 12),
    clip(
      wallShape,
      stroke(
        [-40, -74, -108, -142, -176, -210, -244, -278].map((y) => `M-300 ${y}H300`).join(''),
        C.white,
        3,
        0.8,
      ),
    ),
    soft(arch(0, 190, -196), mix(C.denim, PAGE, 0.25), 8) + soft(arch(0, 156, -180), '#5E86BE', 6),
    pane(-196) + pane(196),
    [-276, -118, 118, 276]
      .map((x, i) =>
        at(
          x,
          0,
          soft(
            box(-13, -214, 26, 210, 2),
            mix([C.coral, C.gold, C.gold, C.coral][i] ?? C.gold, PAGE, 0.15),
            5,
          ) + soft(box(-18, -22, 36, 22, 5), '#cfd8e6', 4),
        ),
      )
      .join(''),
    fill('M-344 -184L0 -352L344 -184L326 -162L0 -318L-326 -162Z', '#F4F9FC') +
      stroke('M-334 -176L0 -340L334 -176M-330 -168L0 -328L330 -168', '#C6D3E0', 3),
    soft(
      'M-362 -186Q-370 -198 -356 -207L-14 -384Q0 -391 14 -384L356 -207Q370 -198 362 -186L346 -178L0 -352L-346 -178Z',
      ROOF,
      9,
    ),
  ].join('');
}

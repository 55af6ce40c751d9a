import { at, clip, fade, fill, litFromAbove, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { hill } from '../../drawing/scenery';
import { box, curve, leaf, oval, pebble } from '../../drawing/shapes';
import { many } from '../../drawing/valley';
import { HORIZON, SURFACE } from './scenery';

// The third world: a green pond on a misty morning. Its trees are quills that grow out of inkpots.

const FAR_WATER = '#d8efb4';
const NEAR_WATER = '#93d48b';

/** Mist, light and far woods, 1280 by 768; stands still. */
export function sky() {
  const air = fade('#8ed3d8', '#fbf7cf', 0, HORIZON);
  const water = fade(FAR_WATER, NEAR_WATER, HORIZON, SURFACE);
  const ray = (x: number, width: number) =>
    fill(`M${x} -10h${width}l-190 480h${-2.4 * width}Z`, C.white, 0.12);
  const woods =
    '-20,430 60,404 140,416 230,388 330,408 430,396 540,414 640,402 760,412 860,392 960,408 1060,386 1160,410 1300,398';
  const glints =
    '140,488,70 420,480,50 700,494,90 1000,484,60 1150,512,90 260,520,110 560,530,90 860,546,130 60,552,80';
  return [
    air.def + fill(`M0 0H1280V${HORIZON}H0Z`, air.url),
    `<radialGradient id="mist"><stop stop-color="#fffce0" stop-opacity=".95"/><stop offset="1" stop-color="#fffce0" stop-opacity="0"/></radialGradient>${fill(oval(960, 130, 460, 320), 'url(#mist)')}`,
    ray(760, 50) + ray(900, 90) + ray(1080, 60),
    clip(`M0 0H1280V${HORIZON}H0Z`, hill(woods, '#cdeac0', '#e4f2c8', HORIZON)),
    water.def + fill(`M0 ${HORIZON}H1280V768H0Z`, water.url),
    fill(`M0 ${HORIZON - 12}H1280V${HORIZON + 10}H0Z`, C.white, 0.4),
    many(glints, (x, y, width) => stroke(`M${x} ${y}h${width}`, C.white, 3, 0.4)),
  ].join('');
}

/** A quill for a tree. */
function quill(x: number, y: number, height: number, colour: string, degrees: number) {
  const vane = leaf(0, -height * 0.2, height * 0.8, height * 0.34, 0, 0.04);
  const barb = (share: number, side: number) =>
    `M0 ${-height * share}l${side * height * 0.2} ${-height * 0.11}`;
  const barbs = [0.3, 0.44, 0.58, 0.72].map((share) => barb(share, 1) + barb(share, -1)).join('');
  return at(
    x,
    y,
    soft(vane, colour, 6) +
      clip(vane, stroke(barbs, mix(colour, C.white, 0.45), 2.4, 0.7)) +
      stroke(`M0 6Q-2 ${-height * 0.5} 0 ${-height * 0.92}`, mix(colour, C.white, 0.62), 4),
    1,
    degrees,
  );
}

/** An inkpot, its neck at (0, 0). */
const inkpot = (x: number, y: number, size: number, ink: string) => {
  const glass = mix(ink, '#f2f7dc', 0.55);
  return at(
    x,
    y,
    soft(pebble(0, 4, 92, 46, 0.6, 0.8), glass, 5) +
      fill(pebble(0, 20, 84, 29, 0.5, 0.8), mix(ink, '#f2f7dc', 0.3)) +
      soft(box(-20, -6, 40, 14, 4), mix(glass, C.white, 0.3), 3),
    size,
  );
};

/** 750 by 276: islets with quills; at the right edge a toadstool, half of which the mirror image adds. */
export const islets = () =>
  litFromAbove(() => {
    const shore = 156;
    const green = '#a8d98f';
    const islet = (x: number, width: number) =>
      fill(oval(x, shore + 20, width * 0.56, 9), C.white, 0.45) +
      soft(
        `M${x - width / 2} ${shore + 18}Q${x - width * 0.4} ${shore - 8} ${x} ${shore - 8}T${x + width / 2} ${shore + 18}Z`,
        green,
        5,
      );
    return clip(
      box(0, 0, 750, 276),
      [
        quill(150, shore - 34, 122, '#7cc79c', -9) + quill(168, shore - 34, 98, '#95d3a0', 12),
        quill(306, shore - 26, 100, '#8fcf94', -8),
        quill(398, shore - 30, 120, '#74c1a4', 7) + quill(384, shore - 30, 84, '#a6da9c', -14),
        islet(158, 190) + islet(352, 220),
        inkpot(158, shore - 34, 0.9, '#4f9c8a') +
          inkpot(306, shore - 22, 0.6, '#7a77c0') +
          inkpot(393, shore - 30, 0.8, '#5a9cc0'),
        // a toadstool with a door: somebody writes there
        fill(oval(750, shore + 20, 92, 8), C.white, 0.45),
        soft(`M664 ${shore + 18}Q690 ${shore - 4} 750 ${shore - 4}T836 ${shore + 18}Z`, green, 5),
        soft(pebble(750, shore - 52, 50, 58, 0.7, 0.8), '#fdf8e6', 5),
        soft(
          `M688 ${shore - 40}Q694 ${shore - 104} 750 ${shore - 104}T812 ${shore - 40}Q750 ${shore - 28} 688 ${shore - 40}Z`,
          mix(C.coral, '#fff6da', 0.46),
          6,
        ),
        fill(
          oval(712, shore - 62, 8, 7) + oval(750, shore - 82, 9, 8) + oval(736, shore - 50, 5, 4),
          '#fffaf0',
          0.9,
        ),
        fill(`M741 ${shore + 4}V${shore - 14}a9 9 0 0 1 18 0V${shore + 4}Z`, mix(C.earth, C.white, 0.25)),
      ].join(''),
    );
  });

const lilyPad = (x: number, y: number, width: number, flower?: string) =>
  fill(oval(x, y + 3, width / 2, width * 0.1), '#6fb77c', 0.5) +
  fill(
    `M${x} ${y}L${x + width * 0.42} ${y - width * 0.06}A${width / 2} ${width * 0.11} 0 1 0 ${x + width * 0.47} ${y + width * 0.03}Z`,
    '#a8db8c',
  ) +
  (flower
    ? fill([-62, -30, 0, 30, 62].map((turn) => leaf(x - width * 0.12, y, 26, 13, turn)).join(''), flower) +
      fill(oval(x - width * 0.12, y - 5, 5, 4), '#ffe9a8')
    : '');

/** A reed whose head is a paint brush. */
const brush = (x: number, foot: number, height: number, lean: number, colour: string) =>
  at(
    x,
    foot,
    stroke(`M0 0V${-height}`, '#b7d58c', 4.5) +
      soft(box(-5, -height - 12, 10, 15, 2), '#e9e6cf', 2) +
      soft(leaf(0, -height - 9, 34, 15, 0), colour, 3),
    1,
    lean,
  );
const blade = (x: number, foot: number, height: number, lean: number) =>
  soft(leaf(x, foot, height, 13, lean, lean > 0 ? 0.1 : -0.1), '#b5dc97', 3);

/** 1250 by 197, its right edge fits its mirror image: reeds and lily pads, so pale that everything shows on them. */
export const reeds = () =>
  litFromAbove(() => {
    const foot = SURFACE - 396;
    const thicket = (x: number, size: number) =>
      [
        [-52, 74, -18],
        [-30, 104, -9],
        [-8, 92, 3],
        [16, 112, 9],
        [40, 80, 17],
      ]
        .map(([dx = 0, height = 0, lean = 0]) => blade(x + dx * size, foot + 6, height * size, lean))
        .join('') +
      brush(x - 22 * size, foot + 6, 108 * size, -5, '#d9a98f') +
      brush(x + 6 * size, foot + 6, 132 * size, 2, '#a9b9dc') +
      brush(x + 30 * size, foot + 6, 96 * size, 8, '#e5c687');
    const bank = (d: string) => fill(`${curve(d)}V${foot + 6}H-10Z`, '#c4e2a0');
    return clip(
      box(0, 0, 1250, 201),
      [
        thicket(236, 0.92) + thicket(330, 0.7),
        clip(box(130, 0, 330, 205), bank('130,203 180,184 280,176 380,184 460,203')),
        lilyPad(560, foot - 8, 92, '#fbd3dc') + lilyPad(668, foot - 3, 66),
        thicket(900, 0.62) + thicket(1250, 0.86),
        clip(box(1080, 0, 400, 205), bank('1080,203 1130,186 1200,180 1250,179 1300,180 1420,203')),
        lilyPad(820, foot - 4, 70) + lilyPad(990, foot - 8, 96, '#fff3c9'),
      ].join(''),
    );
  });

/** The pond from its surface down, as a column. */
export function water(width: number) {
  const { def, url } = fade('#3f9f9c', '#174c66', 0, 175);
  return def + fill(`M0 0H${width}V175H0Z`, url);
}

// The elder's portal: a glass of light with a golden rim, from which a little planet rises. Positions count from the
// upper left corner of its place in the room; its middle is at x 403.
import { at, clip, fade, fill, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { littlePlanet } from '../../drawing/planet';
import { box, oval } from '../../drawing/shapes';

const MIDDLE = 403;
const RIM = { y: 50, rx: 292, ry: 42 };
const FOOT = 262;
const BRASS = '#e6b65c';
const LIGHT = '#9ff0e4';

/** Half of the rim: the far one (1) or the near one (0). */
const half = (sweep: 0 | 1, width: number, colour: string, y = RIM.y, alpha = 1) =>
  stroke(
    `M${MIDDLE - RIM.rx} ${y}A${RIM.rx} ${RIM.ry} 0 0 ${sweep} ${MIDDLE + RIM.rx} ${y}`,
    colour,
    width,
    alpha,
  );

const studs = (sweep: 1 | -1) =>
  [-0.86, -0.6, -0.3, 0, 0.3, 0.6, 0.86]
    .map((share) =>
      oval(MIDDLE + share * RIM.rx, RIM.y - sweep * RIM.ry * Math.sqrt(1 - share * share), 5, 4),
    )
    .join('');

export const backRing = () =>
  fill(oval(MIDDLE, RIM.y, RIM.rx, RIM.ry), mix(LIGHT, '#1c6b78', 0.45)) +
  fill(oval(MIDDLE, RIM.y + 8, RIM.rx - 24, RIM.ry - 12), LIGHT, 0.7) +
  half(1, 20, mix(BRASS, C.dusk, 0.42)) +
  half(1, 12, mix(BRASS, C.dusk, 0.2)) +
  fill(studs(1), mix(BRASS, C.white, 0.2));

/** The near rim; its own y begins 49 lower than the far one's. */
export const frontRing = () =>
  at(
    0,
    -49,
    half(0, 26, mix(BRASS, C.dusk, 0.4), RIM.y + 3) +
      half(0, 20, BRASS) +
      half(0, 5, mix(BRASS, C.white, 0.55), RIM.y - 6, 0.9) +
      fill(studs(-1), mix(BRASS, C.dusk, 0.35)),
  );

/** The glass below the rim, and the foot that it stands on. */
export function cylinderFront() {
  const [left, right] = [MIDDLE - RIM.rx, MIDDLE + RIM.rx];
  const y = RIM.y - 45;
  const wall = `M${left} ${y}A${RIM.rx} ${RIM.ry} 0 0 0 ${right} ${y}V${FOOT}A${RIM.rx} ${RIM.ry} 0 0 1 ${left} ${FOOT}Z`;
  const glass = fade('#bff7ee', '#2c9aa6', y, FOOT + RIM.ry);
  const foot = (top: number, height: number, rx: number) =>
    `M${MIDDLE - rx} ${top}A${rx} ${RIM.ry} 0 0 0 ${MIDDLE + rx} ${top}v${height}A${rx} ${RIM.ry} 0 0 1 ${MIDDLE - rx} ${top + height}Z`;
  return [
    fill(oval(MIDDLE + 10, FOOT + 40, RIM.rx + 40, RIM.ry + 8), C.dusk, 0.2),
    glass.def + fill(wall, glass.url, 0.62),
    clip(
      wall,
      fill(box(left + 18, y, 26, 400) + box(left + 54, y, 9, 400), C.white, 0.4) +
        fill(box(right - 34, y, 12, 400), C.white, 0.22),
    ),
    soft(foot(FOOT - 6, 24, RIM.rx + 8), BRASS, 7),
    soft(foot(FOOT + 16, 16, RIM.rx + 22), mix(BRASS, C.earth, 0.4), 6),
  ].join('');
}

export const planet = () => at(203.5, 217, littlePlanet({ isTurning: true }), 1.76);

/** Light that lies over the planet. */
export const planetGlow = () =>
  `<radialGradient id="portal"><stop stop-color="#f4fff4" stop-opacity=".8"/><stop offset=".5" stop-color="${LIGHT}" stop-opacity=".42"/><stop offset="1" stop-color="${LIGHT}" stop-opacity="0"/></radialGradient>${fill(oval(273, 130, 273, 130), 'url(#portal)')}`;

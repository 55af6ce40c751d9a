// An ocean that is somebody's bath: foam for surf, a sponge for an island, a tap for a lighthouse.
import { at, fade, fill, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { bubble } from '../../drawing/sea';
import { box, curve, oval, type Point, pebble } from '../../drawing/shapes';

const [FAR, MIDDLE, NEAR] = ['#7CD0DF', '#2E86A8', '#0D3652'] as const;
const BRASS = '#E0A93E';

export const sky = () => {
  const { def, url } = fade(C.sky, '#FDF3D8', 0, 330);
  return def + fill('M0 0H1280V768H0Z', url);
};

/** A heap of bath foam; the light comes from the upper left. */
export const foam = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    soft(
      pebble(-84, -30, 72, 46) +
        pebble(-44, -56, 82, 74) +
        pebble(12, -78, 92, 96) +
        pebble(66, -48, 76, 66) +
        pebble(108, -24, 52, 40) +
        box(-116, -6, 246, 22, 11),
      '#F6FBFD',
      8,
    ) +
      stroke(
        'M-66 -30A18 18 0 0 1 -46 -40M-10 -50A26 26 0 0 1 12 -62M58 -26A18 18 0 0 1 74 -34',
        '#BFDDEA',
        4,
        0.8,
      ),
    scale,
  );

export const soapBubble = (x: number, y: number, size: number, turn = 0) =>
  at(x - size / 2, y - size / 2, bubble(turn), size / 160);

const tapTower = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    soft(box(-16, -120, 32, 124, 8), BRASS, 6) +
      soft('M-16 -112V-128C-16 -162 62 -162 62 -122V-102H38V-120C38 -134 16 -134 16 -120V-112Z', BRASS, 6) +
      soft(box(-30, -166, 44, 12, 6) + box(-14, -160, 12, 22, 3), mix(BRASS, C.white, 0.25), 3) +
      fill('M50 -92Q42 -78 50 -74Q58 -78 50 -92Z', '#BDEBF5'),
    scale,
  );

const spongeIsland = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    soft(box(-84, -46, 168, 60, 20), '#F2CB6B', 8) +
      fill(
        oval(-50, -24, 8, 6) +
          oval(-20, -32, 6, 5) +
          oval(14, -20, 9, 6) +
          oval(48, -30, 7, 5) +
          oval(-30, -6, 6, 4),
        '#CF9C3F',
        0.7,
      ),
    scale,
  );

export const HORIZON = 292;
const far = () => fade(FAR, MIDDLE, HORIZON, 470);
const near = () => fade(MIDDLE, NEAR, 470, 590);

/** The sea goes on beyond the stage, most of all to the left, where the camera turns for the cannons. */
const [WEST, EAST] = [-360, 1320];
/** The water between two heights of the stage. */
export const water = (top: number, foot: number) => {
  const part = (from: number, to: number, { def, url }: ReturnType<typeof far>) =>
    from < to ? def + fill(`M${WEST} ${from}H${EAST}V${to}H${WEST}Z`, url) : '';
  return part(top, Math.min(foot, 471), far()) + part(Math.max(top, 470), foot, near());
};

/** Lines of foam along the waves, from far to near; they run on beyond both sides of the stage. */
const CRESTS = [
  [322, 2, 46, 0, 0.5],
  [352, 3, 62, 20, 0.42],
  [396, 5, 92, 10, 0.36],
  [456, 7, 128, 40, 0.26],
] as const;
export const crests = CRESTS.map(([y, height, step, shift, alpha]) => () => {
  const start = WEST - 40 - step;
  const points = Array.from(
    { length: Math.ceil((EAST + 40 - start) / step) + 1 },
    (_, i): Point => [start + i * step + shift, y + (i % 2 ? height : -height)],
  );
  return stroke(curve(points), C.white, 3 + (y - HORIZON) / 80, alpha);
});

/** A ripple in the deep water where words stand. */
export const ripple = () => stroke('M-66 0q34 -13 66 0t66 0', C.white, 5, 0.16);
export const RIPPLES = [
  [90, 546],
  [158, 604],
  [1190, 552],
  [1128, 612],
] as const;

export const CLOUDS = [
  [300, 120, 0.86, 0.9],
  [1010, 168, 0.66, 0.8],
  [770, 74, 0.5, 0.7],
] as const;
export const tower = () => tapTower(0, 0, 0.62);
export const island = () => spongeIsland(0, 0, 0.56);

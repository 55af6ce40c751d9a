// The town after hours, on pages 1200 by 800.
import { at, clip, fill, soft, stroke } from '../../../drawing/paint';
import { C, mix, tinted } from '../../../drawing/palette';
import { twinkle } from '../../../drawing/planet';
import { box, oval } from '../../../drawing/shapes';
import { wash } from '../nothing_happened/things';

export const PAGE = 'M-20 -20H1220V820H-20Z';
export const LAMP = '#FFD98A';

export const stars = (places: string, colour = '#FFF1C9') =>
  places
    .split(' ')
    .map((place) => {
      const [x = 0, y = 0, r = 4] = place.split(',').map(Number);
      return twinkle(x, y, r, colour);
    })
    .join('');

export const moon = (x: number, y: number, r: number) =>
  light(x, y, r * 3.4, '#FFF3CC', 0.42) +
  soft(oval(x, y, r), '#FFF0C4', 6) +
  fill(oval(x - r * 0.3, y + r * 0.2, r * 0.2) + oval(x + r * 0.3, y - r * 0.3, r * 0.14), '#EBD59A', 0.7);

/** The hands at hours and minutes on a dial lit from within. */
export function dial(r: number, hours: number, minutes: number, face = '#FFF2CE') {
  const hand = (turn: number, length: number, width: number) =>
    at(0, 0, stroke(`M0 ${r * 0.1}V${-length}`, C.dusk, width), 1, turn * 360);
  const marks = Array.from({ length: 12 }, (_, i) =>
    at(
      0,
      0,
      stroke(`M0 ${-r * 0.8}V${-r * (i % 3 ? 0.72 : 0.62)}`, '#6A4A6E', r * (i % 3 ? 0.05 : 0.09)),
      1,
      i * 30,
    ),
  ).join('');
  return (
    soft(oval(0, 0, r), '#8A5F4A', r * 0.08) +
    fill(oval(0, 0, r * 0.88), face) +
    marks +
    hand((hours + minutes / 60) / 12, r * 0.44, r * 0.1) +
    hand(minutes / 60, r * 0.68, r * 0.07) +
    fill(oval(0, 0, r * 0.09), C.dusk)
  );
}

const STONE = '#E9C27A';
type Tower = {
  time: readonly [hours: number, minutes: number];
  /** Between the bell and the sky; the belfry's floor is at (0, 0). */
  inBelfry?: string;
  isLit?: boolean;
};

const ARCH = 'M-62 0V-92Q-62 -150 0 -150T62 -92V0Z';
/** A pencil as high as a church: the wood is its roof. Its foot is (0, 0), its tip at -860. */
export function tower({ time: [hours, minutes], inBelfry = '', isLit = false }: Tower) {
  const side = (x: number, width: number, tone: number) =>
    fill(box(x, -640, width, 640), mix(STONE, C.dusk, tone));
  return [
    side(-96, 58, 0.02) + side(-38, 76, 0.14) + side(38, 58, 0.3),
    fill(box(-104, -652, 208, 22, 6), mix(STONE, C.dusk, 0.36)),
    // where the pencil is sharpened
    soft(
      'M-96 -640L-58 -760L0 -860L58 -760L96 -640Q66 -618 38 -640Q0 -614 -38 -640Q-66 -618 -96 -640Z',
      C.cream,
      8,
    ),
    fill('M-23 -820L0 -862L23 -820Q0 -808 -23 -820Z', C.dusk),
    at(
      0,
      -454,
      fill(ARCH, '#2A2150') + clip(ARCH, inBelfry) + stroke('M-74 0H74', mix(STONE, C.dusk, 0.42), 14),
    ),
    isLit ? at(0, -350, light(0, 0, 210, LAMP, 0.5)) : '',
    at(0, -350, dial(74, hours, minutes, isLit ? '#FFF0BF' : '#FFF7E2')),
    fill('M-26 0V-64A26 26 0 0 1 26 -64V0Z', mix(C.earth, C.dusk, 0.4)),
  ].join('');
}

/** It hangs from (0, 0). */
export const bell = () =>
  soft('M0 0C30 2 34 26 38 54Q42 70 54 78H-54Q-42 70 -38 54C-34 26 -30 2 0 0Z', '#C98F3A', 6) +
  fill(oval(0, 82, 10), '#7A4F2A');

const wall = ['#F3E4C8', '#EBD2B4', '#E6DCD0', '#F0D6C0'];
const COVERS = [C.coral, C.blue, C.orange, C.purple, C.leaf, C.gold];
/** A soft light round (x, y) whose edge nobody sees. */
export function light(x: number, y: number, r: number, colour = LAMP, strength = 0.6, height = r) {
  const id = `light${colour.slice(1)}${Math.round(strength * 100)}`;
  const stops = [
    [0, 1],
    [0.18, 0.68],
    [0.4, 0.32],
    [0.65, 0.1],
    [1, 0],
  ]
    .map(
      ([offset, share = 0]) =>
        `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${share * strength}"/>`,
    )
    .join('');
  return `<radialGradient id="${id}">${stops}</radialGradient>${fill(oval(x, y, r, height), `url(#${id})`)}`;
}

type Lights = readonly (0 | 1)[];
/** A house as the town builds them: narrow, under an open book. `tint` is the hour; its lamps don't mind it. */
export function house(
  i: number,
  width: number,
  high: number,
  windows: Lights = [0, 1, 0, 0],
  tint: string = C.white,
) {
  const cover = COVERS[i % COVERS.length] ?? C.coral;
  const roof = width * 0.42;
  const panes = windows.map((isLit, place) => {
    const [x, y] = [(place % 2 ? 1 : -1) * width * 0.2, -high + 46 + Math.floor(place / 2) * 62];
    const frame = stroke(
      `M${x} ${y - 18}V${y + 18}M${x - 13} ${y}H${x + 13}`,
      mix('#7A5A62', C.dusk, 0.4),
      3,
    );
    return isLit
      ? light(x, y, 54, LAMP, 0.5) + fill(box(x - 13, y - 18, 26, 36, 6), LAMP) + frame
      : fill(box(x - 13, y - 18, 26, 36, 6), mix('#5F86A8', tint, 0.35)) + frame;
  });
  const body = [
    soft(`M${-width / 2} 0V${-high}L0 ${-high - roof}L${width / 2} ${-high}V0Z`, wall[i % 4] ?? C.paper, 7),
    fill(
      `M${-width * 0.6} ${-high + 10}L0 ${-high - roof - 4}L${width * 0.6} ${-high + 10}L${width * 0.56} ${-high + 24}L0 ${-high - roof + 22}L${-width * 0.56} ${-high + 24}Z`,
      '#F2F4F8',
    ),
    soft(
      `M${-width * 0.64} ${-high + 8}L0 ${-high - roof - 22}L${width * 0.64} ${-high + 8}L${width * 0.6} ${-high + 16}L0 ${-high - roof - 2}L${-width * 0.6} ${-high + 16}Z`,
      cover,
      5,
    ),
  ].join('');
  return tinted(body, tint) + panes.join('');
}

export type Sky = readonly [top: string, middle: string, low: string];
export const SKIES = {
  dusk: ['#27306E', '#7B5FA6', '#F5A27C'],
  night: ['#101C4C', '#24408A', '#5572B8'],
  dawn: ['#4F6BB0', '#C79AC2', '#FFD3A0'],
  noon: ['#3FA7D6', '#8FD6EA', '#E5F6EC'],
} satisfies Record<string, Sky>;

export const air = ([top, middle, low]: Sky, horizon: number) =>
  wash(PAGE, top, middle, 0, horizon * 0.62) +
  wash(`M-20 ${horizon * 0.62}H1220V820H-20Z`, middle, low, horizon * 0.62, horizon);

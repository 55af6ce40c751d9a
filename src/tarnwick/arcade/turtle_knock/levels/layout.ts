import { boxAround, boxOf } from '../pobs/boxes';
import type { PobDef, PobType } from '../pobs/pobTypes';

/** A type, or the same standing on its end. */
type Piece = PobType | `${PobType}Up`;
/** A piece that is let down at x until it rests on what lies there already. */
type Drop = [piece: Piece, x: number];

const SEAFLOOR_Y = 768;
const GIRDER_W = 104;
const GIRDER_TOP = 7; // from a girder's centre up to its surface
const REST_GAP = 3; // bodies have a thin skin: they rest this far apart
const ROUND_REST_GAP = 1;

const isRound = (pobType: PobType) =>
  pobType === 'wheel' || pobType === 'oilDrum' || pobType === 'metalCircle';

function letDown([piece, x]: Drop, placed: PobDef[]): PobDef {
  const rotation = piece.endsWith('Up') ? 90 : 0;
  const pobType = piece.replace(/Up$/, '') as PobType;
  const { left, right, bottom } = boxAround(pobType, rotation);
  const heights = placed
    .map((def) => ({ def, box: boxOf(def) }))
    .filter(({ box }) => box.left < x + right && box.right > x + left)
    .map(({ def, box }) => box.top - (isRound(pobType) || isRound(def.pobType) ? ROUND_REST_GAP : REST_GAP));
  if (heights.length === 0) throw new Error(`Nothing to carry the ${pobType} at ${x}`);
  return { x, y: Math.min(...heights) - bottom, rotation, pobType };
}

/** The objects of a level, from the lowest up: pieces with a place of their own, and pieces let down. */
export function layOut(...steps: (PobDef[] | Drop)[]): PobDef[] {
  const placed: PobDef[] = [];
  for (const step of steps) {
    if (typeof step[0] === 'string') placed.push(letDown(step as Drop, placed));
    else placed.push(...(step as PobDef[]));
  }
  return placed;
}

/** Pieces on top of each other, the lowest first. */
export const pile = (x: number, ...pieces: Piece[]): Drop[] => pieces.map((piece) => [piece, x]);

/** The same piece several times, side by side. */
export const row = (piece: Piece, from: number, distance: number, count: number): Drop[] =>
  Array.from({ length: count }, (_, i) => [piece, from + i * distance]);

/** A piece where nothing has to carry it: girders at any angle, knobs, elastic bars. */
export const at = (pobType: PobType, x: number, y: number, rotation = 0): PobDef[] => [
  { x, y, rotation, pobType },
];

/** A row of girders around x with its surface at `top`. */
export const girders = (x: number, top: number, count = 1): PobDef[] =>
  Array.from({ length: count }, (_, i) =>
    at('metalLarge', x + (i - (count - 1) / 2) * GIRDER_W, top + GIRDER_TOP),
  ).flat();

/** A post from `top` down to the sea floor. */
export const post = (x: number, top: number): PobDef[] =>
  Array.from({ length: Math.ceil((SEAFLOOR_Y - top) / GIRDER_W) }, (_, i) =>
    at('metalLarge', x, top + GIRDER_W * (i + 0.5), 90),
  ).flat();

/** Girders on one post. */
export const pier = (x: number, top: number, count = 1): PobDef[] => [
  ...girders(x, top, count),
  ...post(x, top + 16),
];

/** A short girder on a post: room for one. */
export const ledge = (x: number, top: number): PobDef[] => [
  ...at('metalMed', x, top + GIRDER_TOP),
  ...post(x, top + 16),
];

/** Girders that lead down to the right; their surface begins at (x, top). */
export function slope(x: number, top: number, degrees: number, count = 1): PobDef[] {
  const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
  return Array.from({ length: count }, (_, i) => {
    const along = GIRDER_W * (i + 0.5);
    return at(
      'metalLarge',
      x + along * cos - GIRDER_TOP * sin,
      top + along * sin + GIRDER_TOP * cos,
      degrees,
    );
  }).flat();
}

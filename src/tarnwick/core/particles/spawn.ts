import type { ParticleConfig } from './config';

/** Where a particle begins, and the angle in degrees that its place adds to its flight. */
type Start = { x: number; y: number; angle: number };

const FULL_TURN = 360;
const between = (low: number, high: number) => low + Math.random() * (high - low);

/** A place in the shape from which the emitter throws its particles. */
export function chooseStart(config: ParticleConfig): Start {
  switch (config.spawnType) {
    case 'rect': {
      const { x, y, w, h } = config.spawnRect;
      return { x: between(x, x + w), y: between(y, y + h), angle: 0 };
    }
    case 'circle':
    case 'ring': {
      const isRing = config.spawnType === 'ring';
      const { x, y, r, minR = isRing ? r : 0 } = config.spawnCircle;
      const angle = Math.random() * FULL_TURN;
      const radius = isRing ? between(minR, r) : Math.sqrt(between(minR ** 2, r ** 2));
      const turn = (angle * Math.PI) / 180;
      // From a ring they fly outwards, from a disc all the same way.
      return { x: x + Math.cos(turn) * radius, y: y + Math.sin(turn) * radius, angle: isRing ? angle : 0 };
    }
    case 'polygonalChain':
      return { ...placeOnChain(config.spawnPolygon), angle: 0 };
    default:
      return { x: 0, y: 0, angle: 0 };
  }
}

type Point = { x: number; y: number };

/** All places along the line are equally likely. */
function placeOnChain(points: readonly Point[]): Point {
  const first = points[0] ?? { x: 0, y: 0 };
  const lengths = points.slice(1).map(({ x, y }, index) => {
    const from = points[index] as Point;
    return Math.hypot(x - from.x, y - from.y);
  });
  let way = Math.random() * lengths.reduce((sum, length) => sum + length, 0);
  for (const [index, length] of lengths.entries()) {
    const from = points[index] as Point;
    const to = points[index + 1] as Point;
    const share = way / length;
    if (share <= 1) return { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share };
    way -= length;
  }
  return first;
}

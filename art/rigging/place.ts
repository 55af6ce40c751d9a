/** An affine map: [a b c d x y], as SVG writes it. */
export type Place = readonly [number, number, number, number, number, number];

export const HERE: Place = [1, 0, 0, 1, 0, 0];

/** What lies at the second place within the first. */
export const within = ([a, b, c, d, x, y]: Place, [e, f, g, h, u, v]: Place): Place => [
  a * e + c * f,
  b * e + d * f,
  a * g + c * h,
  b * g + d * h,
  a * u + c * v + x,
  b * u + d * v + y,
];

export const apply = ([a, b, c, d, x, y]: Place, [px, py]: readonly [number, number]): [number, number] => [
  a * px + c * py + x,
  b * px + d * py + y,
];

export const move = (x: number, y: number): Place => [1, 0, 0, 1, x, y];
export const stretch = (x: number, y = x): Place => [x, 0, 0, y, 0, 0];
export function turn(degrees: number, x = 0, y = 0) {
  const angle = (degrees * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  return within(within(move(x, y), [cos, sin, -sin, cos, 0, 0]), move(-x, -y));
}

const moves: Record<string, (...values: number[]) => Place> = {
  translate: (x = 0, y = 0) => move(x, y),
  scale: (x = 1, y = x) => stretch(x, y),
  rotate: (degrees = 0, x, y) => turn(degrees, x, y),
  matrix: (a = 1, b = 0, c = 0, d = 1, x = 0, y = 0) => [a, b, c, d, x, y],
};

/** Reads what a group's "transform" says. */
export const placeOf = (transform: string) =>
  [...transform.matchAll(/(\w+)\(([^)]*)\)/g)].reduce((place, [, name = '', values = '']) => {
    const found = moves[name];
    if (!found) throw new Error(`Nobody reads "${name}" in a drawing`);
    return within(place, found(...values.trim().split(/[ ,]+/).map(Number)));
  }, HERE);

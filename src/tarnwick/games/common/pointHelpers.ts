export type Point = { x: number; y: number };

export const createPoint = (x: number, y: number): Point => ({ x, y });

export const distanceBetweenTwoPoints = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);

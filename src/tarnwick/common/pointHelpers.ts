export type Point = { x: number; y: number };

export const createPoint = (x: number, y: number): Point => ({ x, y });

export const distanceBetweenTwoPoints = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);

type Area = { x: number; y: number; hitTestWidth: number; hitTestHeight: number };
/** Edges that touch are enough. */
export const touch = (a: Area, b: Area) =>
  a.x <= b.x + b.hitTestWidth &&
  b.x <= a.x + a.hitTestWidth &&
  a.y <= b.y + b.hitTestHeight &&
  b.y <= a.y + a.hitTestHeight;

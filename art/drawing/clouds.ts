import { shape } from './paint';
import { C } from './palette';
import { box, pebble } from './shapes';

const puffs = [
  pebble(90, 60, 130, 90) + pebble(170, 14, 170, 150) + pebble(256, 66, 126, 84) + box(30, 92, 290, 52, 26),
  pebble(80, 70, 110, 80) + pebble(150, 30, 130, 120) + pebble(236, 8, 150, 150) + box(26, 96, 290, 50, 25),
  pebble(110, 40, 150, 120) + pebble(210, 50, 150, 110) + box(40, 96, 250, 48, 24),
  pebble(120, 20, 170, 140) + box(40, 100, 170, 44, 22),
  pebble(90, 70, 110, 80) + pebble(180, 56, 120, 96) + pebble(260, 74, 90, 70) + box(36, 104, 270, 40, 20),
];
/** Five clouds that drift, 340 by 160. */
export const cloud = (kind: number) => shape(puffs[kind] ?? '', C.white, 9, { line: 0, lit: 0, shade: 0.08 });

import { clip, fill, stroke } from '../paint';
import { C, lineOf } from '../palette';
import { oval, pebble } from '../shapes';

export type Mood = 'calm' | 'glad' | 'sad';
export type Face = { mood?: Mood; look?: [number, number] };

/** Two eyes, h high, about (x, y). look moves the pupils (-1..1); lid (0..1) lowers the upper lid. */
export function eyes(
  x: number,
  y: number,
  h: number,
  skin: string,
  o: Face & { lid?: number; gap?: number } = {},
) {
  const { mood = 'calm', look = [0, 0], gap = 0.92, lid = mood === 'sad' ? 0.34 : 0 } = o;
  const w = h * 0.8;
  const one = (s: number) => {
    const cx = x + (s * h * gap) / 2;
    if (mood === 'glad')
      return stroke(
        `M${cx - w * 0.42} ${y + h * 0.12}Q${cx} ${y - h * 0.5} ${cx + w * 0.42} ${y + h * 0.12}`,
        C.dusk,
        h * 0.13,
      );
    const px = cx - s * h * 0.07 + look[0] * h * 0.13;
    const py = y + h * 0.05 + look[1] * h * 0.13;
    const ly = y - h / 2 + h * lid;
    const tilt = mood === 'sad' ? s * h * 0.1 : 0;
    const lidShape = `M${cx - w} ${y - h}H${cx + w}V${ly + tilt}Q${cx} ${ly - h * 0.1} ${cx - w} ${ly - tilt}Z`;
    const ball = pebble(cx, y - h / 2, w, h, 0.56);
    const glints =
      fill(oval(px - h * 0.09, py - h * 0.14, h * 0.11), C.white) +
      fill(oval(px + h * 0.1, py + h * 0.16, h * 0.055), C.white, 0.65);
    const upper = lid ? stroke(lidShape, lineOf(skin), h * 0.07) + fill(lidShape, skin) : '';
    const lash = fill(pebble(cx, y - h * 0.57, w * 1.1, h * 1.07, 0.56), lineOf(skin));
    return (
      lash +
      fill(ball, C.white) +
      clip(ball, fill(oval(px, py, h * 0.28, h * 0.35), '#2b1540') + glints + upper)
    );
  };
  return one(-1) + one(1);
}
/** A mouth w wide whose corners are at height y. */
export function mouth(x: number, y: number, w: number, mood: Mood = 'calm') {
  if (mood !== 'glad')
    return stroke(
      `M${x - w / 2} ${y}Q${x} ${y + w * (mood === 'sad' ? -0.4 : 0.46)} ${x + w / 2} ${y}`,
      C.plum,
      Math.max(5, w * 0.13),
    );
  const d = `M${x - w / 2} ${y}Q${x} ${y + w * 0.2} ${x + w / 2} ${y}C${x + w * 0.5} ${y + w * 0.85} ${x - w * 0.5} ${y + w * 0.85} ${x - w / 2} ${y}Z`;
  return (
    stroke(d, C.plum, 7) + fill(d, C.plum) + clip(d, fill(oval(x, y + w * 0.66, w * 0.3, w * 0.24), C.coral))
  );
}

import { at, clip, fill, text } from '../drawing/paint';
import { C } from '../drawing/palette';
import { boxOf, type Drawing } from '../drawing/raster';
import { box } from '../drawing/shapes';
import { type Animation, poseAt, timelinesOf } from './animation';
import type { Place } from './place';
import { type Pose, placeBones, type Rig, type Slot } from './rig';
import { withTrails } from './trail';

const put = (place: Place | undefined, body: string) =>
  `<g transform="matrix(${(place ?? [1, 0, 0, 1, 0, 0]).map((value) => +value.toFixed(4)).join(' ')})">${body}</g>`;

/** Undoes a bone's place at rest, so that a half can be drawn where the whole picture lies. */
const fromRest = (place: Place | undefined, slot: Place | undefined, body: string) =>
  `<g transform="translate(${(slot?.[4] ?? 0) - (place?.[4] ?? 0)} ${(slot?.[5] ?? 0) - (place?.[5] ?? 0)})">${body}</g>`;

type Pictures = Readonly<Record<string, string | null>>;

/** The figure in a pose, as the player will draw it. */
export function drawRig(rig: Rig, pose: Pose = {}, pictures: Pictures = {}, skin = 'default') {
  const places = placeBones(rig.bones, pose);
  const rest = placeBones(rig.bones, {});
  const draw = (slot: Slot) => {
    const name = pictures[slot.name] === undefined ? slot.shown : pictures[slot.name];
    const body = name ? (rig.skins?.[skin]?.[slot.name]?.[name] ?? slot.pictures[name])?.() : undefined;
    if (!body) return '';
    if (!slot.halves) return put(places[slot.bone], body);
    const halves = slot.halves.map((bone, side) =>
      put(
        places[bone],
        fromRest(rest[bone], rest[slot.bone], clip(box(side ? 0 : -900, -900, 900, 1800), body)),
      ),
    );
    const waist =
      slot.waist === undefined
        ? ''
        : put(places[slot.bone], clip(box(-900, -900, 1800, 900 + slot.waist), body));
    return halves.join('') + waist;
  };
  return rig.slots.map(draw).join('');
}

/** The figure at a moment of an animation. */
export function drawMoment(rig: Rig, animation: Animation, time: number, skin?: string) {
  const pose = poseAt(withTrails(rig, animation, timelinesOf(animation)), time);
  const pictures = Object.fromEntries(
    Object.entries(animation.show ?? {}).flatMap(([slot, changes]) => {
      const now = changes.filter(([from]) => from <= time).at(-1);
      return now ? [[slot, now[1]]] : [];
    }),
  );
  const moves = animation.order?.filter(([from]) => from <= time).at(-1)?.[1] ?? {};
  return drawRig({ ...rig, slots: reordered(rig.slots, moves) }, pose, pictures, skin);
}

/** The slots with some moved right in front of others ("" for the very front). */
export function reordered(slots: readonly Slot[], moves: Readonly<Record<string, string>>) {
  const order = slots.filter(({ name }) => moves[name] === undefined);
  const inFront = order.length;
  for (const slot of [...slots].reverse()) {
    const behind = moves[slot.name];
    if (behind === undefined) continue;
    const target = order.findIndex(({ name }) => name === behind);
    if (behind && target < 0)
      throw new Error(`${slot.name} cannot go in front of ${behind}, which moves too`);
    order.splice(behind ? target + 1 : inFront, 0, slot);
  }
  return order;
}

const MOMENTS = 8;
const SIZE = 260;

/** What a figure looks like after a share of a movement. */
type Movement = readonly [label: string, draw: (share: number) => string];

/** Eight moments of every movement, one movement a row; `still` is the figure at rest. */
export function rowsOfMoments(still: string, movements: readonly Movement[]): Drawing {
  const whole = boxOf(still) ?? { x: 0, y: 0, width: 1, height: 1 };
  const scale = (0.62 * SIZE) / Math.max(whole.width, whole.height);
  const left = -(whole.x + whole.width / 2) * scale;
  const top = -(whole.y + whole.height / 2) * scale;
  const rows = movements.map(([label, draw], row) => {
    const moments = Array.from({ length: MOMENTS }, (_, i) =>
      at(SIZE * (i + 0.5) + left, SIZE * (row + 0.5) + top, draw(i / (MOMENTS - 1)), scale),
    );
    return moments.join('') + text(8, SIZE * row + 22, label, 18, C.ink, { anchor: 'start' });
  });
  const [width, height] = [SIZE * MOMENTS, SIZE * rows.length];
  return { width, height, body: fill(box(0, 0, width, height), C.haze) + rows.join('') };
}

export const strips = (rig: Rig, animations: Readonly<Record<string, Animation>>) =>
  rowsOfMoments(
    drawRig(rig),
    Object.entries(animations).map(([name, animation]) => [
      `${name}, ${animation.seconds} s`,
      (share) => drawMoment(rig, animation, animation.seconds * share),
    ]),
  );

import { at } from '../../drawing/paint';
import { type Rig, slot } from '../../rigging/rig';

type Drawing = () => string;
/** Several pictures by name: the first one shows at rest, none if it is null. */
type Pictures = Readonly<Record<string, Drawing | null>>;
type Joint = readonly [parent: string, x: number, y: number, draw?: Drawing | Pictures];

/**
 * A rig of parts drawn on one sheet, back to front: each turns about the point of the sheet that is named with it, and
 * (x, y) becomes the figure's own (0, 0). A part without a drawing only moves others.
 */
export function jointed(x: number, y: number, parts: Readonly<Record<string, Joint>>): Rig {
  const pivots: Record<string, readonly [number, number]> = { root: [x, y] };
  for (const [name, [, px, py]] of Object.entries(parts)) pivots[name] = [px, py];
  const bones: Record<string, readonly [string, number, number]> = { root: ['', 0, 0] };
  const add = (name: string) => {
    const part = parts[name];
    if (!part || bones[name]) return;
    const [parent, px, py] = part;
    add(parent);
    const [left, top] = pivots[parent] ?? [x, y];
    bones[name] = [parent, px - left, py - top];
  };
  Object.keys(parts).forEach(add);
  const slots = Object.entries(parts).flatMap(([name, [, px, py, draw]]) => {
    if (!draw) return [];
    const named: Pictures = typeof draw === 'function' ? { [name]: draw } : draw;
    const pictures = Object.entries(named).flatMap(([picture, drawing]) =>
      drawing ? [[picture, () => at(-px, -py, drawing())] as const] : [],
    );
    const [first] = Object.entries(named);
    return slot(name, name, Object.fromEntries(pictures), { shown: first?.[1] ? first[0] : null });
  });
  return { bones, slots };
}

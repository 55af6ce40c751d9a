import { boxOf, encode, type Pixels, rasterise } from '../drawing/raster';
import { type Animation, type BoneKey, EASES, timelinesOf } from '../rigging/animation';
import { reordered, strips } from '../rigging/preview';
import type { Rig, Slot } from '../rigging/rig';
import { withTrails } from '../rigging/trail';
import { type Asset, namesType, withoutEnding } from './asset';
import { boundsOf, pack, paste } from './pack';

type Animations = Readonly<Record<string, Animation>>;

type Options = {
  animations: Animations;
  /** Skeleton units for each unit of the drawings: what the views' scales ask for. */
  scale?: number;
  /** Pixels for each unit of the drawings. */
  density?: number;
  /** Page images by the names that views know; every page but the last lists its slots. */
  pages: Readonly<Record<string, readonly string[]>>;
};

/** One picture of a slot; skins may have several of the same name. */
type Part = { path: string; skin: string; slot: Slot; name: string; draw: () => string };

/** A picture's place round its bone's pivot, in units of the drawing. */
type Box = { x: number; y: number; width: number; height: number };

const NOTHING = 'nothing'; // one clear pixel for slots that the game fills
const EMPTY: Pixels = { width: 1, height: 1, data: new Uint8Array(4) };

const round = (value: number) => +value.toFixed(2);

/** A figure on bones with all its movements. */
export function skeleton(rig: Rig, options: Options): Asset {
  const { scale = 1, density = 1, pages, animations } = options;
  const events = [
    ...new Set(Object.values(animations).flatMap((each) => each.events?.map(([, name]) => name) ?? [])),
  ];
  return {
    group: 'skeletons',
    strips: () => strips(rig, animations),
    recipe: () => JSON.stringify([rig, options, partsOf(rig).map(({ path, draw }) => [path, draw()])]),
    make: async (key, save) => {
      const parts = withSharedPaths(partsOf(rig));
      const boxes = new Map<string, Box>();
      const atlas: string[] = [];
      const urls: string[] = [];
      const left = new Set(parts);
      for (const [page, slots] of Object.entries(pages)) {
        const held = [...left].filter(({ slot }) => !slots.length || slots.includes(slot.name));
        for (const part of held) left.delete(part);
        const { pixels, regions } = drawPage(held, density, boxes);
        atlas.push(
          `${page}\n  size: ${pixels.width}, ${pixels.height}\n  filter: Linear, Linear\n  pma: false\n${regions}`,
        );
        urls.push(
          `{ name: ${JSON.stringify(page)}, url: ${save(`${withoutEnding(page)}.webp`, await encode(pixels))} }`,
        );
      }
      const file = {
        skeleton: { spine: '4.2' },
        bones: Object.entries(rig.bones).map(([name, [parent, x, y]]) => ({
          name,
          ...(parent && { parent, x: round(x * scale), y: round(-y * scale) }),
        })),
        slots: rig.slots.map(({ name, bone, shown, box, colourOf, blend }) => ({
          name,
          bone,
          ...((shown ?? box) && { attachment: shown ?? name }),
          ...(colourOf && { colorOf: colourOf }),
          ...(blend && { blend }),
        })),
        skins: ['default', ...Object.keys(rig.skins ?? {})].map((skin) => ({
          name: skin,
          attachments: attachmentsOf(
            parts.filter((part) => part.skin === skin),
            boxes,
            scale,
          ),
        })),
        events: Object.fromEntries(events.map((name) => [name, {}])),
        animations: Object.fromEntries(
          Object.entries(animations).map(([name, each]) => [name, describe(rig, each, scale)]),
        ),
      };
      const json = save(`${key}.json`, JSON.stringify(file));
      const names = [
        Object.keys(animations),
        Object.keys(rig.skins ?? {}),
        rig.slots.map(({ name }) => name),
        events,
      ];
      return `{ json: ${json}, atlas: ${save(`${key}.atlas`, atlas.join('\n'))}, pages: [${urls}] } as Skeleton<${names.map(namesType)}>`;
    },
  };
}

function partsOf(rig: Rig): Part[] {
  const own = rig.slots.flatMap((slot) =>
    slot.box
      ? { path: NOTHING, skin: 'default', slot, name: slot.name, draw: () => '' }
      : Object.entries(slot.pictures).map(([name, draw]) => ({
          path: `${slot.name}/${name}`,
          skin: 'default',
          slot,
          name,
          draw,
        })),
  );
  const skins = Object.entries(rig.skins ?? {}).flatMap(([skin, slots]) =>
    Object.entries(slots).flatMap(([slotName, pictures]) => {
      const slot = rig.slots.find(({ name }) => name === slotName);
      if (!slot) throw new Error(`The skin ${skin} dresses a slot that is not there: ${slotName}`);
      return Object.entries(pictures).map(([name, draw]) => ({
        path: `${skin}/${slotName}/${name}`,
        skin,
        slot,
        name,
        draw,
      }));
    }),
  );
  return [...own, ...skins];
}

/** Equal drawings, such as the things that either hand may hold, share a place on the page. */
function withSharedPaths(parts: readonly Part[]) {
  const paths = new Map<string, string>();
  return parts.map((part) => {
    const text = `${part.slot.halves}${part.draw()}`;
    const path = paths.get(text) ?? part.path;
    paths.set(text, path);
    return { ...part, path };
  });
}

/** Draws every part alone, as big as it is, and remembers where it lies. */
function drawPage(parts: readonly Part[], density: number, boxes: Map<string, Box>) {
  const paths = new Map(parts.map((part) => [part.path, part]));
  const pictures = [...paths.values()].map(({ path, slot, draw }) => {
    if (path === NOTHING)
      return { path, width: 1, height: 1, picture: EMPTY, part: { x: 0, y: 0, width: 1, height: 1 } };
    const body = draw();
    const found = boxOf(body);
    if (!found) throw new Error(`Nothing to see in ${path}`);
    const reach = Math.max(-found.x, found.x + found.width); // halves are cut in the middle
    const box = slot.halves ? { ...found, x: -reach, width: 2 * reach } : found;
    const picture = rasterise({ ...box, body }, density);
    // markings that a clip cuts off count in the drawing's box, but not here
    const part = slot.halves
      ? { x: 0, y: 0, width: picture.width, height: picture.height }
      : boundsOf(picture);
    boxes.set(path, {
      x: box.x + part.x / density,
      y: box.y + part.y / density,
      width: part.width / density,
      height: part.height / density,
    });
    return { path, picture, part, width: part.width, height: part.height };
  });
  const { placed, width, height } = pack(pictures);
  const pixels: Pixels = { width, height, data: new Uint8Array(width * height * 4) };
  const regions = placed.map(({ path, picture, part, x, y }) => {
    paste(pixels, picture, part, x, y);
    return `${path}\n  bounds: ${x}, ${y}, ${part.width}, ${part.height}`;
  });
  return { pixels, regions: regions.join('\n') };
}

function attachmentsOf(parts: readonly Part[], boxes: ReadonlyMap<string, Box>, scale: number) {
  const attachments: Record<string, Record<string, unknown>> = {};
  for (const { path, slot, name } of parts) {
    const [left, top, wide, high] = slot.box ?? [0, 0, 1, 1];
    const { x, y, width, height } = boxes.get(path) ?? { x: left, y: top, width: wide, height: high };
    attachments[slot.name] = {
      ...attachments[slot.name],
      [name]: {
        ...(path !== name && { path }),
        x: round((x + width / 2) * scale),
        y: round(-(y + height / 2) * scale),
        width: round(width * scale),
        height: round(height * scale),
        ...(slot.halves && { halves: slot.halves }),
        ...(slot.waist !== undefined && { waist: round((slot.waist - y) * scale) }),
      },
    };
  }
  return attachments;
}

function describe(rig: Rig, animation: Animation, scale: number) {
  const timelines = withTrails(rig, animation, timelinesOf(animation));
  const bones = Object.entries(timelines).map(([bone, keys]) => [
    bone,
    {
      ...timeline('rotate', keys, ({ rot }) => ({ value: -rot })),
      ...timeline('translate', keys, ({ x, y }) => ({ x: x * scale, y: -y * scale })),
      ...timeline('scale', keys, ({ sx, sy }) => ({ x: sx, y: sy }), 1),
    },
  ]);
  const show = Object.entries(animation.show ?? {}).map(([slot, changes]) => [
    slot,
    { attachment: changes.map(([time, name]) => ({ time, name })) },
  ]);
  return {
    bones: Object.fromEntries(bones),
    ...(show.length && { slots: Object.fromEntries(show) }),
    ...(animation.order && {
      drawOrder: animation.order.map(([time, moves]) => ({ time, offsets: offsets(rig.slots, moves) })),
    }),
    ...(animation.events && {
      events: animation.events.map(([time, name, values]) => ({ time, name, ...values })),
    }),
  };
}

type Values = Record<string, number>;

/** One channel of a bone's keys, or nothing where it never leaves its place at rest. */
function timeline(
  channel: string,
  all: readonly BoneKey[],
  read: (value: BoneKey['value']) => Values,
  rest = 0,
) {
  const isSame = (a?: BoneKey, b?: BoneKey) => {
    const [from, to] = [a && read(a.value), b && read(b.value)];
    return (
      !from || !to || Object.keys(from).every((name) => Math.abs((from[name] ?? 0) - (to[name] ?? 0)) < 0.001)
    );
  };
  if (all.every((key, i) => isSame(all[i - 1], key))) {
    const still = Object.entries(all[0] ? read(all[0].value) : {});
    if (still.every(([, value]) => Math.abs(value - rest) < 0.001)) return {};
    return { [channel]: [Object.fromEntries(still)] };
  }
  // what stands still needs a key only where it begins and ends to do so; before its first key a bone is at rest
  const keys = all.filter((key, i) => i === 0 || !isSame(all[i - 1], key) || !isSame(key, all[i + 1]));
  const list = keys.map((key, i) => {
    const values = read(key.value);
    const next = keys[i + 1];
    const given = Object.entries({ time: key.time, ...values }).map(
      ([name, value]) => [name, +value.toFixed(3)] as const,
    );
    return {
      ...Object.fromEntries(given.filter(([name, value]) => value !== (name === 'time' ? 0 : rest))),
      ...(next && !isSame(key, next) && curve(key.time, next, values, read(next.value))),
    };
  });
  return { [channel]: list };
}

function curve(time: number, next: BoneKey, from: Values, to: Values) {
  if (next.ease === 'even') return {};
  if (next.ease === 'jump') return { curve: 'stepped' };
  const [x1, y1, x2, y2] = EASES[next.ease];
  const along = (share: number) => time + (next.time - time) * share;
  const points = Object.entries(from).flatMap(([name, start]) => {
    const way = (to[name] ?? 0) - start;
    return [along(x1), start + way * y1, along(x2), start + way * y2];
  });
  return { curve: points.map((value) => +value.toFixed(2)) };
}

/** How many places each moved slot goes forward. */
function offsets(slots: readonly Slot[], moves: Readonly<Record<string, string>>) {
  const order = reordered(slots, moves);
  return slots.flatMap((slot, i) =>
    moves[slot.name] === undefined ? [] : { slot: slot.name, offset: order.indexOf(slot) - i },
  );
}

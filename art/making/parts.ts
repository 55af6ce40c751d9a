import { boxOf, type Drawing, type Pixels, rasterise } from '../drawing/raster';
import { apply, HERE, move, type Place, placeOf, stretch, within } from '../rigging/place';
import { boundsOf, pack, paste } from './pack';

/** Something that looks the same wherever a drawing has it, and how it lies there. */
type Part = { body: string; place: Place };

const TAG = /<(\/?)(\w+)([^>]*?)(\/?)>/g;
const ONLY_MOVES = /^ transform="([^"]*)"$/;

/** Takes apart the groups that only move what they hold. */
function partsOf(svg: string, place = HERE): Part[] {
  const parts: Part[] = [];
  let rest = '';
  const addRest = () => {
    if (rest) parts.push({ body: rest, place });
    rest = '';
  };
  let depth = 0;
  let outermost = { start: 0, inside: 0, transform: '' };
  for (const { index, 0: tag, 1: isEnd, 2: name, 3: attributes = '', 4: isWhole } of svg.matchAll(TAG)) {
    if (depth === 0) {
      const transform = name === 'g' ? (ONLY_MOVES.exec(attributes)?.[1] ?? '') : '';
      outermost = { start: index, inside: index + tag.length, transform };
    }
    if (!isWhole) depth += isEnd ? -1 : 1;
    if (depth > 0) continue;
    const { start, inside, transform } = outermost;
    if (transform) {
      addRest();
      parts.push(...partsOf(svg.slice(inside, index), within(place, placeOf(transform))));
    } else rest += svg.slice(start, index + tag.length);
  }
  addRest();
  return parts;
}

/** Parts are drawn somewhat finer than they are shown: turned and moved by half a pixel they stay as sharp. */
const FINER = 1.3;
const sizeIn = ([a, b, c, d]: Place) => Math.max(Math.hypot(a, b), Math.hypot(c, d));

type Picture = {
  pixels: Pixels;
  part: { x: number; y: number; width: number; height: number };
  place: Place;
};

/** Draws a part alone. Its place leads from the pixels of the trimmed picture to the drawing. */
function drawPart(body: string, density: number): Picture | undefined {
  const box = boxOf(body);
  if (!box) return undefined;
  const pixels = rasterise({ ...box, body }, density);
  const part = boundsOf(pixels);
  const unit = stretch(box.width / pixels.width, box.height / pixels.height);
  return { pixels, part, place: within(within(move(box.x, box.y), unit), move(part.x, part.y)) };
}

/** How a part lies on the frame, in whole pixels of it. */
function cornersOf({ part: { width, height } }: Picture, place: Place) {
  const corners = [
    [0, 0],
    [width, 0],
    [0, height],
    [width, height],
  ] as const;
  return corners.map((corner) => apply(place, corner));
}

const rounded = ([a, b, c, d, x, y]: Place) => [
  ...[a, b, c, d].map((value) => +value.toFixed(4)),
  ...[x, y].map((value) => +value.toFixed(2)),
];

/**
 * A sheet that the browser puts together: its image holds each part once, its list says what lies where. A figure of a
 * hundred frames is so a few kilobytes.
 */
export function sheetOfParts(frames: Record<string, () => Drawing>, density: number) {
  const drawings = new Map<string, { names: string[]; drawing: Drawing; parts: Part[] }>();
  for (const [name, draw] of Object.entries(frames)) {
    const drawing = draw();
    const text = JSON.stringify(drawing);
    const same = drawings.get(text);
    if (same) same.names.push(name);
    else drawings.set(text, { names: [name], drawing, parts: partsOf(drawing.body) });
  }

  const sizes = new Map<string, number>();
  for (const { body, place } of [...drawings.values()].flatMap(({ parts }) => parts))
    sizes.set(body, Math.max(sizes.get(body) ?? 0, sizeIn(place)));
  const pictures = new Map<string, Picture & { index: number }>();
  for (const [body, size] of sizes) {
    const picture = drawPart(body, density * FINER * size);
    if (picture) pictures.set(body, { ...picture, index: pictures.size });
  }

  const boxes = [...drawings.values()].map(({ names, drawing, parts }) => {
    const { x = 0, y = 0, width, height } = drawing;
    const whole = { w: Math.round(width * density), h: Math.round(height * density) };
    const onFrame = within(stretch(density), move(-x, -y));
    const layers = parts.flatMap(({ body, place }) => {
      const picture = pictures.get(body);
      return picture ? { picture, place: within(within(onFrame, place), picture.place) } : [];
    });
    const corners = layers.flatMap(({ picture, place }) => cornersOf(picture, place));
    const range = (axis: 0 | 1, most: number) => {
      const values = corners.map((corner) => corner[axis]);
      const from = Math.max(0, Math.floor(Math.min(...values)));
      return [from, Math.max(1, Math.min(most, Math.ceil(Math.max(...values))) - from)] as const;
    };
    const [left, wide] = corners.length ? range(0, whole.w) : [0, 1];
    const [top, high] = corners.length ? range(1, whole.h) : [0, 1];
    return { names, whole, layers, left, top, width: wide, height: high };
  });

  const { placed, width, height } = pack(boxes, 4);
  const list: Record<string, unknown> = {};
  const drawn = placed.map(({ names, whole, layers, left, top, x, y, width: w, height: h }) => {
    const frame = { x, y, w, h };
    const trim = { trimmed: true, spriteSourceSize: { ...frame, x: left, y: top }, sourceSize: whole };
    for (const name of names) list[name] = { frame, ...trim };
    const onSheet = move(x - left, y - top);
    return {
      frame: [x, y, w, h],
      layers: layers.map(({ picture, place }) => [picture.index, ...rounded(within(onSheet, place))]),
    };
  });

  const onImage = pack(
    [...pictures.values()].map((picture) => ({
      picture,
      width: picture.part.width,
      height: picture.part.height,
    })),
  );
  const pixels: Pixels = {
    width: onImage.width,
    height: onImage.height,
    data: new Uint8Array(onImage.width * onImage.height * 4),
  };
  const parts: number[][] = [];
  for (const { picture, x, y, width, height } of onImage.placed) {
    paste(pixels, picture.pixels, picture.part, x, y);
    parts[picture.index] = [x, y, width, height];
  }
  return { list, pixels, build: { size: [width, height], parts, drawn } };
}

import { boxOf, type Drawing, type Pixels, rasterise } from '../drawing/raster';
import { apply, HERE, move, type Place, placeOf, stretch, within } from '../rigging/place';
import { boundsOf, pack, paste } from './pack';

/** An outline beyond which nothing shows. */
type Clip = { d: string; place: Place };
/** Something that looks the same wherever a drawing has it, and how it lies there. */
type Part = { body: string; place: Place; clip?: Clip };

const TAG = /<(\/?)(\w+)([^>]*?)(\/?)>/g;

/** The outermost elements of a drawing, each with what it holds. */
function elementsOf(svg: string) {
  const elements: { start: string; inside: string; whole: string }[] = [];
  let depth = 0;
  let [from, inside] = [0, 0];
  for (const { index, 0: tag, 1: isEnd, 4: isWhole } of svg.matchAll(TAG)) {
    const to = index + tag.length;
    if (depth === 0) [from, inside] = [index, to];
    if (!isWhole) depth += isEnd ? -1 : 1;
    if (depth > 0) continue;
    const whole = svg.slice(from, to);
    elements.push({ start: svg.slice(from, inside), inside: svg.slice(inside, index), whole });
  }
  return elements;
}

const MOVED = /^<g transform="([^"]*)">/;
const OUTLINE = /^<clipPath id="(\w+)"><path d="([^"]*)"\/><\/clipPath>$/;

/** Takes apart the groups that only move or clip what they hold. */
function partsOf(svg: string, place = HERE, clip?: Clip): Part[] {
  const parts: Part[] = [];
  let rest = '';
  const addRest = () => {
    for (const [, id = ''] of rest.matchAll(/url\(#(\w+)\)/g))
      if (!rest.includes(`id="${id}"`))
        throw new Error('A part has its colour or its mask outside its group');
    if (rest) parts.push({ body: rest, place, clip });
    rest = '';
  };
  const elements = elementsOf(svg);
  for (let i = 0; i < elements.length; i += 1) {
    const { start = '', inside = '', whole = '' } = elements[i] ?? {};
    const clipped = elements[i + 1];
    const [, id, d] = OUTLINE.exec(whole) ?? [];
    const [, transform] = MOVED.exec(start) ?? [];
    if (transform) {
      addRest();
      parts.push(...partsOf(inside, within(place, placeOf(transform)), clip));
    } else if (d && !clip && clipped?.start === `<g clip-path="url(#${id})">` && MOVED.test(clipped.inside)) {
      addRest();
      parts.push(...partsOf(clipped.inside, place, { d, place }));
      i += 1;
    } else rest += whole;
  }
  addRest();
  return parts;
}

/** Parts are drawn somewhat finer than they are shown: turned and moved by half a pixel they stay as sharp. */
const FINER = 1.15;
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
    const layers = parts.flatMap(({ body, place, clip }) => {
      const picture = pictures.get(body);
      if (!picture) return []; // nothing to see
      const onPicture = within(within(onFrame, place), picture.place);
      return { picture, place: onPicture, clip: clip && { ...clip, place: within(onFrame, clip.place) } };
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
      layers: layers.map(({ picture, place, clip }) => [
        picture.index,
        ...rounded(within(onSheet, place)),
        ...(clip ? [clip.d, ...rounded(within(onSheet, clip.place))] : []),
      ]),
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
  return {
    list,
    pixels,
    build: { size: [width, height], parts, drawn },
  };
}

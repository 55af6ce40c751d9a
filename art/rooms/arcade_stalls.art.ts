import { at, clip, fill, shape, stroke } from '../drawing/paint';
import { C, mix } from '../drawing/palette';
import { box, oval } from '../drawing/shapes';
import type { Art } from '../making/asset';
import { image } from '../making/image';
import { islands, SURFACE, sky, water, waves } from './turtle_knock/scenery';
import { bather } from './turtle_knock/turtle';

const [WIDTH, HEIGHT] = [300, 380];
/** What is seen through the window, and where. */
const WINDOW = { x: 30, y: 92, width: 240, height: 180 };
const SCALLOPS = 7;

/** An awning in two colours, with a wavy edge. */
function awning(colour: string) {
  const width = (WIDTH - 16) / SCALLOPS;
  const scallop = (i: number) => `M${8 + i * width} 20h${width}V92a${width / 2} 17 0 0 1 ${-width} 0Z`;
  const stripes = Array.from({ length: SCALLOPS }, (_, i) => i);
  const coloured = stripes.filter((i) => i % 2 === 0);
  const whole = `${box(8, 14, WIDTH - 16, 60, 8)}${stripes.map(scallop).join('')}`;
  return (
    at(0, 6, fill(whole, C.dusk, 0.18)) +
    shape(whole, C.white, 6, { line: 8 }) +
    fill(coloured.map(scallop).join(''), colour) +
    fill(box(8, 14, WIDTH - 16, 14, 7), mix(colour, C.dusk, 0.25))
  );
}

const window = box(WINDOW.x, WINDOW.y, WINDOW.width, WINDOW.height, 6);

/** A stall at the fair: board for its name below, awning above. */
const stall = (colour: string, inside: string) =>
  [
    fill(oval(WIDTH / 2, HEIGHT - 8, WIDTH / 2 - 10, 9), C.dusk, 0.16),
    shape(box(16, 60, WIDTH - 32, HEIGHT - 74, 10), C.earth, 8, { line: 8 }),
    clip(window, inside),
    stroke(window, mix(C.earth, C.dusk, 0.6), 5),
    shape(box(6, 276, WIDTH - 12, 20, 8), C.cream, 5, { line: 7 }),
    awning(colour),
  ].join('');

/** The lagoon, and who waits there to be knocked in. */
const lagoon = () =>
  at(
    -60,
    -250,
    sky() +
      at(0, 317, islands(), 0.9) +
      at(0, SURFACE, water(600)) +
      at(212, 492, bather('green', 'tempted', 1.2), 0.34),
  ) + at(0, 226, fill('M0 6H400V300H0Z', '#30b6fc', 0.85) + waves());

/** Shutters, down. */
const shutter = (colour: string) =>
  fill(window, mix(colour, C.white, 0.45)) +
  Array.from({ length: 9 }, (_, i) =>
    fill(`M0 ${WINDOW.y + 20 * i + 15}H${WIDTH}v5H0Z`, mix(colour, C.dusk, 0.2), 0.45),
  ).join('') +
  shape(box(WIDTH / 2 - 22, WINDOW.y + WINDOW.height - 18, 44, 10, 5), C.gold, 3, { line: 5 });

const picture = (colour: string, inside: () => string) =>
  image(WIDTH, HEIGHT, () => stall(colour, inside()), { density: 2 });
const closed = (colour: string) => picture(colour, () => shutter(colour));

export default {
  'stallTurtleKnock.png': picture(C.blue, lagoon),
  'stallCoral.png': closed(C.coral),
  'stallGold.png': closed(C.gold),
  'stallLeaf.png': closed(C.leaf),
  'stallPurple.png': closed(C.purple),
} satisfies Art;

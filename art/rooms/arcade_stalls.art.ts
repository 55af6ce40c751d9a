import { eyes, mouth } from '../drawing/figures/face';
import { penguin } from '../drawing/figures/penguin';
import { at, clip, fill, flip, glow, pair, shape, soft, stroke } from '../drawing/paint';
import { C, lineOf, mix } from '../drawing/palette';
import { pencil } from '../drawing/scenery';
import { box, leaf, oval, pebble } from '../drawing/shapes';
import type { Art } from '../making/asset';
import { image } from '../making/image';
import { islands, SURFACE, sky, water, waves } from './turtle_knock/scenery';
import { bather } from './turtle_knock/turtle';

const [WIDTH, HEIGHT] = [300, 380];
/** What is seen through the window, and where. */
const WINDOW = { x: 30, y: 92, width: 240, height: 180 };
const SCALLOPS = 7;
const LAMP = '#FFE9A0';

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

/** A stage behind a curtain that somebody has already drawn aside a little. */
function rehearsal(colour: string, player: string) {
  const { x, y, width, height } = WINDOW;
  const [left, right, foot] = [x, x + width, y + height];
  const half = `M${left - 20} ${y}H${left + 68}Q${left + 62} ${y + 86} ${left + 20} ${y + 122}Q${left + 34} ${y + 150} ${left + 30} ${foot}H${left - 20}Z`;
  const folds = `M${left + 22} ${y}Q${left + 22} ${y + 70} ${left + 6} ${y + 118}M${left + 46} ${y}Q${left + 42} ${y + 78} ${left + 13} ${y + 120}`;
  const curtain =
    soft(half, colour, 6) +
    stroke(folds, mix(colour, C.dusk, 0.28), 4, 0.6) +
    soft(box(left - 6, y + 114, 32, 12, 6), C.gold, 3);
  return [
    fill(window, mix(colour, C.dusk, 0.62)),
    glow(WIDTH / 2, y + 90, 130, '#FFF3C8', 0.85),
    at(WIDTH / 2, foot, player),
    curtain,
    at(
      left + right,
      0,
      flip(() => curtain),
    ),
  ].join('');
}

const sheep = () => {
  const wool =
    [-62, -30, 4, 38, 66].map((x, i) => oval(x, -150 + Math.abs(i - 2) * 12, 32)).join('') +
    pebble(0, -160, 176, 190, 0.6);
  return (
    pair(() => shape(leaf(0, 0, 62, 34, -74), '#8A6A78', 5, { line: 7 }), 52, -106) +
    shape(wool, '#FFF9EE', 9, { line: 8 }) +
    shape(pebble(0, -128, 104, 112, 0.5), '#8A6A78', 7, { line: 7 }) +
    shape(oval(-20, -128, 20) + oval(6, -134, 24) + oval(28, -126, 18), '#FFF9EE', 5, { line: 0 }) +
    eyes(0, -84, 40, '#8A6A78', { look: [-0.4, -0.2] }) +
    mouth(0, -48, 24)
  );
};

/** They stand one on another, and the one on top can see already. */
const blocks = () =>
  [
    [0, -46, -2, C.blue],
    [8, -100, 4, C.coral],
    [-4, -156, -5, C.leaf],
  ]
    .map(([x, y, turn, colour]) =>
      at(
        Number(x),
        Number(y),
        shape(box(-38, 0, 76, 54, 9), String(colour), 6, { line: 7 }),
        1,
        Number(turn),
      ),
    )
    .join('') + at(-2, -128, eyes(0, 0, 32, C.leaf, { look: [0.4, 0.2] }) + mouth(0, 16, 16), 1, -5);

/** A butterfly that was a caterpillar a moment ago. */
const butterfly = () =>
  pair(
    () =>
      shape(leaf(0, 0, 104, 84, -56), C.orange, 7, { line: 7, inside: fill(oval(-50, -36, 20), C.gold) }) +
      shape(leaf(0, 6, 74, 62, -116), C.coral, 6, { line: 7 }),
    8,
    -88,
  ) +
  stroke('M-8 -136Q-14 -166 -32 -170M8 -136Q14 -166 32 -170', lineOf(C.purple), 6) +
  shape(pebble(0, -92, 30, 92, 0.4), '#B48CE0', 5, { line: 7 }) +
  shape(pebble(0, -144, 66, 62, 0.55), '#B48CE0', 6, { line: 7 }) +
  eyes(0, -116, 28, C.purple, { look: [-0.3, 0.2] }) +
  mouth(0, -97, 16);

/** Its player waits behind a card on which the page writes when it begins. */
const waiting = (colour: string, player: () => string) =>
  image(
    WIDTH,
    HEIGHT,
    () =>
      stall(colour, rehearsal(colour, player())) +
      shape(box(42, 226, WIDTH - 84, 50, 8), '#FFFDF4', 5, { line: 7, lit: 0 }),
    { density: 2 },
  );

/** Pencils that stand between the stalls, with flags and lamps from one to the next. */
const POSTS = [C.orange, C.purple, '#8FC7E8', C.coral, C.gold];
const FLAGS = [C.coral, C.gold, '#8FC7E8', C.purple, C.leaf];
const [STEP, EDGE, ROPE, SAG] = [220, 20, 50, 66];
function garland() {
  const postAt = (i: number) => EDGE + i * STEP;
  const bows = POSTS.slice(1).map((_, i) => {
    const x = postAt(i);
    const hung = [0.14, 0.32, 0.5, 0.68, 0.86].map((t, k) => {
      const [hx, hy] = [x + t * STEP, ROPE + SAG * 4 * t * (1 - t)];
      const flag = `M${hx - 17} ${hy}H${hx + 17}L${hx} ${hy + 38}Z`;
      return k % 2
        ? shape(oval(hx, hy + 13, 9, 11), LAMP, 3, { line: 5 })
        : shape(flag, FLAGS[(i * 3 + k / 2) % FLAGS.length] ?? C.gold, 4, { line: 5 });
    });
    return (
      stroke(`M${x} ${ROPE}Q${x + STEP / 2} ${ROPE + SAG * 2} ${x + STEP} ${ROPE}`, '#8A5A50', 4) +
      hung.join('')
    );
  });
  return POSTS.map((colour, i) => pencil(postAt(i), 396, 360, colour)).join('') + bows.join('');
}

/** What can be played is lit. */
const lamps = () =>
  Array.from({ length: SCALLOPS - 1 }, (_, i) =>
    shape(oval(8 + ((WIDTH - 16) / SCALLOPS) * (i + 1), 104, 8, 9), LAMP, 3, { line: 5 }),
  ).join('');

export default {
  'stallTurtleKnock.png': image(WIDTH, HEIGHT, () => stall(C.blue, lagoon()) + lamps(), { density: 2 }),
  'stallCoral.png': waiting(C.coral, () => at(0, -42, sheep(), 0.66)),
  'stallGold.png': waiting(C.gold, () => at(0, -4, blocks(), 0.94)),
  'stallLeaf.png': waiting(C.leaf, () => at(0, 10, penguin({ look: [0.3, -0.2] }), 0.43)),
  'stallPurple.png': waiting(C.purple, () => at(0, -14, butterfly(), 0.8)),
  'garland.png': image(2 * EDGE + 4 * STEP, 400, garland, { density: 1.25 }),
} satisfies Art;

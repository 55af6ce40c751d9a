// A theatre at the bottom of the sea: jellyfish for chandeliers, a necklace to hang the cards on, a shell for a stage.
import { at, clip, draw, fade, fill, flip, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { hill } from '../../drawing/scenery';
import { oval, pebble } from '../../drawing/shapes';
import { fan } from './shells';

const VELVET = '#A4527F';
const GLOW = '#FFE9B0';

/** Two lights, to fill with: the lamps' and the stage's. */
const lights = () =>
  [
    ['lamp', GLOW, 0.55],
    ['stage', '#8FE0E8', 0.6],
  ]
    .map(
      ([id, colour, strength]) =>
        `<radialGradient id="${id}"><stop stop-color="${colour}" stop-opacity="${strength}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>`,
    )
    .join('');

/** A jellyfish that sleeps and shines; (0, 0) is the top of its bell. */
function jellyfish(colour: string) {
  const strand = (x: number, length: number, sway: number) =>
    stroke(
      `M${x} 66Q${x + sway} ${66 + length * 0.5} ${x} ${66 + length}`,
      mix(colour, C.white, 0.3),
      5,
      0.8,
    ) + fill(oval(x, 72 + length, 6.5), '#FDF6EE');
  return [
    fill(oval(0, 56, 170, 150), 'url(#lamp)'),
    strand(-40, 44, -10) + strand(-14, 66, 8) + strand(14, 66, -8) + strand(40, 44, 10),
    soft(
      `${pebble(0, 0, 124, 82, 0.62, 0.9)}${[-46, -16, 16, 46].map((x) => oval(x, 72, 17, 11)).join('')}`,
      colour,
      8,
    ),
    fill(pebble(0, 12, 84, 46, 0.6), mix(colour, C.white, 0.48)),
    stroke('M-30 46Q-21 56 -12 46M12 46Q21 56 30 46M-6 58Q0 63 6 58', mix(colour, C.dusk, 0.6), 4),
  ].join('');
}

function curtain() {
  const folds = [0, 34, 68, 102, 136]
    .map((x, i) =>
      fill(
        `M${x - 6} 0H${x + 12}Q${30 + x * 0.35} 380 ${4 + x * 0.3} 440H${-6 + x * 0.3}Q${x * 0.3} 300 ${x - 6} 0Z`,
        i % 2 ? C.dusk : C.white,
        0.1,
      ),
    )
    .join('');
  const drape = 'M-20 -10H176C176 190 140 340 72 452H-20Z';
  const fall = 'M-20 440H70C110 540 112 620 104 700Q84 712 66 700Q44 714 22 702Q2 714 -20 702Z';
  return (
    soft(fall, mix(VELVET, C.dusk, 0.1), 8) +
    clip(fall, stroke('M24 452Q52 560 44 710M50 452Q88 560 84 710M-2 452Q10 560 4 710', C.dusk, 5, 0.16)) +
    soft(drape, VELVET, 9) +
    clip(drape, folds) +
    stroke('M-10 446Q40 458 76 442', C.gold, 13) +
    fill(oval(76, 446, 11), '#FDF6EE')
  );
}

const pearls = (y: number) =>
  Array.from({ length: 66 }, (_, i) => {
    const x = 120 + i * 16;
    return fill(oval(x, y, 7.5), '#E9DCEB') + fill(oval(x - 2, y - 2, 3), C.white);
  }).join('');

const coin = (x: number, y: number, tone = 0) => soft(oval(x, y, 20, 8.5), mix(C.gold, C.orange, tone), 3);
const ring = (x: number, y: number, stone: string) =>
  stroke(oval(x, y, 15, 13), '#E0A93A', 6) +
  soft(`M${x - 11} ${y - 20}L${x} ${y - 32}L${x + 11} ${y - 20}L${x} ${y - 8}Z`, stone, 3);

/** Coins in rows, a crown on top: polished and put away in the corner. */
function jewellery() {
  const crown = 'M-52 0L-62 -54L-32 -30L0 -66L32 -30L62 -54L52 0Z';
  const rows = [3, 4, 6, 7].map((count, row) =>
    Array.from({ length: count }, (_, i) =>
      coin(
        (i - (count - 1) / 2) * 34 + ((row * 7) % 5),
        -54 + row * 15 + ((i * 5) % 4),
        ((i + row) % 3) * 0.16,
      ),
    ).join(''),
  );
  return [
    fill(oval(14, 2, 150, 12), C.dusk, 0.18),
    fill(pebble(0, -62, 236, 68, 0.7), '#D99A34'),
    rows[0],
    at(
      4,
      -54,
      soft(crown, C.gold, 6) +
        fill(oval(-62, -56, 7) + oval(0, -68, 8) + oval(62, -56, 7), '#FDF6EE') +
        fill(oval(0, -16, 9), C.coral) +
        fill(oval(-28, -13, 6) + oval(28, -13, 6), C.blue),
      0.9,
      7,
    ),
    rows.slice(1).join(''),
    ring(138, -12, C.coral),
  ].join('');
}

/** 1280 by 768. */
export function background() {
  const water = fade('#1F7397', '#123F68', 0, 768);
  const stage = fan(206, 9, 172, 0.92);
  const shellColour = '#8C8BC8';
  const pelmet = Array.from({ length: 12 }, (_, i) => {
    const { outline, seams } = fan(62, 5, 150);
    return at(
      -8 + i * 118,
      -8,
      `<g transform="scale(1 -1)">${fill(outline, mix(VELVET, C.white, i % 2 ? 0.16 : 0.08))}${stroke(seams, C.dusk, 3, 0.14)}</g>`,
    );
  }).join('');
  return [
    water.def + fill('M0 0H1280V768H0Z', water.url),
    lights() + fill(oval(640, 390, 640, 420), 'url(#stage)'),
    [320, 960].map((x) => stroke(`M${x} 0V64`, C.gold, 4, 0.7)).join('') +
      stroke('M640 0V56', C.gold, 4, 0.7),
    at(320, 62, jellyfish('#E08FB4'), 0.8) +
      at(960, 62, jellyfish('#8FB0E8'), 0.8) +
      at(640, 54, jellyfish('#F0B47C'), 0.96),
    hill('-40,640 260,622 640,640 980,620 1320,640', '#DDC9A2', '#9A8472'),
    at(
      640,
      640,
      draw({ d: stage.outline, colour: shellColour, size: 8, line: 0, lit: 0.34, shade: 0 }) +
        stroke(stage.seams, mix(shellColour, C.dusk, 0.24), 5, 0.7),
    ),
    fill(oval(640, 636, 216, 31), mix(shellColour, C.dusk, 0.3)) +
      fill(oval(640, 627, 216, 28), mix(shellColour, C.white, 0.25)),
    fill(oval(648, 622, 70, 9), C.dusk, 0.25),
    pearls(250),
    curtain() + at(1280, 0, flip(curtain)),
    pelmet,
    at(1104, 750, jewellery()),
    [30, 62, 94, 46, 78].map((x, i) => coin(x, 744 - (i > 2 ? 12 : 0), (i % 3) * 0.16)).join('') +
      ring(120, 738, '#5FC7E8'),
  ].join('');
}

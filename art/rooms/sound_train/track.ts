// The line runs through a meadow with a hedge behind it. Its sleepers are pencils: one sees the end of each.
// 1280 by 244: the right end goes on at the left.
import { clip, fade, fill, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { bush, tuft } from '../../drawing/scenery';
import { box, curve, oval, type Point } from '../../drawing/shapes';
import { many } from '../../drawing/valley';

const WIDTH = 1280;
const HEIGHT = 244;
/** The wheels of the train stand at this height. */
const RAIL = 193;
const LEADS = [C.coral, C.gold, C.blue, C.purple, C.leaf, C.orange, C.denim, C.sprout];

/** A line with so many whole waves from end to end. */
const waves = (y: number, height: number, count: number, shift = 0) => {
  const points = Array.from({ length: 37 }, (_, i): Point => {
    const x = (i - 2) * 40;
    return [x, y + height * Math.sin((x / WIDTH) * 2 * Math.PI * count + shift)];
  });
  return curve(points);
};
const down = (line: string) => `${line}V${HEIGHT + 40}H-80Z`;

const sleeper = (x: number, i: number) => {
  const end = RAIL + 14;
  const lead = LEADS[i % LEADS.length] ?? C.gold;
  return (
    fill(`M${x - 11} ${RAIL - 26}H${x + 11}L${x + 14} ${end}H${x - 14}Z`, '#B98960') +
    fill(`M${x - 4} ${RAIL - 26}H${x + 4}L${x + 5} ${end}H${x - 5}Z`, C.white, 0.16) +
    fill(
      `M${x - 8} ${end - 1}H${x + 8}L${x + 15} ${end + 10}L${x + 8} ${end + 21}H${x - 8}L${x - 15} ${end + 10}Z`,
      '#F7E2B8',
    ) +
    fill(oval(x, end + 10, 5), mix(lead, C.earth, 0.12))
  );
};

const rail = (y: number, height: number) =>
  fill(`M0 ${y}H${WIDTH}v${height}H0Z`, '#E4ECF5') +
  fill(`M0 ${y + height}H${WIDTH}v${height * 0.8}H0Z`, '#8595B8');

export function track() {
  const hedge = fade('#86CFA0', '#5FB57C', 20, 70);
  const meadow = fade('#A3DD7D', '#6DBB5E', 46, 170);
  const bed = fade('#E6CFA0', '#CBAA7A', RAIL - 40, HEIGHT);
  const edge = waves(54, 5, 2);
  const stones = Array.from({ length: 32 }, (_, i) =>
    oval(i * 40, RAIL - 22 + ((i * 29) % 54), 5 + ((i * 7) % 4), 3),
  ).join('');
  const drawn = [
    many('150,46,.42 214,48,.32 560,44,.4 934,46,.44 1000,48,.3', (x, y, s) => bush(x, y, s, '#74C48D')),
    hedge.def + fill(down(waves(34, 4, 5, 1)), hedge.url),
    meadow.def + fill(down(edge), meadow.url) + stroke(edge, '#D3F2BC', 5, 0.8),
    many('90,100,.7 372,124,.8 640,92,.62 880,128,.8 1130,104,.7', (x, y, s) => tuft(x, y, s, '#78C164')),
    bed.def + fill(down(waves(RAIL - 36, 2, 7)), bed.url) + fill(stones, '#A98A62', 0.4),
    Array.from({ length: 32 }, (_, i) => sleeper(20 + i * 40, i)).join(''),
    fill(`M0 ${RAIL - 10}H${WIDTH}v5H0Z`, C.dusk, 0.14) + rail(RAIL - 18, 4),
    fill(`M0 ${RAIL + 10}H${WIDTH}v6H0Z`, C.dusk, 0.16) + rail(RAIL, 6),
  ];
  return clip(box(0, 0, WIDTH, HEIGHT), drawn.join(''));
}

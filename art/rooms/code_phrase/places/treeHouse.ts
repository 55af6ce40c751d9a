import { fill, soft, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { ground } from '../../../drawing/scenery';
import { oval, pebble } from '../../../drawing/shapes';
import { many } from '../../../drawing/valley';
import { glow, late } from '../cardboard';
import { cushion, floor, lantern, wallWith } from '../things';

/** The sixth place. Up in the tree house. */
export function treeHouse() {
  const plank = '#9B7F86';
  const door = 'M352 640V330Q352 206 545 206Q738 206 738 330V640Z';
  const seams = Array.from({ length: 16 }, (_, i) => `M${i * 86 - 12} -20V640`).join('');
  const nails = Array.from(
    { length: 15 },
    (_, i) => oval(i * 86 + 30, 302 + (i % 2) * 4, 3.5) + oval(i * 86 + 30, 570 - (i % 2) * 4, 3.5),
  ).join('');
  const leaves = (places: string, colour: string) =>
    many(places, (x, y, size) =>
      soft(
        pebble(x - size * 0.6, y, size, size * 0.8) +
          pebble(x + size * 0.5, y + 4, size * 1.1, size * 0.86) +
          pebble(x, y - size * 0.4, size * 1.2, size),
        colour,
        8,
      ),
    );
  const star = (x: number, y: number, length: number) =>
    stroke(`M${x} 20V${y}`, late(C.cream, 0.3), 3) +
    glow(x, y + 10, 46, 46, 0.4) +
    soft(
      `M${x} ${y - length}L${x + 7} ${y + 3}L${x + length} ${y + 4}L${x + 11} ${y + 15}L${x + 16} ${y + 32}L${x} ${y + 21}L${x - 16} ${y + 32}L${x - 11} ${y + 15}L${x - length} ${y + 4}L${x - 7} ${y + 3}Z`,
      late(C.gold, 0.08),
      3,
    );
  return [
    wallWith(
      door,
      [
        fill('M-20 -20H1300V640H-20Z', plank),
        stroke(seams, mix(plank, C.dusk, 0.22), 5),
        fill(nails, C.dusk, 0.25),
      ].join(''),
    ),
    stroke('M352 640V330Q352 206 545 206Q738 206 738 330V640', late(C.earth, 0.25), 24),
    soft(oval(84, 402, 52), late(C.cream, 0.3), 6) +
      fill(oval(84, 402, 40), '#6E80BC') +
      fill(oval(98, 390, 12), '#FFF0C4') +
      stroke('M84 362V442M44 402H124', late(C.cream, 0.3), 6),
    star(1150, 312, 20) + star(1216, 372, 18) + star(28, 268, 17),
    leaves('30,-30,150 250,-50,170 1010,-50,170 1220,-30,150', '#45807A') +
      leaves('-10,30,120 1290,40,130', '#3A6F74'),
    floor('#A08489', '#574670', '#E2C9C4'),
    stroke('M-20 634L1300 634M-20 686H1300', C.dusk, 4, 0.12),
    // the barrier: two ropes with knots
    [520, 552]
      .map(
        (y) =>
          stroke(`M344 ${y}Q545 ${y + 26} 746 ${y}`, mix(late(C.cream, 0.1), C.dusk, 0.3), 12) +
          stroke(`M344 ${y}Q545 ${y + 26} 746 ${y}`, late(C.cream, 0.08), 7),
      )
      .join(''),
    fill(
      oval(346, 522, 12) + oval(346, 554, 12) + oval(744, 522, 12) + oval(744, 554, 12),
      late(C.cream, 0.1),
    ),
    ground(76, 738, 100) + lantern(76, 738),
    cushion(1200, 712, 70, C.sky, 5),
  ].join('');
}

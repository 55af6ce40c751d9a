import { dodo } from '../../drawing/figures/dodo';
import { penguin } from '../../drawing/figures/penguin';
import { rocket } from '../../drawing/figures/rocket';
import { vaveriza } from '../../drawing/figures/vaveriza';
import { zozirezi } from '../../drawing/figures/zozirezi';
import { fill, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { bookHouse, pencil, tree } from '../../drawing/scenery';
import { box, oval, pebble, star } from '../../drawing/shapes';
import { drawRig } from '../../rigging/preview';
import { ELDER } from '../elder/figure';

export { rocket };

export const elder = () => drawRig(ELDER);

export const zozireziAtTheEdge = () => zozirezi({ isPeeking: true });

/** An antlered burrower that looks over the panel's edge. */
export const twitch = () => vaveriza({ look: [0, 0.6] });

/** Another one, who drives the sound train. */
export const engineer = () =>
  vaveriza({ fur: '#E09439', horn: '#943737', look: [-0.4, 0.5] }) +
  shape(pebble(0, -474, 214, 96, 0.6, 0.9), C.denim, 9, {
    inside: stroke(
      'M-70 -480V-368M-35 -480V-368M0 -480V-368M35 -480V-368M70 -480V-368',
      mix(C.denim, C.white, 0.35),
      7,
    ),
  }) +
  shape(box(-112, -402, 224, 34, 15), C.denim, 6) +
  shape(pebble(4, -384, 190, 30, 0.5), mix(C.denim, C.dusk, 0.3), 5);

/** Reride, captain of the penguins. */
export function reride() {
  const hat =
    'M-158 -300C-140 -330 -126 -404 -62 -416C-30 -424 -18 -402 0 -402C18 -402 30 -424 62 -416C126 -404 140 -330 158 -300C100 -318 50 -324 0 -324C-50 -324 -100 -318 -158 -300Z';
  const patch =
    stroke('M-46 -240L64 -338', C.dusk, 9) +
    shape(pebble(-36, -290, 66, 74, 0.55), C.dusk, 5, { line: 6, lit: 0.2 });
  return (
    penguin({ mood: 'calm' }) +
    patch +
    shape(hat, C.ink, 9, { lit: 0.2, inside: stroke('M-170 -300Q0 -342 170 -300', C.gold, 14) }) +
    shape(star(0, -366, 26), C.white, 3, { line: 0, shade: 0.12 })
  );
}

export const wordMonster = () => dodo({ look: [0, 0.5] });

/** The Word Temple: pencils for columns, an open book for a roof. */
export function temple() {
  const column = (x: number, colour: string) =>
    shape(box(x - 17, -208, 34, 176, 4), colour, 6, {
      inside: fill(box(x - 6, -220, 12, 200), C.white, 0.25),
    }) + shape(box(x - 24, -46, 48, 22, 6), C.paper, 4);
  const book = 'M-178 -214L-4 -338Q0 -342 4 -338L178 -214L166 -196L0 -306L-166 -196Z';
  return [
    shape(box(-176, -26, 352, 40, 8) + box(-200, -4, 400, 40, 8), C.paper, 8),
    shape(box(-140, -216, 280, 196, 4), '#E8CF9A', 8, {
      inside: fill(`M-40 0V-110A40 40 0 0 1 40 -110V0Z`, C.plum),
    }),
    column(-128, C.wrong) + column(-74, C.gold) + column(74, C.blue) + column(128, C.purple),
    shape('M-160 -204L0 -316L160 -204Z', C.white, 6, {
      shade: 0.12,
      inside: stroke(
        'M-112 -216H-16M16 -216H112M-84 -236H-16M16 -236H84M-54 -256H-16M16 -256H54',
        lineOf(C.haze),
        4,
        0.5,
      ),
    }),
    shape(book, C.orange, 8),
    shape(star(0, -352, 34), C.gold, 5, { line: 10 }),
  ].join('');
}

/** A piece of land that floats, with a house on it. */
export const floatingIsland = () =>
  shape(
    'M-150 -60C-150 -20 -104 -6 -84 30C-66 66 -30 74 -10 104C-2 118 12 118 20 102C36 66 66 70 84 30C100 -4 150 -20 150 -60Z',
    C.earth,
    12,
  ) +
  tree(-92, -62, 0.5) +
  bookHouse(2, -58, 0.86, C.orange) +
  pencil(82, -62, 58, C.blue) +
  pencil(104, -60, 42, C.gold) +
  shape(pebble(0, -84, 320, 56, 0.5), C.meadow, 8) +
  fill(oval(-8, -66, 30, 7), C.paper);

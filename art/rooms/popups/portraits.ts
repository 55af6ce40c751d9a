import { penguin, sleepingPenguin } from '../../drawing/figures/penguin';
import { rocket } from '../../drawing/figures/rocket';
import { vaveriza } from '../../drawing/figures/vaveriza';
import { lips, looking } from '../../drawing/figures/word_monster/parts';
import { wordMonster as monster } from '../../drawing/figures/word_monster/wordMonster';
import { zozirezi } from '../../drawing/figures/zozirezi';
import { captainsHat, driversCap, eyePatch } from '../../drawing/hats';
import { at, fill, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { bookHouse, ground, pencil, tree } from '../../drawing/scenery';
import { box, pebble, star } from '../../drawing/shapes';
import { drawRig } from '../../rigging/preview';
import { ELDER } from '../elder/figure';

export const rocketAtTheEdge = () => rocket({ isPeeking: true });

export const elder = () => drawRig(ELDER);

export const zozireziAtTheEdge = () => zozirezi({ isPeeking: true });

/** An antlered burrower that looks over the panel's edge. */
export const twitch = () => vaveriza({ look: [0, 0.6] });

/** Another one, who drives the sound train. */
export const engineer = () =>
  vaveriza({ fur: '#E09439', horn: '#943737', look: [-0.4, 0.5] }) + at(0, -364, driversCap());

/** Reride, captain of the penguins. */
export const reride = () => penguin() + at(0, -252, eyePatch()) + at(0, -300, captainsHat());

export const wordMonster = () => monster({ eyes: () => looking([0, 0.3]), mouth: lips });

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

/** A piece of land that floats, worn to a point like a pencil, with a house and somebody who sleeps outside. */
export function floatingIsland() {
  const earth =
    'M-170 -60C-170 -20 -118 -6 -94 30C-74 66 -32 74 -12 104C-2 120 14 120 24 102C42 66 74 70 94 30C114 -4 170 -20 170 -60Z';
  const layers =
    stroke('M-170 -14Q0 8 170 -14M-120 32Q0 54 120 32', mix(C.earth, C.cream, 0.55), 7) +
    fill('M-70 84Q0 72 70 84V130H-70Z', C.dusk, 0.6);
  return [
    shape(earth, C.earth, 12, { inside: layers }),
    shape(pebble(0, -84, 362, 56, 0.5), C.meadow, 8),
    ground(-112, -62, 56) + tree(-112, -64, 0.46),
    ground(-26, -58, 100) + bookHouse(-26, -60, 0.8, C.orange).replaceAll('#5aa9cf', C.gold),
    pencil(122, -62, 56, C.blue) + pencil(142, -60, 40, C.gold),
    ground(68, -48, 60) + at(68, -50, sleepingPenguin(), 0.28),
  ].join('');
}

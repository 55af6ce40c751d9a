import { at, fill, glow, soft } from '../../../drawing/paint';
import { C, mix, tinted } from '../../../drawing/palette';
import { box } from '../../../drawing/shapes';
import { pell } from './pell';
import { bundle, frontPage, hammer, notebook, pen, satchel } from './things';
import { air, house, SKIES, stars, tower } from './town';

const EVENING = '#A79BDC';
const STONE = '#6E6494';

/** The harbour wall, seen from the water. */
function quay(y: number) {
  const stones = Array.from({ length: 5 }, (_, row) =>
    Array.from({ length: 9 }, (_, i) =>
      soft(
        box(-70 + i * 150 + (row % 2) * 74, y + 34 + row * 44, 142, 38, 10),
        mix(STONE, C.dusk, ((i * 5 + row * 3) % 4) * 0.06),
        4,
      ),
    ).join(''),
  );
  return (
    fill(`M-20 ${y}H1220V820H-20Z`, mix(STONE, C.dusk, 0.5)) +
    stones.join('') +
    soft(box(-20, y - 8, 1240, 40, 8), '#9C8DBE', 6)
  );
}

/** On Tuesday evening, with a good view of the clock. */
export function reporter() {
  const town = [
    house(1, 150, 180, [1, 0, 0, 1], EVENING),
    house(2, 130, 236, [0, 0, 1, 0], EVENING),
    house(0, 150, 200, [1, 1, 0, 0], EVENING),
    house(3, 130, 160, [0, 1, 0, 0], EVENING),
    house(5, 160, 226, [0, 0, 0, 1], EVENING),
  ].map((each, i) => at([50, 196, 566, 712, 1140][i] ?? 0, 590, each));
  const writes = {
    left: {
      way: '52,-396 98,-322 44,-284',
      hand: 'fist',
      isTurned: true,
      turn: 30,
      held: at(4, 0, pen(), 1, -20),
    },
    right: { way: '-52,-396 -104,-318 -62,-262', hand: 'fist' },
  } as const;
  return [
    air(SKIES.dusk, 600),
    stars('80,90,4 230,50,3 600,70,4 720,160,3 980,60,5 1130,130,4 880,210,3'),
    glow(600, 600, 700, '#FFC08A', 0.5, 200),
    town.join(''),
    at(380, 600, tinted(tower({ time: [8, 50] }), EVENING), 0.68),
    quay(590),
    at(620, 640, frontPage(['CLOCK WILL', 'STRIKE 13'])),
    at(
      900,
      780,
      pell({
        mouth: 'wry',
        look: [-0.3, 0],
        ...writes,
        front: at(-8, -262, notebook(), 1, -6),
        legs: [{ way: '-36,-206 -52,-170 -52,-50' }, { way: '36,-206 52,-170 58,-50' }],
      }),
      1,
    ),
    at(1090, 590, satchel(at(20, -110, hammer(), 0.8, 12))),
    at(180, 590, bundle(8)),
  ].join('');
}

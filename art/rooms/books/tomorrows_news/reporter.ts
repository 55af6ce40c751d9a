import { at, fill, soft, stroke } from '../../../drawing/paint';
import { C, mix, tinted } from '../../../drawing/palette';
import { box } from '../../../drawing/shapes';
import { type Pell, pell } from './pell';
import { bundle, frontPage, hammer, notebook, pen, satchel } from './things';
import { air, house, light, SKIES, stars, tower } from './town';

const EVENING = '#A79BDC';
/** What little daylight is left on people. */
const SHADE = '#E6D8EC';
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
  const she: Pell = {
    mouth: 'wry',
    look: [-0.3, 0],
    front: at(-8, -262, notebook(), 1, -6),
    left: {
      way: '52,-396 98,-322 44,-284',
      hand: 'fist',
      isTurned: true,
      turn: 30,
      held: at(4, 0, pen(), 1, -20),
    },
    right: { way: '-52,-396 -104,-318 -62,-262', hand: 'fist' },
    legs: [{ way: '-36,-206 -52,-170 -52,-50' }, { way: '36,-206 52,-170 58,-50' }],
  };
  return [
    air(SKIES.dusk, 600),
    stars('80,90,4 230,50,3 600,70,4 720,160,3 980,60,5 1130,130,4 880,210,3'),
    light(600, 600, 700, '#FFC08A', 0.5, 200),
    town.join(''),
    at(380, 600, tinted(tower({ time: [8, 50] }), EVENING), 0.68),
    quay(590),
    // Tuesday's paper, for those who pass
    at(
      300,
      644,
      tinted(frontPage(['CLOCK WILL', 'STRIKE 13']), SHADE) +
        stroke('M10 26L-22 -8M290 26L322 -8', '#E8C795', 22, 0.8),
      0.72,
      -2,
    ),
    at(150, 592, tinted(bundle(8), SHADE)),
    at(1110, 474, tinted(satchel(at(22, -112, hammer(), 0.8, 12)), SHADE)),
    at(850, 780, tinted(pell(she), SHADE), 1),
  ].join('');
}

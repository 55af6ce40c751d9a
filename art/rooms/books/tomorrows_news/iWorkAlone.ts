import { at, fill, shape, stroke } from '../../../drawing/paint';
import { C, lineOf, mix, tinted } from '../../../drawing/palette';
import { box, oval } from '../../../drawing/shapes';
import { wash } from '../nothing_happened/things';
import { spy } from '../pear_of_wheels/cast';
import { type Pell, pell } from './pell';
import { hammer, notebook, pen } from './things';
import { light, PAGE } from './town';
import { baker } from './townsfolk';

const umbrella = (colour: string) =>
  stroke('M0 0V-120Q0 -148 22 -148T44 -124', lineOf(colour), 16) +
  stroke('M0 0V-120Q0 -148 22 -148T44 -124', mix(colour, C.white, 0.3), 7) +
  shape('M-17 60L-22 -50Q0 -70 22 -50L17 60Z', colour, 5, {
    line: 9,
    inside: stroke('M-6 -70L-4 80M8 -70L6 80', mix(colour, C.dusk, 0.3), 4),
  });

/** It stands on (0, 0). */
const stand = () =>
  at(-22, -130, umbrella('#3F86B8'), 1, -8) +
  at(34, -250, hammer(), 0.86, 10) +
  shape(box(-62, -130, 124, 130, 10), '#8A5F4A', 7, {
    line: 10,
    inside: stroke('M-70 -104H70M-70 -26H70', '#C9955A', 9),
  });

const notes: Pell = {
  look: [-0.9, 0.2],
  front: at(-4, -270, notebook(), 1, -6),
  left: {
    way: '52,-396 98,-322 44,-288',
    hand: 'fist',
    isTurned: true,
    turn: 30,
    held: at(4, 0, pen(), 1, -20),
  },
  right: { way: '-52,-396 -104,-318 -58,-266', hand: 'fist' },
};

/** Wednesday evening at the office. The lamp is for the witness. */
export function iWorkAlone() {
  const blinds = Array.from(
    { length: 9 },
    (_, i) => `M70 ${30 + i * 44}L520 ${74 + i * 44}V${98 + i * 44}L70 ${54 + i * 44}Z`,
  ).join('');
  const cone = 'M600 130L250 800H950Z';
  return [
    wash(PAGE, '#3F3A78', '#2A2356', 0, 600),
    fill(blinds, '#F5A27C', 0.42),
    wash('M-20 610H1220V820H-20Z', '#4E3F6E', '#2E2450', 610, 800),
    fill(oval(600, 730, 400, 80), '#FFE2A0', 0.28),
    fill(cone, '#FFE9B4', 0.16),
    stroke('M600 -20V70', C.dusk, 8),
    light(600, 120, 200, '#FFF0C0', 0.8),
    shape('M520 128Q524 60 600 60T680 128Q600 146 520 128Z', '#3F8F6B', 7, { line: 10 }) +
      fill(oval(600, 132, 44, 11), '#FFF6D0'),
    at(1110, 730, tinted(stand(), '#A79BDC')),
    at(236, 770, spy({ moods: ['wary', 'wary'], pictures: { scope: null } }), 0.86),
    at(610, 740, baker({ isSitting: true })),
    at(930, 776, tinted(pell(notes), '#D3C8EE'), 0.92),
  ].join('');
}

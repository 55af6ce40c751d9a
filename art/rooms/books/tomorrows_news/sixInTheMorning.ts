import { at } from '../../../drawing/paint';
import { PAPERS, penguin } from '../nothing_happened/cast';
import { spy } from '../pear_of_wheels/cast';
import { HOURS, harbour, pole, wall } from './harbour';
import { bag, lantern } from './midnight';

/** The same view, six hours later. */
export function sixInTheMorning() {
  const hour = HOURS.six;
  return [
    harbour(hour),
    at(1172, 575, pole(hour)),
    wall(hour),
    at(
      150,
      776,
      spy({
        moods: ['lost', 'shut' as 'glad'],
        pictures: { scope: null },
        hands: [
          [-170, -250],
          [170, -250],
        ],
      }),
      0.6,
    ),
    at(300, 740, lantern(false)),
    at(404, 742, bag()),
    at(690, 782, penguin({ hat: PAPERS[0], look: [-0.9, 0.1] }), 0.5),
    at(810, 782, penguin({ hat: PAPERS[3], look: [-0.9, 0] }), 0.5),
  ].join('');
}

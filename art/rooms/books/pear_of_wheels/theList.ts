import { at } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { cloud, ground } from '../../../drawing/scenery';
import { curtain, mast, mat, rod, wall } from '../../word_builder/deck';
import { air, sea, sunlight, town } from '../hic/places';
import { pirate } from './cast';
import { balloon, list } from './things';

/** On board the bath tub, nobody has ever seen a pear of wheels. */
export function theList() {
  return [
    air('#6FC6E8', '#E5F6EA', 300) + sunlight(930, 60, 420),
    cloud(560, 100, 0.7) + cloud(860, 70, 0.5),
    town(310),
    // one got away
    balloon(1090, 150, C.coral, 'M0 0Q20 30 -4 62T6 116'),
    sea(318, 520),
    at(-40, 0, wall() + mat() + rod() + curtain() + mast(), 1.05),
    [340, 650, 990].map((x) => ground(x, 762, 230)).join(''),
    at(330, 756, pirate('gunner', { wingR: { rot: -14 }, body: { rot: 4 } }, { eyes: 'right' }), 1),
    at(
      1000,
      762,
      pirate('lookout', { wingL: { rot: 10 }, wingR: { rot: -150 }, body: { rot: -4 } }, { eyes: 'up' }),
      0.76,
    ),
    at(660, 764, pirate('captain', {}, { eyes: 'down' }), 1.1),
    at(660, 680, list(), 0.92, -1),
  ].join('');
}

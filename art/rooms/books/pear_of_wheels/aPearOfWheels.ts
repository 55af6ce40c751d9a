import { at } from '../../../drawing/paint';
import { ground } from '../../../drawing/scenery';
import { hare, pirate, spy } from './cast';
import { grass, outside } from './castle';
import { cart, pear, sack } from './things';

/** What was on the list. */
export function aPearOfWheels() {
  return [
    outside('midnight', [880, 430, 520]),
    grass(),
    ground(895, 742, 560),
    at(1110, 734, pirate('gunner', { body: { rot: -10 }, wingL: { rot: 60 } }, { eyes: 'glad' }), 0.5),
    at(895, 746, cart(at(0, -146, pear(), 0.92), 450), 0.96),
    ground(516, 770, 170),
    at(510, 772, hare({ look: [-0.8, 0.2], arms: ['0,0 -60,20 -96,-70', '0,0 -66,50 -6,110'] }), 0.84),
    ground(650, 780, 130),
    at(646, 784, pirate('captain', { wingL: { rot: 60 }, wingR: { rot: -60 } }, { eyes: 'open' }), 0.5),
    ground(390, 780, 130),
    at(384, 784, sack(), 0.84),
    at(
      192,
      780,
      spy({
        moods: ['lost', 'wary'],
        hands: [
          [-190, -346],
          [194, -330],
        ],
        hasMoustache: false,
      }),
      0.8,
    ),
  ].join('');
}

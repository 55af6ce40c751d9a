import { hole, vaveriza } from '../../../drawing/figures/vaveriza';
import { at } from '../../../drawing/paint';
import { ground } from '../../../drawing/scenery';
import { cake, slice } from './cake';
import { bull, crocodileGuest, dusted, elderGuest, hare, pirate, spy, walrusGuest } from './cast';
import { fairyLights, grass, outside } from './castle';
import { bunting, cart, plates } from './things';

/** Bottom has made the flags longer, and a guest who can read feels meant. */
export function elevenSlices() {
  const up = '0,0 -70,-20 -100,-100';
  return [
    outside('dusk', [610, 420, 560]),
    grass(),
    fairyLights('-20,140 420,170 800,170 1220,140'),
    at(40, 36, bunting('HAPPY BIRTHDAY DEER BULL', 46.6, 34, 15)),
    [870, 1010, 1130].map((x) => ground(x, 660, 150)).join(''),
    at(104, 650, spy({ moods: ['glad', 'glad'], hasMoustache: false }), 0.56),
    at(1130, 644, crocodileGuest({ mood: 'glad', arms: 'up' }), 0.56),
    at(1010, 664, hare({ mood: 'glad', arms: [up, up] }), 0.62),
    at(876, 668, elderGuest({ eyes: 'glad' }), 0.58),
    ground(610, 734, 480),
    at(610, 736, cart(cake(), 440), 0.92),
    at(
      318,
      790,
      bull({
        face: 'glad',
        fringe: 'glad',
        holds: null,
        hands: [
          [-204, -126],
          [222, -200],
        ],
      }) + dusted([-50, -250, 15], [44, -238, 12]),
      0.72,
    ),
    at(478, 604, plates(1) + at(0, -44, slice()), 0.84),
    at(116, 792, plates(10), 0.84),
    at(800, 790, walrusGuest({}, { eyes: 'glad', mouth: 'glad' }), 0.48),
    at(920, 790, pirate('captain', { wingL: { rot: 60 } }, { eyes: 'open' }), 0.4),
    at(1076, 770, hole() + vaveriza({ mood: 'glad' }), 0.5),
  ].join('');
}

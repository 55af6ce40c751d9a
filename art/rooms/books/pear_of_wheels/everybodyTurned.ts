import { at, flip } from '../../../drawing/paint';
import { ground } from '../../../drawing/scenery';
import { bull, crocodileGuest, elderGuest, hare, spy, walrusGuest } from './cast';
import { fairyLights, grass, outside } from './castle';
import { bunting, cart, mixingBowl, pear, sack } from './things';

/** Nobody says it. */
export function everybodyTurned() {
  return [
    outside('midnight', [420, 420, 560]),
    grass(),
    fairyLights('-20,150 420,180 800,180 1220,150'),
    at(452, 44, bunting('HAPPY BIRTHDAY', 50, 24)),
    ground(226, 752, 560),
    at(226, 756, cart(at(0, -146, pear(), 0.92), 440), 0.98),
    [560, 890, 1110].map((x) => ground(x, 676, 170)).join(''),
    at(1110, 680, crocodileGuest({ look: [-1, 0] }), 0.64),
    at(900, 680, hare({ look: [-1, 0] }), 0.66),
    at(
      744,
      680,
      flip(() => spy({ hasMoustache: false, moods: ['wary', 'wary'] })),
      0.6,
    ),
    at(
      556,
      690,
      elderGuest({
        eyes: 'left',
        mouth: 'small',
        arms: ['-74,-286 -150,-230 -90,-170', '74,-286 150,-230 90,-170'],
        held: at(0, -170, mixingBowl()),
      }),
      0.64,
    ),
    ground(690, 786, 170),
    at(700, 792, walrusGuest({}, { eyes: 'left' }), 0.6),
    at(1010, 796, bull({ face: 'rest', fringe: 'glad', eyes: 'wary', holds: null }), 0.62),
    at(440, 790, sack(), 0.84),
  ].join('');
}

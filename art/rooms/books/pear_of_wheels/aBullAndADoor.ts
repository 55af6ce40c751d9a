import { crocodileHead } from '../../../drawing/figures/crocodile';
import { at } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { lantern } from '../../code_phrase/things';
import { elderHead } from '../nothing_happened/cast';
import { bull, pirate, spy } from './cast';
import { castle, grass, outside } from './castle';
import { balloon } from './things';

/** Nobody tells the bull; those who know look over the wall. */
export function aBullAndADoor() {
  const behind = [
    balloon(1050, 200, C.coral) + balloon(1128, 204, C.blue) + balloon(1094, 176, C.gold),
    at(673, 262, elderHead({ eyes: 'left' }), 0.46),
    at(829, 350, pirate('gunner', {}, { eyes: 'down' }), 0.44),
    at(985, 262, crocodileHead({ look: [-0.8, 0.6] }), 0.44),
  ].join('');
  return [
    outside('dusk', [740, 640, 460]),
    castle(400, { behind }),
    grass(),
    lantern(486, 716),
    at(218, 778, spy({ moods: ['rest', 'wary'] }), 0.84),
    at(866, 780, bull(), 0.78),
  ].join('');
}

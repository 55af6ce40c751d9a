import { crocodileHead } from '../../../drawing/figures/crocodile';
import { at } from '../../../drawing/paint';
import { lantern } from '../../code_phrase/things';
import { elderHead } from '../nothing_happened/cast';
import { bull, pirate, withHair } from './cast';
import { castle, grass, outside } from './castle';

/** The hair says thank you. */
export function lovelyHair() {
  const behind = [
    at(785, 262, elderHead({ eyes: 'left', brows: 20, mouth: 'small' }), 0.46),
    at(941, 350, pirate('gunner', {}, { eyes: 'open' }), 0.44),
    at(1094, 262, crocodileHead({ mood: 'glad' }), 0.44),
  ].join('');
  return [
    outside('midnight', [690, 640, 460]),
    castle(512, { behind }),
    grass(),
    lantern(580, 716),
    at(
      280,
      784,
      withHair(
        {
          moods: ['glad', 'glad'],
          hands: [
            [-186, -210],
            [150, -150],
          ],
        },
        { look: [0.9, 0.2] },
      ),
      0.98,
    ),
    at(
      880,
      786,
      bull({
        face: 'glad',
        fringe: 'rest',
        hands: [
          [-226, -260],
          [204, -126],
        ],
      }),
      0.76,
    ),
  ].join('');
}

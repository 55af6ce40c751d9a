import { at } from '../../../drawing/paint';
import { bull, hoof, withHair } from './cast';
import { castle, grass, outside } from './castle';
import { puff, sack } from './things';

/** The last quiet moment of the castle. */
export function aDeepBreath() {
  return [
    at(-420, -200, outside('midnight') + castle(512, { sign: '' }) + grass(), 1.4),
    at(
      820,
      960,
      bull({
        face: 'lost',
        fringe: 'wary',
        eyes: 'shut',
        holds: null,
        hands: [
          [-130, -110],
          [204, -126],
        ],
        pose: { body: { rot: -8 }, head: { rot: -14, x: -30, y: 10 } },
      }),
      1.5,
    ),
    at(574, 800, sack(true), 1.4, 2),
    puff(556, 520, 0.3),
    at(680, 716, hoof(), 1.4, 60),
    at(
      230,
      980,
      withHair(
        {
          moods: ['wary', 'wary'],
          hands: [
            [-170, -150],
            [176, -132],
          ],
        },
        { look: [0.9, 0.4] },
      ),
      1.25,
    ),
  ].join('');
}

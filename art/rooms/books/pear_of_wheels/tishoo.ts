import { at, clip, fill, soft, stroke, text } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { ground } from '../../../drawing/scenery';
import { oval } from '../../../drawing/shapes';
import { battlements } from '../../code_phrase/things';
import { bull, crocodileGuest, dusted, elderGuest, sole, walrusGuest, withHair } from './cast';
import { door, fairyLights, grass, outside, WALL } from './castle';
import { balloon, bunting, puff } from './things';

/** Lies flat on the grass. */
const flat = (x: number, y: number, body: string, scale = 1, turn = 0) =>
  at(x, y, `<g transform="scale(1 .34)">${body}</g>`, scale, turn);

const wall = (width: number, sign = '') => {
  const d = battlements(0, width, -260, 0, 60, 50);
  return (
    soft(d, mix(WALL, C.cream, 0.16), 8) +
    clip(d, stroke(`M${width * 0.3} -300V0M${width * 0.86} -300V0`, mix(WALL, C.dusk, 0.25), 5)) +
    text(width * 0.58, -80, sign, 54, '#FFF3D6', { font: 'Fredoka SemiBold' })
  );
};

const FLAKES =
  '250,560 300,500 366,470 430,440 560,450 610,500 650,440 330,420 270,450 590,400 210,600 660,560 500,410 400,390';
const flakes = FLAKES.split(' ')
  .map((place, i) => {
    const [x = 0, y = 0] = place.split(',').map(Number);
    return oval(x, y, 4 + (i % 3) * 2);
  })
  .join('');

/** Where there was a castle, there is a party. */
export function tishoo() {
  return [
    outside('midnight', [800, 470, 520]),
    grass(),
    fairyLights('-20,150 420,180 800,180 1220,150'),
    at(400, 44, bunting('HAPPY BIRTHDAY', 50, 24)),
    flat(-80, 730, wall(420), 1, -3) + flat(690, 786, wall(480, 'NO PEEPING'), 1, 3),
    balloon(1136, 420, C.gold) + balloon(1096, 470, C.blue),
    [690, 860, 1050].map((x) => ground(x, 660, 200)).join(''),
    at(1050, 664, crocodileGuest({ mood: 'glad', arms: 'up' }), 0.68),
    at(
      866,
      664,
      elderGuest({
        eyes: 'glad',
        mouth: 'wide',
        arms: ['-74,-286 -170,-330 -200,-420', '74,-286 170,-330 200,-420'],
      }),
      0.68,
    ),
    at(
      704,
      690,
      walrusGuest(
        { flipperL: { rot: 100 }, flipperR: { rot: -100 } },
        { eyes: 'glad', mouth: 'glad', flipperL: 'raised', flipperR: 'raised' },
      ),
      0.62,
    ),
    flat(450, 804, door(), 1.6),
    // what is left of the flowers
    puff(330, 660, 1.2, 0.92) + puff(540, 670, 1.1, 0.92) + fill(flakes, C.white, 0.9),
    at(
      450,
      766,
      bull({ face: 'lost', fringe: 'glad', holds: null, pictures: { footL: null, footR: null } }) +
        at(-84, 0, sole()) +
        at(84, 0, sole()) +
        dusted([-44, -332, 26], [40, -300, 18], [-60, -180, 24]),
      0.72,
    ),
    at(
      160,
      784,
      withHair(
        {
          moods: ['lost', 'lost'],
          hands: [
            [-150, -350],
            [150, -350],
          ],
        },
        { look: [0.8, 0] },
      ),
      0.74,
    ),
  ].join('');
}

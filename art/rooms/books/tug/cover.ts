import { at, fade, fill } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { cloud } from '../../../drawing/scenery';
import { oval } from '../../../drawing/shapes';
import { sand, sea, sunlight } from '../hic/places';
import { thrown } from '../pop/cover';
import { hermit, nip, tuft } from './cast';
import { jerk, mug, rope, tassel } from './things';

/** 600 by 800. The title does not want to come, either. */
export function cover() {
  const air = fade('#5FBEE2', '#E3F5EE', 0, 420);
  const title = [
    thrown(104, 250, 'T', 218, -6, C.gold),
    thrown(242, 262, 'u', 218, -3, C.coral),
    thrown(382, 250, 'g', 218, 3, C.blue),
    thrown(506, 236, '!', 230, 14, C.orange),
  ];
  return [
    air.def + fill('M0 0H600V800H0Z', air.url) + sunlight(470, 60, 360) + cloud(100, 330, 0.5, 0.8),
    sea(372, 500) + sand(470),
    title.map(({ rim }) => rim).join('') + title.map(({ face }) => face).join(''),
    fill(oval(186, 698, 170, 18) + oval(400, 678, 140, 16), C.dusk, 0.16),
    rope('M470 620Q560 500 512 262', 20),
    rope('M478 196Q510 214 556 200', 20) + rope('M478 222Q510 240 552 226', 20),
    at(
      400,
      676,
      nip({
        eyes: 'up',
        mouth: 'round',
        left: { way: '-140,-62 -40,8 60,-30 120,-110', turn: 40 },
        right: { way: '140,-62 190,-90 176,-170', turn: -10 },
      }),
      0.72,
      -8,
    ),
    at(462, 638, tassel(), 0.7, 10),
    at(
      186,
      700,
      tuft(
        { eyes: 'shut', mouth: 'wavy', ears: -16 },
        '-124,-116 -40,-40 110,-40 206,-84',
        '124,-116 190,-146 236,-126',
      ),
      0.72,
      -10,
    ),
    jerk('M36 480L14 462M30 526H6'),
    at(206, 782, hermit(mug(), 'calm', [0.5, -0.8]), 0.72),
  ].join('');
}

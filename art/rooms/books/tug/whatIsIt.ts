import { at, fill, shape } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { oval, pebble } from '../../../drawing/shapes';
import { chest, gem, spark } from '../../../drawing/things';
import { moored } from '../hic/places';
import { PAPERS, penguin } from '../nothing_happened/cast';
import { bed } from '../pop/burrow';
import { snore } from '../pop/things';
import { beach } from './beach';
import { elder, hermit, nip, tuft } from './cast';
import { bucket, mug, rope } from './things';

/** What somebody at (toX, toY) dreams of. */
const dream = (x: number, y: number, toX: number, toY: number, what: string) => {
  const bubble = (share: number, r: number) =>
    oval(x + (toX - x) * share, y + 120 + (toY - y - 120) * share, r, r * 0.8);
  return (
    shape(bubble(0.5, 20), '#FFFDF6', 4, { line: 8, shade: 0.1 }) +
    shape(bubble(0.82, 12), '#FFFDF6', 3, { line: 7, shade: 0.1 }) +
    shape(
      pebble(x - 104, y - 96, 170, 180) +
        pebble(x + 104, y - 100, 170, 184) +
        pebble(x, y - 150, 230, 200) +
        pebble(x - 50, y - 10, 190, 130) +
        pebble(x + 60, y - 10, 180, 126),
      '#FFFDF6',
      9,
      { line: 11, shade: 0.1 },
    ) +
    at(x, y, what)
  );
};

/** Three dreams, one rope. */
export const whatIsIt = () =>
  [
    beach('afternoon', { hasDune: false }),
    dream(
      210,
      210,
      220,
      470,
      fill(oval(0, -14, 140, 110), '#BDE6F3') +
        fill(oval(0, 62, 116, 28), '#6CC4DC') +
        at(0, 62, moored(0, 0, 0.7, C.coral, 250)) +
        rope('M76 40Q120 60 146 20', 9),
    ),
    dream(
      600,
      190,
      590,
      450,
      fill(oval(0, -14, 150, 112), '#D9D2F3') +
        snore(60, -70, 0.7, 8) +
        snore(96, -108, 0.5, 12) +
        at(0, 66, bed(), 0.5) +
        rope('M118 44Q150 60 166 10', 9),
    ),
    dream(
      990,
      210,
      960,
      540,
      at(-108, -122, chest('mythic'), 1.2) +
        spark(-120, -60, 20, -10) +
        spark(122, -40, 17, 14) +
        spark(84, -110, 13) +
        at(-158, 26, gem('#E2483D'), 0.32) +
        rope('M90 70Q140 90 160 40', 9),
    ),
    fill(oval(210, 746, 260, 22) + oval(600, 746, 180, 20) + oval(960, 740, 170, 18), C.dusk, 0.16),
    // he wonders, too
    at(
      794,
      470,
      rope('M-100 -100Q-200 -60 -240 20', 22) +
        elder({
          eyes: 'down',
          mouth: 'small',
          arms: ['-74,-286 -170,-240 -190,-170', '74,-286 170,-250 200,-200'],
          held: at(214, -210, mug(), 0.9, 150),
        }),
      0.22,
    ),
    at(156, 744, penguin({ hat: PAPERS[2], mood: 'glad', wings: [0, 10] }), 0.76, -5),
    at(312, 748, penguin({ hat: PAPERS[1], look: [-0.2, -1], wings: [10, 0] }), 0.76, 5),
    at(600, 752, tuft({ eyes: 'sleepy', look: [0, -0.9], mouth: 'small', ears: 10 }), 0.94),
    at(946, 744, nip({ eyes: 'up', mouth: 'glad' }), 0.88),
    at(784, 774, hermit(bucket(), 'calm', [0, -0.9]), 0.66),
  ].join('');

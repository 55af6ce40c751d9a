import { at, shape, stroke } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { limb, oval, pebble } from '../../../drawing/shapes';
import { drawRig } from '../../../rigging/preview';
import { WALRUS } from '../../word_sort/figure';
import { flakes } from '../../word_sort/particles';
import { cave, glow, sky } from '../../word_sort/scenery';
import { flying, hole, lip } from './things';
import { bust, inHole, TOP } from './tuft';

const SNOW = '#F2FAFD';

/** Held by its middle, as one lifts a hat. */
const scarf = () => {
  const wool = limb('-96,58 -78,14 -40,-12 0,-18 40,-12 78,14 96,58', 20);
  const stripes = 'M-116 40L-70 52M-98 4L-58 28M-56 -30L-36 8M0 -42V6M56 -30L36 8M98 4L58 28M116 40L70 52';
  const fringe = 'M-108 74v20M-96 78v20M-84 74v20M84 74v20M96 78v20M108 74v20';
  return stroke(fringe, '#C9586B', 6) + shape(wool, C.coral, 6, { inside: stroke(stripes, C.white, 9, 0.6) });
};

/** Snow that looks like a cap with a bobble. */
const cap = () =>
  shape(oval(0, -74, 30, 28), C.white, 6, { shade: 0.14 }) +
  shape(
    pebble(0, -66, 190, 86, 0.7, 0.9) +
      pebble(-74, -14, 84, 46, 0.6) +
      pebble(78, -18, 90, 50, 0.6) +
      pebble(0, -6, 120, 40, 0.6),
    C.white,
    7,
    { shade: 0.14 },
  );

/** Page 3: from afar, at night. */
export function inTheSnow() {
  const snow = Array.from({ length: 26 }, (_, i) =>
    at(120 + ((i * 197) % 960), 60 + ((i * 211) % 600), flakes[i % 3]?.() ?? '', 0.4 + (i % 4) * 0.16),
  );
  const [x, y, size] = [352, 726, 0.86];
  return [
    at(-40, 0, `${sky()}<g opacity=".7">${snow.join('')}</g>${cave()}${glow()}`, 1.045),
    at(
      790,
      744,
      drawRig(
        WALRUS,
        { flipperR: { rot: -132, y: -40 }, body: { rot: -7 } },
        { scarf: null, eyes: 'glad', mouth: 'glad', flipperR: 'raised' },
      ),
      1.2,
    ),
    // where it kept his neck warm
    at(1000, 386, scarf(), 1.1, 16),
    stroke('M880 316Q906 278 956 270M908 342Q924 316 950 306', C.white, 8, 0.85),
    at(
      x,
      y,
      hole(SNOW, 160, 34) +
        inHole(
          at(0, 96 * size, bust({ eyes: 'open', look: [0.95, -0.7], mouth: 'wavy', ears: 16 }), size),
          160,
        ) +
        lip(SNOW, 160, 34) +
        at(0, (TOP + 96 + 38) * size, cap(), size * 1.04),
    ),
    flying('170,640,14 130,560,9 540,620,14 570,540,9 210,500,8', SNOW),
  ].join('');
}

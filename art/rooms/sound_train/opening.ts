import { at, fill } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { cloud, flower, hill, pencil, tree } from '../../drawing/scenery';
import { many } from '../../drawing/valley';
import { sticker, type Word } from '../word_pictures/words';
import { crate, wagon } from './carts';
import { mannedEngine, smoke } from './engine';
import { farHill, mountainArch, sky } from './landscape';
import { soundSign } from './sign';
import { building } from './station';
import { track } from './track';

const ENGINE = 878;
const CART = 181;

/** A cart with its picture, as the game puts them together. */
const full = (word: Word) =>
  at(0, 160, wagon(), 0.5) + at(0, 0, crate(), 0.5) + at(22, 22, sticker(word), 0.8);

/** Two puffs a second rise from the horn and stay behind. */
const puffs = [1.65, 1.15, 0.65, 0.15]
  .map((age) => {
    const rise = age < 0.6 ? 100 * age * age : 36 + 125 * (age - 0.6);
    return `<g opacity="${(0.97 - age * 0.12).toFixed(2)}">${at(1090 - 540 * age, 432 - rise, smoke(), 1 + age * 0.6)}</g>`;
  })
  .join('');

/** The whole scene from afar, before the game begins; the middle is seen first. */
export function opening() {
  const words = ['sun', 'shell', 'fish'] as const;
  const petals = [C.white, C.coral, C.gold, '#b88acb'];
  return [
    sky('day', 1280),
    cloud(214, 108, 0.8, 0.85) + cloud(820, 70, 0.6, 0.75) + cloud(1180, 150, 0.7, 0.8),
    at(-120, 110, farHill(), 0.56) + at(700, 82, mountainArch(), 0.62),
    hill('-20,420 180,392 420,408 700,384 980,404 1300,380', C.meadow, '#5FAE5A'),
    many('60,420,.7 1196,412,.8 1250,420,.6', (x, y, s) => tree(x, y, s)),
    at(610, 524, building(), 0.94),
    at(570, 236, soundSign(), 0.42),
    at(-40, 466, track(), 0.9) + at(1111, 466, track(), 0.9),
    at(
      -40,
      66,
      puffs +
        words.map((word, i) => at(ENGINE - (i + 1) * CART, 480, full(word))).join('') +
        at(ENGINE, 480, mannedEngine('driving', 20)),
      0.8,
    ),
    fill('M0 680H1280V768H0Z', '#5FAE5A'),
    hill('-20,690 150,702 300,734 430,800', '#3f9a5c', C.deep) +
      hill('880,800 1010,736 1150,702 1300,686', '#3f9a5c', C.deep),
    [C.gold, C.coral, C.blue, C.purple, C.orange]
      .map((colour, i) => pencil(62 + i * 34, 744 + i * 9, 56, colour))
      .join(''),
    many('1090,760,0 1132,742,1 1176,726,2 1222,714,0 1262,708,3 1160,776,3 1214,760,0', (x, y, i) =>
      flower(x, y, 1.1, petals[i] ?? C.white),
    ),
  ].join('');
}

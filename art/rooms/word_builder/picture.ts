// Two moments of the game as they are meant to look: letters go into the row; the shots reach the other ship.
import { hud, largeButton, speaker } from '../../drawing/hud';
import { at, fill, flip, stroke, text } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { oval } from '../../drawing/shapes';
import { chest } from '../../drawing/things';
import { CROC_BOY, CROC_CAPTAIN, CROC_MATE, thrown } from './crocodiles';
import { ball, brim, cannon, hollow, hollowGlow, mug, tub } from './deck';
import { foam, ocean, sky, soapBubble } from './ocean';
import { paperShip, puff, splash, tear } from './paperShip';
import { CAPTAIN, GUNNER, LOOKOUT, penguinIn } from './penguins';

const MIDDLE = 640;

const letterBall = (x: number, y: number, letter: string) =>
  at(x, y, ball() + text(50, 75, letter, 80, '#dddddd', { font: 'ABeeZee' }));

/** The eight letters of "treasure": three lie in the row, one is on its way, four wait. */
export function aiming() {
  const places = Array.from({ length: 8 }, (_, k) => MIDDLE - 400 + 100 * k);
  const deck: [number, number, string][] = [
    [-212, 0, 'u'],
    [212, 0, 'r'],
    [312, 0, 's'],
    [262, -85, 'e'],
  ];
  return [
    sky(),
    ocean(),
    at(
      MIDDLE,
      258,
      paperShip(1, {
        captain: 'open',
        mates: [
          [-104, 'open'],
          [104, 'away'],
        ],
      }),
      0.5,
    ),
    tub(),
    [
      [478, 384],
      [792, 386],
      [1084, 374],
    ]
      .map(([x = 0, y = 0]) => fill(oval(x + 6, y + 28, 27, 5), C.dusk, 0.18) + at(x, y, cannon(), 0.42))
      .join(''),
    at(188, 184, at(0, 30, penguinIn(LOOKOUT, 'spy'), 0.36) + mug()),
    fill(oval(326, 530, 84, 10), C.dusk, 0.16) + at(244, 398, chest('rare'), 0.78),
    fill(oval(624, 530, 66, 9), C.dusk, 0.18) + at(612, 528, penguinIn(CAPTAIN, 'order'), 0.41),
    fill(oval(1214, 536, 62, 8), C.dusk, 0.18) +
      at(
        1206,
        534,
        flip(() => penguinIn(GUNNER, 'scrub')),
        0.38,
      ),
    places.map((x) => at(x, 617, hollow() + hollowGlow())).join(''),
    deck.map(([x, y]) => (y ? '' : fill(oval(MIDDLE + x + 56, 533, 46, 7), C.dusk, 0.2))).join(''),
    deck.map(([x, y, letter]) => letterBall(MIDDLE + x, 435 + y, letter)).join(''),
    ['t', 'r', 'e'].map((letter, k) => letterBall(places[k] ?? 0, 575, letter)).join(''),
    fill(oval(762, 612, 42, 8), C.dusk, 0.16) + letterBall(700, 484, 'a'),
    brim(),
    speaker(MIDDLE - 261, 675) +
      largeButton(MIDDLE - 177, 675, 'Check', false) +
      largeButton(MIDDLE + 46, 675, 'Clear'),
    hud(0.4),
  ].join('');
}

/** Widths of the school font's letters at size 80. */
const WIDTHS: Record<string, number> = { t: 31.8, r: 31.9, e: 43.5, a: 48.6, s: 37.4, u: 48.3 };

/** The middles of a word's letters, 10 apart, about the middle of the stage. */
function spread(word: string): [letter: string, middle: number][] {
  const letters = [...word].map((letter) => [letter, WIDTHS[letter] ?? 44] as const);
  let x = MIDDLE - letters.reduce((sum, [, width]) => sum + width + 10, -10) / 2;
  return letters.map(([letter, width]) => {
    const middle = x + width / 2;
    x += width + 10;
    return [letter, middle];
  });
}

/** A shot that has bounced off the paper. */
const bounce = (x: number, y: number) =>
  stroke(
    `M${x + 60} ${y + 34}Q${x + 48} ${y + 10} ${x + 28} ${y + 6}M${x + 74} ${y + 22}Q${x + 56} ${y - 8} ${x + 28} ${y - 10}`,
    C.white,
    4,
    0.8,
  ) + at(x - 20, y - 20, ball(), 0.4);

/** "tresaure" for "treasure": six letters stand right, so four shots hit and one falls into the sea. */
export function landing() {
  const wanted = 'treasure';
  const model = spread(wanted).map(([letter, middle]) => {
    const drawn = (more: string) => text(middle, 576, letter, 80, C.right, { font: 'ABeeZee', more });
    return drawn('stroke="#fff" stroke-width="12" stroke-linejoin="round"') + drawn('');
  });
  const entered = spread('tresaure').map(([letter, middle], i) =>
    text(middle, 651, letter, 80, letter === wanted[i] ? C.right : C.wrong, { font: 'ABeeZee' }),
  );
  return [
    sky(),
    ocean(),
    at(
      MIDDLE,
      368,
      paperShip(1, {
        mates: [
          [-112, 'glad'],
          [112, 'up'],
        ],
      }) +
        tear(-138, 56, -12) +
        tear(140, 50, 24),
    ),
    puff(438, 372, 0.8, false) + puff(850, 366, 0.64),
    bounce(358, 306) + splash(262, 520, 0.92),
    at(392, 214, thrown(CROC_CAPTAIN), 0.34, -24),
    at(902, 226, thrown(CROC_MATE), 0.3, 26) + at(1056, 366, thrown(CROC_BOY), 0.27, -16),
    soapBubble(300, 250, 50) +
      soapBubble(1010, 120, 40, 30) +
      soapBubble(520, 110, 34, 60) +
      soapBubble(1130, 270, 60, 10),
    foam(60, 784, 1.1) + foam(220, 794, 0.6) + foam(1230, 784, 1.16) + foam(1070, 794, 0.62),
    ...model,
    ...entered,
    largeButton(MIDDLE - 107.5, 675, 'Skip'),
    hud(0.4),
  ].join('');
}

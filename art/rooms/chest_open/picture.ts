import { smallButton } from '../../drawing/hud';
import { at, fill, stroke, text } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { oval, star } from '../../drawing/shapes';
import { type Rarity, tile } from '../../drawing/tiles';
import { drawMoment } from '../../rigging/preview';
import { ANIMATIONS, rigOf } from '../chests/chests.art';
import { closedPage } from '../collections/picture';
import { chestBox } from './chestBox';

const LEFT = 128; // the stage is so much wider on each side than the one on which places are given
const SPARKLES: Record<Rarity, string> = { common: '#c2c7cd', rare: '#dfc850', mythic: '#9065d1' };

const ITEMS: readonly [string, Rarity][] = [
  ['m', 'common'],
  ['th', 'rare'],
  ['a', 'common'],
  ['o', 'rare'],
  ['z', 'mythic'],
];
const MOMENT = 1; // seconds since the first tile left the chest

const elasticOut = (share: number) =>
  share <= 0 ? 0 : 2 ** (-10 * share) * Math.sin(((share - 0.075) * 2 * Math.PI) / 0.3) + 1;

const sparkle = (rarity: Rarity, i: number) =>
  at(
    126,
    12 + i * 2,
    fill(star(0, 0, 150, 4, 0.12), C.white) +
      fill(star(0, 0, 150, 4, 0.12), SPARKLES[rarity], 0.5) +
      fill(star(0, 0, 60, 8, 0.3), C.white),
    0.26 + i * 0.03,
    i * 24,
  );

const tiles = () => {
  const scale = Math.min(0.7, (1280 - 300) / (ITEMS.length * 281 - 25));
  const left = (1280 - scale * (ITEMS.length * 281 - 25)) / 2;
  return ITEMS.map(([letters, rarity], i) => {
    const way = elasticOut((MOMENT - i * 0.1) / 3);
    const x = 330 + LEFT + (left + i * 281 * scale - 330 - LEFT) * way;
    const y = 590 + (120 - 590) * way;
    return at(x, y, tile(letters, rarity) + sparkle(rarity, i), +(scale * way).toFixed(3));
  }).join('');
};

const shadowed = (x: number, y: number, words: string, size: number, more: string) =>
  text(x, y + 3, words, size, '#000', { font: 'Roboto Black', more: `${more} fill-opacity=".8"` }) +
  text(x, y, words, size, C.white, { font: 'Roboto Black', more });

/** Symbols in a box of 100 by 100. */
const CROSS = (colour: string) => stroke('M18 18L82 82M82 18L18 82', colour, 18);
const AVATAR = (colour: string) =>
  fill(
    'M49 20Q48 2 28 0Q30 18 49 20ZM51 20Q53 6 70 4Q68 18 51 20ZM26 36Q8 40 0 24Q16 16 32 30ZM74 36Q92 40 100 24Q84 16 68 30Z',
    colour,
  ) + fill(`${oval(50, 46, 30, 25)}M10 100Q12 74 50 74Q88 74 90 100Z`, colour);

/** A mythic chest, one second after its letters began to fly. The scene has no ground of its own. */
export const opening = () =>
  [
    at(350 + LEFT, 500, chestBox('mythic')),
    at(330 + LEFT, 610, drawMoment(rigOf('mythic'), ANIMATIONS.open, 0.8 + MOMENT)),
    shadowed(230 + 350 + LEFT, 500 + 70, '85%', 44, ''),
    shadowed(230 + 350 + LEFT, 500 + 100, 'Long a: rain and play', 22, 'letter-spacing="1"'),
    tiles(),
    smallButton(325 + LEFT, 670, 'Close', CROSS),
    smallButton(522 + LEFT, 670, 'My Avatar', AVATAR, true),
  ].join('');

/** The page shines through from behind. */
export const dimmed = () => fill('M0 0H1280V768H0Z', '#081640', 0.8);
export const opened = () => closedPage() + dimmed() + opening();

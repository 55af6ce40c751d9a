import { at } from '../../drawing/paint';
import { tinted } from '../../drawing/palette';
import { chest, chestParts, gem, type Worth } from '../../drawing/things';
import type { Art } from '../../making/asset';
import { image } from '../../making/image';
import { type ButtonState, cabinetWall, chestCard, compartment, drawer } from './cabinet';
import * as gemPage from './gemPage';

const sharp = { density: 2 } as const;

const card = (worth: Worth) => image(328, 125, () => chestCard(worth), sharp);

/** 93 by 89. */
const small = (draw: () => string) => image(93, 89, () => at(1.5, 2, draw(), 0.5), sharp);

/** Stands open, and there is nothing in it. */
const emptyChest = () => {
  const { lidInside, inside, front } = chestParts('common');
  const lid = `<g transform="translate(0 20) scale(1 .6)">${lidInside}</g>`;
  return tinted(lid + inside + front, '#c6ccd8');
};

const BUTTONS: readonly [ButtonState, number][] = [
  ['none', 1],
  ['rest', 1],
  ['over', 1],
  ['down', 0.97],
  ['selected', 1],
  ['selected', 1.02],
  ['selected', 0.97],
];
/** Seven buttons in a row, each 107 by 107: none left, at rest, under the pointer, pressed, and selected likewise. */
const buttons = () =>
  BUTTONS.map(([state, size], i) =>
    at(107 * (i + (1 - size) / 2), 107 * ((1 - size) / 2), compartment(state), (107 / 87) * size),
  ).join('');

export default {
  common_chest_box: card('common'),
  rare_chest_box: card('rare'),
  mythic_chest_box: card('mythic'),
  gem_chest_box: card('gem'),
  common_chest: small(() => chest('common')),
  rare_chest: small(() => chest('rare')),
  mythic_chest: small(() => chest('mythic')),
  gem_chest: small(() => chest('gem')),
  blank_chest: small(emptyChest),
  'TileGroup-sprite': image(749, 107, buttons, sharp),
  // shown at 19 by 15 and a little larger
  'TileGroup-gem': image(38, 30, () => at(1, -0.4, gem('#35b6ff'), 0.122), sharp),
  gem: image(70, 72, () => at(0, 0, gem(), 0.281), sharp),
  'MainContainer--collections': image(1280, 768, cabinetWall, sharp),
  'TilesDraw-background': image(1280, 200, drawer, sharp),
  'MainContainer--primaryCollections': image(1280, 360, gemPage.roof, sharp),
  stars: image(640, 728, gemPage.stars, sharp),
  hero_gem: image(737, 720, gemPage.heroGem, sharp),
} satisfies Art;

import { landscapes } from '#art';
import type { TextureOf } from '../../core/assets/art';
import { image, spriteSheet } from '../../core/assets/assetDescriptors';

type Texture = TextureOf<typeof landscapes>;

export const MOUNTAINS = 'mountains.png' satisfies Texture;
export const LAVA_FILL = 'lavaFill.png' satisfies Texture; // one unit wide, to be stretched
export const STATUE_WORD_MONSTER = 'statueWordMonster.png' satisfies Texture;
export const TEMPLE = 'temple.png' satisfies Texture;
export const BRIDGE = 'bridge.png' satisfies Texture;
export const BUBBLES_BACK = 'bubblesBack.png' satisfies Texture;
export const BUBBLES_FRONT_AR = [
  'bubblesFront01.png',
  'bubblesFront02.png',
  'bubblesFront03.png',
] as const satisfies Texture[];

const { lavaFar, lavaNear } = landscapes.sheets;
export const ASSETS = [
  spriteSheet(lavaFar.json, lavaFar.image),
  spriteSheet(lavaNear.json, lavaNear.image),
  image(LAVA_FILL, landscapes.images[LAVA_FILL]),
];

import { landscapes } from '#art';
import type { TextureOf } from '../../core/assets/art';
import { sfx, spriteSheet } from '../../core/assets/assetDescriptors';

type Texture = TextureOf<typeof landscapes>;

export const BG = 'background.png' satisfies Texture;
export const BUBBLES_AR = ['bubble01.png', 'bubble02.png', 'bubble03.png'] as const satisfies Texture[];
export const UNDERWATER_LOOP = 'underwaterLoop' satisfies keyof typeof landscapes.sounds;

const { underwater } = landscapes.sheets;
export const ASSETS = [spriteSheet(underwater.json, underwater.image)];
export const SOUND_ASSETS = [sfx(UNDERWATER_LOOP, landscapes.sounds[UNDERWATER_LOOP])];

import { vaveriza_multiple_choice as art } from '#art';
import { artOf, type TextureOf } from '../../core/assets/art';
import { TWITCH_ASSETS } from '../../popups';
import { INTRO_VOCAL } from '../common/activity';

type Texture = TextureOf<typeof art>;
export const MOUNTAIN = 'whiteHills50.png' satisfies Texture;
export const SKY_EDGE = 'skyEdge.png' satisfies Texture;
export const LANDS = ['land1.png', 'land2.png', 'land3.png'] as const satisfies Texture[];
export const CLOUD_1 = 'cloud1.png' satisfies Texture;
export const CLOUD_2 = 'cloud2.png' satisfies Texture;
export const SFX_SWOOSH = 'vaverizaSwoosh' satisfies keyof typeof art.sounds;

export const REQUIRED_EXTRAS = [INTRO_VOCAL];

export const ASSETS = [...artOf(art), ...TWITCH_ASSETS];

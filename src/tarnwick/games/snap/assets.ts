import { snap as art } from '#art';
import { artOf, type TextureOf } from '../../core/assets/art';
import { TWITCH_ASSETS } from '../../popups';
import { INTRO_VOCAL } from '../common/activity';

type Texture = TextureOf<typeof art>;

/** Any two fit side by side. */
export const GARDENS = [
  'snapBackground.png',
  'snapBackground2.png',
  'snapBackground3.png',
  'snapBackground4.png',
] satisfies Texture[];
export const POSTER_POST = 'post.png' satisfies Texture;
export const POSTER_PANELS = 'snapPoster' satisfies Texture;
export const FIND_ICON = 'snapFindIcon' satisfies Texture;
export const SFX_SWOOSH = 'vaverizaSwoosh' satisfies keyof typeof art.sounds;

export const REQUIRED_EXTRAS = [INTRO_VOCAL];

export const ASSETS = [...artOf(art), ...TWITCH_ASSETS];

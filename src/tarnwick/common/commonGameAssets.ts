import { common } from '#art';
import { artOf, type TextureOf } from '../core/assets/art';

export const PLANET = 'planet.png' satisfies TextureOf<typeof common>;

/** The chimes of a growing streak, each higher than the one before. */
export const CORRECT_AR = [
  'correct01',
  'correct02',
  'correct03',
  'correct04',
  'correct05',
  'correct06',
  'correct07',
  'correct08',
  'correct09',
  'correct10',
] as const satisfies readonly (keyof typeof common.sounds)[];
export const WRONG_01 = 'wrong01' satisfies keyof typeof common.sounds;

export const COMMON_GAME_ASSETS = artOf(common);

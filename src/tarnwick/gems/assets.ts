import { gems } from '#art';
import { artOf, type TextureOf } from '../core/assets/art';

export const GEM = 'gem.png' satisfies TextureOf<typeof gems>;
export const GEM_SPARKLE = 'gemSparkle' satisfies keyof typeof gems.skeletons;
export const DEFAULT_ASSETS = artOf(gems);

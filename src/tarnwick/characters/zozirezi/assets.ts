import { zozirezi } from '#art';
import { type AnimationOf, artOf } from '../../core/assets/art';

export const ZOZIREZI_SKELETON = 'zozirezi' satisfies keyof typeof zozirezi.skeletons;
export const STAR_SKELETON = 'zozireziStarParticle' satisfies keyof typeof zozirezi.skeletons;

export type ZozireziAnimation = AnimationOf<(typeof zozirezi.skeletons)[typeof ZOZIREZI_SKELETON]>;
export const STAR_ANIMATION: AnimationOf<(typeof zozirezi.skeletons)[typeof STAR_SKELETON]> = 'Star_Anim';

export const ASSETS = artOf(zozirezi);

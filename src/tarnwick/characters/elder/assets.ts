import { elder } from '#art';
import { artOf } from '../../core/assets/art';

export const ELDER = 'elder' satisfies keyof typeof elder.skeletons;
export const ASSETS = artOf(elder);

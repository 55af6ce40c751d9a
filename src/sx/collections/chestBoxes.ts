import { collections } from '#art';
import type { ChestReward } from './collectionsQueries';

const { images } = collections;
const boxes: Record<ChestReward['rarity'], string | undefined> = {
  COMMON: images.common_chest_box,
  RARE: images.rare_chest_box,
  MYTHIC: images.mythic_chest_box,
  GEM: images.gem_chest_box,
  BLANK: undefined,
};
/** The chest before its banner; a mission without a chest has none. */
export const getChestBoxAsset = (rarity: ChestReward['rarity']) => boxes[rarity];

/** What the chest was earned with. */
export function labelOf({ source }: Pick<ChestReward, 'source'>) {
  if (!source) return { heading: 'Bonus!', description: 'For your hard work' };
  const { averageAccuracy, title } = source;
  return { heading: averageAccuracy === null ? '' : `${averageAccuracy}%`, description: title ?? '' };
}

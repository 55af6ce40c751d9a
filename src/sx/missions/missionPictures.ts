import { activity_select, collections, missions } from '#art';
import { findKind } from '../../activityKinds';
import type { StudentMission } from './missionsQueries';

/** Where the journey shows a face, older students have a picture of their own. */
export function pictureOfKind(code: string) {
  const kind = findKind(code);
  if (kind?.olderPicture) return missions.images[kind.olderPicture];
  return activity_select.images[kind?.picture ?? 'DefaultIcon'];
}

const chestPictures = {
  COMMON: collections.images.common_chest,
  GEM: collections.images.gem_chest,
  RARE: collections.images.rare_chest,
  MYTHIC: collections.images.mythic_chest,
  BLANK: collections.images.blank_chest,
};
export const pictureOfChest = (chest: StudentMission['chest']) => chestPictures[chest];

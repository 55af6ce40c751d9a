import { activity_select, collections, missions } from '#art';
import type { StudentMission } from './missionsQueries';

const own = missions.images;
const journeys = activity_select.images;
const LESSON = journeys.SDIcon;

/** By kind in lower case. */
const activityPictures: Record<string, string> = {
  ...{ cp: own.cp_icon, fc: own.fc_icon, fwm: own.fwm_icon, mc: own.mc_icon, smc: own.smc_icon },
  ...{ ss: own.ss_icon, st: own.st_icon, stw: own.stw_icon, sw: own.sw_icon, wb: own.wb_icon },
  ...{ fw: journeys.FWIcon, mem: journeys.MEMIcon, wam: journeys.WAMIcon },
  ...{ instructional: journeys.VideoIcon, spell_test: journeys.SpellTestIcon },
  ...{ lesson: LESSON, sd: LESSON, tupperware: LESSON },
};

export function pictureOfKind(kind: string) {
  const known = kind.toLowerCase();
  return (Object.hasOwn(activityPictures, known) && activityPictures[known]) || journeys.DefaultIcon;
}

const chestPictures = {
  COMMON: collections.images.common_chest,
  GEM: collections.images.gem_chest,
  RARE: collections.images.rare_chest,
  MYTHIC: collections.images.mythic_chest,
  BLANK: collections.images.blank_chest,
};
export const pictureOfChest = (chest: StudentMission['chest']) => chestPictures[chest];

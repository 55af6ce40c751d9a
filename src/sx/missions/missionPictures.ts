import { activity_select, collections, missions } from '#art';
import type { StudentMission } from './missionsQueries';

const journeys = activity_select.images;

/** By kind in lower case. Where the journey shows a face, older students have a picture of their own. */
const activityPictures: Record<string, string> = {
  cp: missions.images.cp_icon,
  fc: missions.images.fc_icon,
  fw: journeys.FWIcon,
  fwm: missions.images.fwm_icon,
  instructional: journeys.VideoIcon,
  mc: missions.images.mc_icon,
  mem: journeys.MEMIcon,
  smc: missions.images.smc_icon,
  spell_test: journeys.SpellTestIcon,
  ss: missions.images.ss_icon,
  st: missions.images.st_icon,
  stw: missions.images.stw_icon,
  sw: missions.images.sw_icon,
  lesson: journeys.SDIcon,
  sd: journeys.SDIcon,
  tupperware: journeys.SDIcon,
  wam: journeys.WAMIcon,
  wb: missions.images.wb_icon,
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

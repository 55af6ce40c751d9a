import { activity_select } from '#art';
import type { ActivityKind } from '../report_model';

const { images } = activity_select;

const pictures: Partial<Record<ActivityKind, string>> = {
  Instructional: images.VideoIcon,
  Lesson: images.SDIcon,
  tupperware: images.SDIcon,
  pre_test: images.SpellTestIcon,
  post_test: images.SpellTestIcon,
  spell_test: images.SpellTestIcon,
  cp: images.CPIcon,
  fc: images.FCIcon,
  fw: images.FWIcon,
  fwm: images.FWMIcon,
  mc: images.MCIcon,
  mem: images.MEMIcon,
  smc: images.SMCIcon,
  ss: images.SSIcon,
  st: images.STIcon,
  stw: images.STWIcon,
  sw: images.SWIcon,
  wam: images.WAMIcon,
  wb: images.WBIcon,
};

/** Who plays in an activity, for pictures of 80 by 80. */
export const pictureOfKind = (kind: ActivityKind) => pictures[kind] ?? images.DefaultIcon;

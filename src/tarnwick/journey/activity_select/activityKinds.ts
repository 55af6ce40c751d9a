import { activity_select } from '#art';
import { type AssetDescriptor, image } from '../../core/assets/assetDescriptors';
import type { JourneyActivityTile } from './props';

const { images } = activity_select;
type Icon = Extract<keyof typeof images, `${string}Icon`>;

const FALLBACK_ICON: Icon = 'DefaultIcon';

/** By kind in lower case. */
const primaryActivityIcons: Record<string, Icon> = {
  instructional: 'VideoIcon',
  spell_test: 'SpellTestIcon',
  fc: 'FCIcon',
  stw: 'STWIcon',
  tc: 'VaverizaIcon',
  st: 'STIcon',
  fwm: 'FWMIcon',
  smc: 'SMCIcon',
  ss: 'SSIcon',
  wam: 'WAMIcon',
  lesson: 'SDIcon',
  tupperware: 'SDIcon',
  sd: 'SDIcon',
  ws: 'WSIcon',
  sj: 'SJIcon',
  mc: 'MCIcon',
  cp: 'CPIcon',
  fw: 'FWIcon',
  fwacroc: 'FWACrocIcon',
  fwapenguin: 'FWAPenguinIcon',
  mem: 'MEMIcon',
  wb: 'WBIcon',
  wbc: 'WBCIcon',
  wbw: 'WBWIcon',
  sw: 'SWIcon',
  jig: 'JIGIcon',
  fcu: 'FCUIcon',
  snap: 'SNAPIcon',
};
export const ALL_KINDS = Object.keys(primaryActivityIcons);

export function getIcon(kind: string) {
  const known = kind.toLowerCase();
  return Object.hasOwn(primaryActivityIcons, known)
    ? (primaryActivityIcons[known] ?? FALLBACK_ICON)
    : FALLBACK_ICON;
}

export const getTextureKeyForKind = (kind: string) => `${kind}_icon`;

/** One picture for each kind that the mission has. */
export const iconsFor = (activities: readonly JourneyActivityTile[]): AssetDescriptor[] =>
  [...new Set(activities.map(({ kind }) => kind))].map((kind) =>
    image(getTextureKeyForKind(kind), images[getIcon(kind)]),
  );

const NON_SCOREABLE_GAME_KINDS = ['lesson', 'tupperware', 'ss', 'mem', 'wam'];

/** Kinds that only say whether they are finished have no score to show. */
export const isScoreable = ({ kind }: Pick<JourneyActivityTile, 'kind'>) =>
  !NON_SCOREABLE_GAME_KINDS.includes(kind.toLowerCase());

import { activity_select } from '#art';
import { activityKinds, findKind, hasMarks, type KindCode } from '../../../activityKinds';
import { type AssetDescriptor, image } from '../../core/assets/assetDescriptors';
import type { JourneyActivityTile } from './props';

const { images } = activity_select;
type Icon = Extract<keyof typeof images, `${string}Icon`>;

const FALLBACK_ICON: Icon = 'DefaultIcon';

/** Of games that no mission holds yet. All others have theirs in the catalogue of activities, and only there. */
const laterIcons = {
  tc: 'VaverizaIcon',
  ws: 'WSIcon',
  sj: 'SJIcon',
  fwacroc: 'FWACrocIcon',
  fwapenguin: 'FWAPenguinIcon',
  wbc: 'WBCIcon',
  wbw: 'WBWIcon',
  jig: 'JIGIcon',
  fcu: 'FCUIcon',
  snap: 'SNAPIcon',
} satisfies Record<string, Icon> & { [Code in KindCode]?: never };
const moreIcons = new Map<string, Icon>(Object.entries(laterIcons));
export const ALL_KINDS = [...Object.keys(activityKinds), ...moreIcons.keys()];

export const getIcon = (kind: string): Icon =>
  findKind(kind)?.picture ?? moreIcons.get(kind.toLowerCase()) ?? FALLBACK_ICON;

export const getTextureKeyForKind = (kind: string) => `${kind}_icon`;

/** One picture for each kind that the mission has. */
export const iconsFor = (activities: readonly JourneyActivityTile[]): AssetDescriptor[] =>
  [...new Set(activities.map(({ kind }) => kind))].map((kind) =>
    image(getTextureKeyForKind(kind), images[getIcon(kind)]),
  );

/** Kinds that only say whether they are finished have no score to show. */
export const isScoreable = ({ kind }: Pick<JourneyActivityTile, 'kind'>) =>
  hasMarks(kind) && findKind(kind)?.hasScore !== false;

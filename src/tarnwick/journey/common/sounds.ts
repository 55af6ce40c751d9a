import { journey } from '#art';
import { sfx } from '../../core/assets/assetDescriptors';

type Sound = keyof typeof journey.sounds;

/** One of them plays when a page turns. */
export const SWOOSH_AR = [
  'swoosh00',
  'swoosh01',
  'swoosh02',
  'swoosh03',
  'swoosh04',
] as const satisfies readonly Sound[];

/** A locked card answers with it. */
export const PADLOCK = 'padlock' satisfies Sound;

export const SOUND_ASSETS = Object.entries(journey.sounds).map(([key, url]) => sfx(key, url));

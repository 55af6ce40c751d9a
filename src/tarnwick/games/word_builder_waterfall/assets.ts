import { word_builder_waterfall } from '#art';
import { artOf, type TextureOf } from '../../core/assets/art';
import { AS_IN_VOCAL, INTRO_VOCAL } from '../common/activity';

/** Compiles only for a picture that the workshop makes. */
export const picture = (name: TextureOf<typeof word_builder_waterfall>) => name;

type Sound = keyof typeof word_builder_waterfall.sounds;
export const SFX_CLICK = 'sfxClick' satisfies Sound;
export const SFX_STONE_DROPS = [
  'sfxStoneDrop1',
  'sfxStoneDrop2',
  'sfxStoneDrop3',
  'sfxStoneDrop4',
  'sfxStoneDrop5',
] as const satisfies Sound[];

const stream = { assetKey: 'sfxSmallStream' satisfies Sound, volume: 0.3 };
/** Twice, and never in step: nobody hears it begin again. */
export const AMBIENCE = { loops: [stream, { ...stream, delay: 2.5 }] };

export const REQUIRED_EXTRAS = [INTRO_VOCAL, AS_IN_VOCAL];

export const ASSETS = artOf(word_builder_waterfall);

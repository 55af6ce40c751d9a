import { code_phrase } from '#art';
import { artOf, type TextureOf } from '../../core/assets/art';
import { font } from '../../core/assets/assetDescriptors';
import { getDynamicFontURL, MIKADO_ASSET_KEY, MIKADO_FILE } from '../../core/assets/fonts';
import { INTRO_VOCAL } from '../common/activity';
import { PANEL_PICTURES } from './panelPictures';

type Sound = keyof typeof code_phrase.sounds;

/** Compiles only for a picture that the workshop makes. */
export const picture = (name: TextureOf<typeof code_phrase>) => name;

/** All sounds of a kind: of "sfxWhoosh" there are "sfxWhoosh1", "sfxWhoosh2" … */
export const soundsOf = <Kind extends string>(kind: Kind & (`${Kind}1` extends Sound ? unknown : never)) =>
  (Object.keys(code_phrase.sounds) as Sound[]).filter((key) => key.replace(/\d+$/, '') === kind);
export const sound = (name: Sound) => name;

/** Seen from the middle of the stage, from -1 to 1. */
export const STEREO = { spy: -0.25, van: -0.15, guard: 0.3 };
export const EFFECTS_VOLUME = 0.5;

export const REQUIRED_EXTRAS = [INTRO_VOCAL];

export const ASSETS = [
  ...PANEL_PICTURES,
  ...artOf(code_phrase),
  font(MIKADO_ASSET_KEY, getDynamicFontURL(MIKADO_FILE)),
];

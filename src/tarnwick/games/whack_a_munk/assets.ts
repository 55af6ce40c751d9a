import { whack_a_munk as art } from '#art';
import { artOf, type TextureOf } from '../../core/assets/art';
import { font } from '../../core/assets/assetDescriptors';
import { getDynamicFontURL, MIKADO_ASSET_KEY, MIKADO_FILE } from '../../core/assets/fonts';
import { TWITCH_ASSETS } from '../../popups';
import { INTRO_VOCAL } from '../common/activity';

type Texture = TextureOf<typeof art>;
type Sound = keyof typeof art.sounds;

export const OPENING = 'wam_intro_bg.png' satisfies Texture;
export const HOLE_BACK = 'holeBack.png' satisfies Texture;
export const HOLE_FRONTS = ['holeFront1.png', 'holeFront2.png', 'holeFront3.png'] satisfies Texture[];

export const LIVES_BACKING = 'uiV2HealthBacking.png' satisfies Texture;
export const LIFE_FULL = 'hudLifeFull.png' satisfies Texture;
export const LIFE_EMPTY = 'hudLifeEmpty.png' satisfies Texture;
export const ANSWER_BACKING = 'uiExpectedAnswerBacking.png' satisfies Texture;
export const SCORE_AND_HEALTH_BACKING = 'uiScoreAndHealthBacking.png' satisfies Texture;
export const LIFE_FULL_LARGE = 'hudLifeFullV2.png' satisfies Texture;
export const LIFE_EMPTY_LARGE = 'hudLifeEmptyV2.png' satisfies Texture;

export const VFX_GLOW = ['glow.png'] satisfies Texture[];
export const VFX_RECTANGULAR_GLOW = ['rectangular_glow.png'] satisfies Texture[];
export const VFX_HOLE_GLOW = ['holeGlow.png'] satisfies Texture[];
export const VFX_CARDBITS_STAR = ['starParticle.png'] satisfies Texture[];
export const VFX_DUST_PUFFS = [
  'dustPuff1.png',
  'dustPuff2.png',
  'dustPuff3.png',
  'dustPuff4.png',
] satisfies Texture[];
export const VFX_CARDBITS = [
  'cardBits1.png',
  'cardBits2.png',
  'cardBits3.png',
  'cardBits4.png',
] satisfies Texture[];
const COLOURS = ['red', 'blue', 'purple', 'green', 'yellow'] as const;
export const VFX_SMALL_CONFETTI = COLOURS.map((each) => `confetti_small_${each}.png` satisfies Texture);
export const VFX_BIG_CONFETTI = COLOURS.map((each) => `confetti_big_${each}.png` satisfies Texture);
export const VFX_RIBBON_CONFETTI = COLOURS.map((each) => `confetti_ribbon_${each}.png` satisfies Texture);
export const VFX_BIG_AND_SMALL_CONFETTI = [...VFX_SMALL_CONFETTI, ...VFX_BIG_CONFETTI];

export const SFX_SWOOSH = 'sfxVaverizaSwoosh' satisfies Sound;
export const SFX_POP = 'sfxResultsPop' satisfies Sound;
export const SFX_BANG = 'sfxResultsBang' satisfies Sound;
export const SFX_SMASHES = ['sfxSmash1', 'sfxSmash2', 'sfxSmash3'] satisfies Sound[];
export const SFX_FLASHES = ['sfxFlash1', 'sfxFlash2', 'sfxFlash3'] satisfies Sound[];
export const SFX_LOST_LIFE = 'sfxLostLife' satisfies Sound;
export const SFX_GAINED_LIFE = 'sfxGainedLife' satisfies Sound;
export const FOREST_AMBIENCE = 'backgroundAmbience' satisfies Sound;

const numbered = (name: string, count: number) =>
  Array.from({ length: count }, (_, i) => ({ name: `${name}${i + 1}`, key: `extravocal_${name}${i + 1}` }));
const instructions = numbered('instruct', 3);
const corrections = numbered('wrong', 4);
const misses = numbered('missed', 3);
const praises = numbered('streak_', 10);
const keysOf = (extras: typeof praises) => extras.map(({ key }) => key);
/** One of each kind is heard at a time. */
export const INSTRUCTIONS = keysOf(instructions);
export const CORRECTIONS = keysOf(corrections);
export const MISSES = keysOf(misses);
export const PRAISES = keysOf(praises);

export const REQUIRED_EXTRAS = [INTRO_VOCAL, ...instructions, ...corrections, ...misses, ...praises];

export const ASSETS = [
  ...artOf(art),
  ...TWITCH_ASSETS,
  font(MIKADO_ASSET_KEY, getDynamicFontURL(MIKADO_FILE)),
];

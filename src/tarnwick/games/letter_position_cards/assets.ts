import { letter_position_cards as art } from '#art';
import { type AnimationOf, artOf, type TextureOf } from '../../core/assets/art';
import { generateFramesAr } from '../../core/assets/assetDescriptors';
import { AS_IN_VOCAL, INTRO_VOCAL } from '../common/activity';

type Texture = TextureOf<typeof art>;
export const THEATRE = 'wbcBackground.png' satisfies Texture;
export const CLAM = 'wbcClam.png' satisfies Texture;
export const PEARL = 'wbcPearl.png' satisfies Texture;
export const PEARL_GLOW = generateFramesAr('wbcPearlGlow', 30);
export const CARD_BACK = 'wbcCardBack.png' satisfies Texture;
export const CARD_FRONT = 'wbcCardFront.png' satisfies Texture;
export const CARD_FLIP = 'sfxCardFlip' satisfies keyof typeof art.sounds;

export const STAR = 'starSparkle' satisfies keyof typeof art.skeletons;
export const TWINKLES = ['starburst1', 'starburst2'] as const satisfies AnimationOf<
  (typeof art.skeletons)[typeof STAR]
>[];

const prompt = (name: string) => ({ name, key: `extraVocal_${name}` });
export const PROMPTS = [prompt('prompt01'), prompt('prompt02')] as const;
/** The word itself ends it. */
export const PROMPT_WITH_WORD = prompt('prompt03');
export const REQUIRED_EXTRAS = [INTRO_VOCAL, AS_IN_VOCAL, ...PROMPTS, PROMPT_WITH_WORD];

export const ASSETS = artOf(art);

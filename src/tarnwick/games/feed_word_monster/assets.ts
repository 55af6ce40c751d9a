import { feed_word_monster, word_monster } from '#art';
import { artOf, type TextureOf } from '../../core/assets/art';
import { generateFramesAr } from '../../core/assets/assetDescriptors';
import { WORD_MONSTER_ASSETS } from '../../popups';
import { INTRO_VOCAL } from '../common/activity';

type Texture = TextureOf<typeof feed_word_monster>;
export const CARD = 'card.png' satisfies Texture;
export const BUBBLE = 'bubble.png' satisfies Texture;
export const ZIGZAG = 'zigzag.png' satisfies Texture;
export const TABLETOP = 'tabletop.png' satisfies Texture;
export const PAW = 'paw.png' satisfies Texture;
export const PUPIL = 'pupil.png' satisfies Texture;
export const EYELID = 'eyelid0001.png' satisfies Texture;

/** What the Word Monster does, frame by frame. */
export const IDLE = generateFramesAr('idle', 13);
export const OPEN = generateFramesAr('open', 15);
export const ASLEEP = generateFramesAr('sleep', 79);
export const RIGHT = generateFramesAr('correct', 42);
export const WRONG = generateFramesAr('wrong', 39);

type Sound = keyof typeof feed_word_monster.sounds | keyof typeof word_monster.sounds;
export const SFX_CORRECT_EAT_AR = ['eat01', 'eat02Long', 'eat03Long', 'eat04'] as const satisfies Sound[];
export const SFX_WRONG_EAT_AR = ['eat01', 'eat02Short', 'eat03Short', 'eat05'] as const satisfies Sound[];
export const SFX_BURP = 'burp' satisfies Sound;
export const SFX_WHIMPER = 'whimper' satisfies Sound;
export const SFX_SNORE = 'snore02' satisfies Sound;

export const REQUIRED_EXTRAS = [INTRO_VOCAL];

export const ASSETS = [...artOf(feed_word_monster, word_monster), ...WORD_MONSTER_ASSETS];

import { floating_words as art } from '#art';
import { artOf, type TextureOf } from '../../core/assets/art';
import { generateFramesAr } from '../../core/assets/assetDescriptors';
import { ZOZIREZI_ASSETS } from '../../popups';
import { INTRO_VOCAL } from '../common/activity';

type Texture = TextureOf<typeof art>;
export const SEA = {
  background: 'fwBackground.png' satisfies Texture,
  bubbles: [
    'fwBackgroundBubble01.png',
    'fwBackgroundBubble02.png',
    'fwBackgroundBubble03.png',
  ] satisfies Texture[],
  left: -128,
};
export const POPS_AR = ['pop1', 'pop2', 'pop3', 'pop4', 'pop5'] satisfies (keyof typeof art.sounds)[];

type Family = Texture extends infer Name ? (Name extends `${infer F}Idle0001.png` ? F : never) : never;
const movesOf = (family: Family) => ({
  idle: generateFramesAr(`${family}Idle`, 30),
  correct: generateFramesAr(`${family}Correct`, 3),
  wrong: generateFramesAr(`${family}Wrong`, 5),
});
/** Three kinds of passengers, so that neighbours differ. */
export const BUBBLES = [movesOf('fwaBubble'), movesOf('fwaBubble2'), movesOf('fwaBubble3')] as const;

export const REQUIRED_EXTRAS = [INTRO_VOCAL];

export const ASSETS = [...artOf(art), ...ZOZIREZI_ASSETS];

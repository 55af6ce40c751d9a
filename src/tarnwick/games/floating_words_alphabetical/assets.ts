import { floating_words_alphabetical as art } from '#art';
import type { TextureOf } from '../../core/assets/art';
import { generateFramesAr, sfx, spriteSheet } from '../../core/assets/assetDescriptors';
import { INTRO_VOCAL } from '../common/activity';

type Texture = TextureOf<typeof art>;
export const SKY_GRADIENT = 'fwaSkyGradient.png' satisfies Texture;
export const STATIC_CLOUD = 'fwaStaticCloud.png' satisfies Texture;
export const CLOUDS_AR = ['fwaCloud01.png', 'fwaCloud02.png', 'fwaCloud03.png'] satisfies Texture[];
export const RIP = 'rip' satisfies keyof typeof art.sounds;

type Jumper = Texture extends infer Name ? (Name extends `${infer J}Idle0001.png` ? J : never) : never;
const movesOf = (jumper: Jumper) => ({
  idle: generateFramesAr(`${jumper}Idle`, 2),
  correct: generateFramesAr(`${jumper}Correct`, 2),
  wrong: generateFramesAr(`${jumper}Wrong`, 2),
});

const sheet = (name: keyof typeof art.sheets) => spriteSheet(art.sheets[name].json, art.sheets[name].image);

/** Who hangs from the parachutes, three of each kind, so that neighbours differ. */
export const TEAMS = {
  fwaCroc: {
    jumpers: [movesOf('fwaCroc'), movesOf('fwaCroc2'), movesOf('fwaCroc3')],
    assets: [sheet('croc-32bit')],
  },
  fwaPenguin: {
    jumpers: [movesOf('fwaPenguin'), movesOf('fwaPenguin2'), movesOf('fwaPenguin3')],
    assets: [sheet('penguin-32bit')],
  },
} as const;
export type Team = keyof typeof TEAMS;

export const PROMPT_FIRST_WORD = { name: 'promptFirstWord', key: 'extraVocal_promptFirstWord' };
export const PROMPT_NEXT_WORD = { name: 'promptNextWord', key: 'extraVocal_promptNextWord' };
export const PROMPT_AFTER_WORD = { name: 'promptAfterWord', key: 'extraVocal_promptAfterWord' };
export const REQUIRED_EXTRAS = [INTRO_VOCAL, PROMPT_FIRST_WORD, PROMPT_NEXT_WORD, PROMPT_AFTER_WORD];

export const ASSETS = [sheet('game-8bit'), sheet('game-32bit'), sfx(RIP, art.sounds[RIP])];

import { results } from '#art';
import type { TextureOf } from '../core/assets/art';
import { sfx, spine, spriteSheet } from '../core/assets/assetDescriptors';
import { CORE_ASSETS } from '../core/assets/coreAssets';
import { UI_ASSETS } from '../ui';

type Picture = TextureOf<typeof results>;
type Sound = keyof typeof results.sounds;

export const BG = 'resultsPaper.png' satisfies Picture;
export const QV_LOGO = 'resultsLogo.png' satisfies Picture;
export const OLD_SCORE = 'resultsOldScore.png' satisfies Picture;
export const NEW_SCORE = 'resultsNewScore.png' satisfies Picture;
export const GOLD_TROPHY = 'resultsTrophyGold.png' satisfies Picture;
export const SILVER_TROPHY = 'resultsTrophySilver.png' satisfies Picture;
export const BRONZE_TROPHY = 'resultsTrophyBronze.png' satisfies Picture;
export const NO_TROPHY = 'resultsTrophyNo.png' satisfies Picture;
export const GOLD_CONGRATS = 'resultsCongratsGold.png' satisfies Picture;
export const SILVER_CONGRATS = 'resultsCongratsSilver.png' satisfies Picture;
export const BRONZE_CONGRATS = 'resultsCongratsBronze.png' satisfies Picture;
export const NO_CONGRATS = 'resultsCongratsNo.png' satisfies Picture;
export const COMPLETE_TICK = 'resultsCompleteTick.png' satisfies Picture;
export const ACTIVITY_COMPLETE = 'resultsActivityComplete.png' satisfies Picture;
export const PLANET = 'resultsPlanet.png' satisfies Picture;

export const CONFETTI = 'confetti' satisfies keyof typeof results.skeletons;
export const STAR_BURST = 'starBurst' satisfies keyof typeof results.skeletons;

export const TICKER = 'ticker' satisfies Sound;
export const POP = 'pop' satisfies Sound;
export const OUTRO = 'outro' satisfies Sound;
export const CONFETTI_POP = 'confettiPop' satisfies Sound;
export const TROPHY_UPGRADE = 'trophyUpgrade' satisfies Sound;
export const CHEERING = 'cheering' satisfies Sound;
export const HIDDEN_KEYS_SOUND = 'hiddenKeysSound' satisfies Sound;
export const WOOSH_AR = ['woosh01', 'woosh02', 'woosh03', 'woosh04'] as const satisfies readonly Sound[];

/** The rising sound of a count, by its length: the last one takes the three seconds from 0 to 100. */
export const ASCENDING = 'resultsAscending';
const ascents = Object.keys(results.sounds).filter((key) => key.startsWith(ASCENDING)) as Sound[];
export const ASCENDING_AR = ascents.map((key) => results.sounds[key]);

export const KEY_GOLD_TROPHY = 'extraVocal_goldTrophy';
export const KEY_SILVER_TROPHY = 'extraVocal_silverTrophy';
export const KEY_BRONZE_TROPHY = 'extraVocal_bronzeTrophy';
export const KEY_NO_TROPHY = 'extraVocal_notTrophy';
/** The host's name of each spoken message. */
export const POTENTIAL_EXTRAS = [
  { name: 'goldTrophy', key: KEY_GOLD_TROPHY },
  { name: 'silverTrophy', key: KEY_SILVER_TROPHY },
  { name: 'bronzeTrophy', key: KEY_BRONZE_TROPHY },
  { name: 'noTrophy', key: KEY_NO_TROPHY },
];

const sheets = Object.values(results.sheets).map(({ json, image }) => spriteSheet(json, image));
const skeletons = ([CONFETTI, STAR_BURST] as const).map((key) => {
  const { json, pages, atlas } = results.skeletons[key];
  return spine(key, json, pages, atlas);
});
const SOUNDS: readonly Sound[] = [
  TICKER,
  POP,
  OUTRO,
  CONFETTI_POP,
  TROPHY_UPGRADE,
  CHEERING,
  HIDDEN_KEYS_SOUND,
  ...WOOSH_AR,
];
const sounds = SOUNDS.map((key) => sfx(key, results.sounds[key]));

export const ASSETS = [...CORE_ASSETS, ...UI_ASSETS, ...sheets, ...skeletons, ...sounds];

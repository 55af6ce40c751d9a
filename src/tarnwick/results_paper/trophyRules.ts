import * as assets from './resultsAssets';

export const GOLD_TROPHY = 'goldTrophy';
export const SILVER_TROPHY = 'silverTrophy';
export const BRONZE_TROPHY = 'bronzeTrophy';
export const NO_TROPHY = 'noTrophy';

const TROPHY_RULES = {
  [GOLD_TROPHY]: {
    trophyTexture: assets.GOLD_TROPHY,
    congratsTexture: assets.GOLD_CONGRATS,
    trophyVocalKey: assets.KEY_GOLD_TROPHY,
  },
  [SILVER_TROPHY]: {
    trophyTexture: assets.SILVER_TROPHY,
    congratsTexture: assets.SILVER_CONGRATS,
    trophyVocalKey: assets.KEY_SILVER_TROPHY,
  },
  [BRONZE_TROPHY]: {
    trophyTexture: assets.BRONZE_TROPHY,
    congratsTexture: assets.BRONZE_CONGRATS,
    trophyVocalKey: assets.KEY_BRONZE_TROPHY,
  },
  [NO_TROPHY]: {
    trophyTexture: assets.NO_TROPHY,
    congratsTexture: assets.NO_CONGRATS,
    trophyVocalKey: assets.KEY_NO_TROPHY,
  },
};
export type TrophyName = keyof typeof TROPHY_RULES;

type Thresholds = Record<'percentToGold' | 'percentToSilver' | 'percentToBronze', number>;

export function getTrophyName(percent: number, { state }: { state: Thresholds }): TrophyName {
  if (percent >= state.percentToGold) return GOLD_TROPHY;
  if (percent >= state.percentToSilver) return SILVER_TROPHY;
  return percent >= state.percentToBronze ? BRONZE_TROPHY : NO_TROPHY;
}

export const getTrophyRule = (name: TrophyName) => TROPHY_RULES[name];
export const getTrophyTexture = (name: TrophyName) => getTrophyRule(name).trophyTexture;
export const getCongratsTexture = (name: TrophyName) => getTrophyRule(name).congratsTexture;
export const getTrophyVocalKey = (name: TrophyName) => getTrophyRule(name).trophyVocalKey;

export const justUpgradedPast = (threshold: number, previousBest: number, percent: number) =>
  previousBest < threshold && threshold <= percent;
export const justDowngradedPast = (threshold: number, previousBest: number, percent: number) =>
  percent < threshold && threshold <= previousBest;

export const SCORE_TICKER_DUR = 3; // seconds from 0 to 100
/** Seconds that the count takes from one score to another. */
export const timeUntilThreshold = (from: number, to: number) =>
  (SCORE_TICKER_DUR * Math.abs(to - from)) / 100;

import { clamp } from '../common/mathHelpers';
import { getMaxNumGems } from './resultsConstants';

/** The gems that a score is worth. */
export const calculateNumGemsForScore = (score: number) =>
  Math.floor((clamp(score, 0, 100) * getMaxNumGems()) / 100);

export const calculatePercentPerGem = () => Math.floor(100 / getMaxNumGems());

export const calculateNumNewGems = (previousBest: number, percent: number) =>
  Math.max(calculateNumGemsForScore(percent) - calculateNumGemsForScore(previousBest), 0);

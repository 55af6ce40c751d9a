import { type ChestType, GEM_CHEST, isChestType } from '../chests';
import { defineComponent, type Instance } from '../core/declare';
import { isUnset } from '../core/helpers/valueUtils';
import type { ExtraVocal } from '../student/activityProps';
import { getReleaseStage, SCORE_TYPE_PERCENT, STAGE_0 } from './resultsConstants';
import type { TrophyName } from './trophyRules';

/** What the page says of the activity that has ended. */
export type Results = {
  needsToShowMissionComplete: boolean;
  percentCorrect?: number;
  /** What the mission earns: a kind of chest, "BLANK" for none. */
  chest?: string;
  needsToRefreshDivOffsets?: boolean;
  // From release stage 1 on.
  title?: string;
  scoreType?: string;
  previousBest?: number;
  attemptCount?: number;
  needsTrophyVocal?: boolean;
  extraVocals?: readonly ExtraVocal[] | undefined;
};

function check<Field extends keyof Results>(
  results: Results,
  field: Field,
  isValid: (value: unknown) => boolean,
) {
  const value = results[field];
  if (!isValid(value)) throw new Error(`Invalid value for results.${field}: ${value}`);
  return value as NonNullable<Results[Field]>;
}
const isBoolean = (value: unknown) => typeof value === 'boolean';
const isGiven = (value: unknown) => !isUnset(value);
const isCount = (value: unknown) => typeof value === 'number' && value >= 0;
const isPercent = (value: unknown) => isCount(value) && (value as number) <= 100;

const initialState = {
  _needsToShowMissionComplete: null as boolean | null,
  _title: null as string | null,
  _scoreType: null as string | null,
  _previousBest: null as number | null,
  _previousBestTrophyName: null as TrophyName | null,
  _percentCorrect: null as number | null,
  _trophyName: null as TrophyName | null,
  _attemptCount: null as number | null,
  _needsTrophyVocal: null as boolean | null,
  /** Null for a mission without a chest. */
  chest: null as ChestType | null,
  extraVocals: [] as readonly ExtraVocal[],
};

const whole = (value: number | null) => Math.floor(value ?? 0);

/** Singleton: the checked results. Fields that the release stage does not use stay null. */
const respData = defineComponent({
  type: 'respData',
  state: initialState,
  init(state, results: Results) {
    const { chest = GEM_CHEST } = results;
    state.chest = isChestType(chest) ? chest : null;
    state._needsToShowMissionComplete = check(results, 'needsToShowMissionComplete', isBoolean);
    state.extraVocals = results.extraVocals ?? [];
    if (getReleaseStage() === STAGE_0) {
      state._scoreType = SCORE_TYPE_PERCENT;
      state._previousBest = 0;
      state._percentCorrect = check(results, 'percentCorrect', isPercent);
      state._needsTrophyVocal = false;
      return;
    }
    state._title = check(results, 'title', isGiven);
    state._scoreType = check(results, 'scoreType', isGiven);
    if (state._scoreType === SCORE_TYPE_PERCENT) {
      state._previousBest = check(results, 'previousBest', isPercent);
      state._percentCorrect = check(results, 'percentCorrect', isPercent);
    }
    state._attemptCount = check(results, 'attemptCount', isCount);
    state._needsTrophyVocal = Boolean(results.needsTrophyVocal);
  },
  helpers: {
    getNeedsToShowMissionComplete: (state) => state._needsToShowMissionComplete === true,
    getTitle: (state) => state._title ?? '',
    getScoreType: (state) => state._scoreType,
    getPreviousBest: (state) => whole(state._previousBest),
    getPercentCorrect: (state) => whole(state._percentCorrect),
    getAttemptCount: (state) => whole(state._attemptCount),
    setPreviousBestTrophyName(state, name: TrophyName) {
      state._previousBestTrophyName = name;
    },
    getPreviousBestTrophyName: (state) => state._previousBestTrophyName,
    setTrophyName(state, name: TrophyName) {
      state._trophyName = name;
    },
    getTrophyName: (state) => state._trophyName,
    needsToPlayTrophyVocal: (state) => state._needsTrophyVocal === true,
  },
});
export default respData;

export const createRespData = (results: Results) => ({ type: 'respData' as const, init: results });

declare global {
  interface Components {
    respData: Instance<typeof respData>;
  }
}

import type { HostCallbacks } from '../core/context';

const callbackNames = [
  'onActivityCompleted',
  'onActivityPaused',
  'onActivityReachedEnd',
  'onActivityReady',
  'onActivityResumed',
  'onActivityStarted',
  'onArcadeReady',
  'onArcadeSaveScore',
  'onArcadeSpendGems',
  'onAvatarContainerReady',
  'onBoardBaked',
  'onBoardCompleted',
  'onBoardReset',
  'onExit',
  'onFailed',
  'onForceBrowserRefresh',
  'onGoToCollections',
  'onGoToHexlark',
  'onGoToMissions',
  'onGoToMyAvatar',
  'onJourneyActivitySelected',
  'onJourneyDiagSelected',
  'onJourneyMissionSelected',
  'onJourneyReady',
  'onNewBoardRequested',
  'onPreloaderReady',
  'onQuestionFailed',
  'onQuestionPassed',
  'onQuestionStarted',
  'onResultReady',
  'onRetryActivity',
  'onRewardAccepted',
  'onRewardCancelled',
  'onRewardReady',
  'onTileMoved',
  'onWordTempleReady',
];

export type HostCall = { name: string; payload?: unknown };

/** A page that takes every callback and notes it; `own` ones are called as well, and one set to null is missing. */
export function createHostLog(own: Record<string, HostCallbacks[string] | null> = {}) {
  const calls: HostCall[] = [];
  const callbacks: HostCallbacks = {};
  for (const name of new Set([...callbackNames, ...Object.keys(own)])) {
    if (own[name] === null) continue;
    callbacks[name] = (payload) => {
      calls.push(payload === undefined ? { name } : { name, payload });
      own[name]?.(payload);
    };
  }
  return {
    callbacks,
    calls,
    names: () => calls.map(({ name }) => name),
    payloadsOf: (name: string) => calls.filter((call) => call.name === name).map(({ payload }) => payload),
  };
}

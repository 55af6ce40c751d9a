import type { HostCallbacks } from '../context';
import { defineComponent, type Instance } from '../declare';
import { logInfo, logStyledInfo, logWarning } from '../logger';

export const ACTIVITY_EXIT = 'onExit';
export const GO_TO_HEXLARK = 'onGoToHexlark';

const initialState = { callbackFunctions: null as HostCallbacks | null };
type DispatchState = typeof initialState;

/** A view says what it knows: not every question has a number or a word. */
type Question = { question?: number; id?: string; name?: string };
type Answered = Question & { answers: unknown };
type Colour = { backgroundColour: string };
type TileMove = Record<string, unknown>;

function callHost(state: DispatchState, name: string, payload?: unknown) {
  const callback = state.callbackFunctions?.[name];
  if (!callback) throw new Error(`Tried to call ${name}() but dispatch callback is null`);
  logStyledInfo(`dispatch: ${name}()`);
  if (!payload) return callback();
  logInfo('payload', payload);
  callback(payload);
}

/** A helper whose callback takes nothing. */
const tell = (name: string) => (state: DispatchState) => callHost(state, name);
const tellColour =
  (name: string) =>
  (state: DispatchState, { backgroundColour }: Colour) =>
    callHost(state, name, { backgroundColor: backgroundColour });
const tellTiles = (name: string, extra: string) => (state: DispatchState, payload: TileMove) =>
  callHost(state, name, { extra, ...payload });

const tellQuestion =
  (name: string) =>
  (state: DispatchState, { question, id, name: word }: Question) =>
    callHost(state, name, { question, id, name: word });
const tellAnswers =
  (name: string) =>
  (state: DispatchState, { question, id, name: word, answers }: Answered) =>
    callHost(state, name, { question, id, name: word, answers });

/** Singleton: how a view talks to the page that hosts it. A callback that the page did not give is an error. */
const dispatch = defineComponent({
  type: 'dispatch',
  state: initialState,
  helpers: {
    setCallbackFunctions(state, callbacks: HostCallbacks) {
      state.callbackFunctions = callbacks;
    },
    hasCallback: (state, name: string) => Boolean(state.callbackFunctions?.[name]),

    failedToLoad(state, addresses: readonly string[]) {
      callHost(state, 'onFailed', { reason: 'AssetsMissing', payload: JSON.stringify(addresses) });
      logWarning('Failed to load the following assets', addresses);
    },
    failedWebGLTest: (state) => callHost(state, 'onFailed', { reason: 'WebGLNotSupported' }),
    preloaderReady: tellColour('onPreloaderReady'),

    activityReady: tell('onActivityReady'),
    activityStarted: (state, { seed }: { seed?: number | string | null }) =>
      callHost(state, 'onActivityStarted', { seed }),
    /** Questions count from 1. */
    questionStarted: tellQuestion('onQuestionStarted'),
    questionPassed: tellAnswers('onQuestionPassed'),
    questionPassedOnRepeatAttempt: (_state, _answered: Answered & { attemptNum: number }) =>
      logWarning('dispatch: questionPassedOnRepeatAttempt() is not implemented yet'),
    questionFailed: tellAnswers('onQuestionFailed'),
    activityCompleted: (state, { score }: { score: number | string }) =>
      callHost(state, 'onActivityCompleted', { score }),
    activityPaused: tell('onActivityPaused'),
    activityResumed: tell('onActivityResumed'),
    activityExit: tell(ACTIVITY_EXIT),
    activityShowResults: tell('onActivityReachedEnd'),
    activitySkipResults: tell(ACTIVITY_EXIT),

    resultsReady: tell('onResultReady'),
    resultsRetryActivity: tell('onRetryActivity'),
    resultsGoToMissions: tell('onGoToMissions'),
    resultsGoToCollections: tell('onGoToCollections'),
    resultsExit: tell(ACTIVITY_EXIT),

    avatarContainerReady: tell('onAvatarContainerReady'),

    chopenReady: tell('onRewardReady'),
    chopenCancel: tell('onRewardCancelled'),
    chopenChestOpened: tell('onRewardAccepted'),
    chopenGoToMyAvatar: tell('onGoToMyAvatar'),
    chopenExit: tell(ACTIVITY_EXIT),

    wordTempleReady: tellColour('onWordTempleReady'),
    moveTileFromMoneyboxToBoard: tellTiles('onTileMoved', 'MOVE_TILE_MONEYBOX_TO_BOARD'),
    moveTileFromBoardToBoard: tellTiles('onTileMoved', 'MOVE_TILE_FROM_BOARD_TO_BOARD'),
    moveTileFromBoardToMoneybox: tellTiles('onTileMoved', 'MOVE_TILE_FROM_BOARD_TO_MONEYBOX'),
    moveTileFromMoneyboxToMoneyBox: tellTiles('onTileMoved', 'MOVE_TILE_FROM_MONEYBOX_TO_MONEYBOX'),
    resetBoard: tellTiles('onBoardReset', 'RESET_BOARD'),
    bakeBoard: tellTiles('onBoardBaked', 'BAKED_BOARD'),
    completeOldBoard: tellTiles('onBoardCompleted', 'COMPLETED_BOARD'),
    requestNewBoard: tell('onNewBoardRequested'),
    wordTempleForceBrowserRefresh: tell('onForceBrowserRefresh'),
    wordTempleExit: tell(ACTIVITY_EXIT),

    journeyReady: tellColour('onJourneyReady'),
    journeyDiagSelected: tell('onJourneyDiagSelected'),
    journeyMissionSelected: (state, { missionID }: { missionID: string }) =>
      callHost(state, 'onJourneyMissionSelected', missionID),
    journeyActivitySelected: (state, { activityID }: { activityID: string }) =>
      callHost(state, 'onJourneyActivitySelected', activityID),
    journeyGoToHexlark: tell(GO_TO_HEXLARK),
    journeyActivityExit: tell(ACTIVITY_EXIT),

    arcadeReady: tellColour('onArcadeReady'),
    arcadeSpendGems: (state, { numGemsToSpend }: { numGemsToSpend: number }) =>
      callHost(state, 'onArcadeSpendGems', { numGemsToSpend }),
    arcadeSaveScore: (state, { type, score }: { type: string; score: number }) =>
      callHost(state, 'onArcadeSaveScore', { type, score }),
    arcadeExit: tell(ACTIVITY_EXIT),
  },
});
export default dispatch;

declare global {
  interface Components {
    dispatch: Instance<typeof dispatch>;
  }
}

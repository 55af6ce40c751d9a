import { defineComponent, type Instance } from '../../core/declare';

export const SLEEP = 'sleep';

type GlobalState = 'preload' | 'init' | 'startGame' | 'handleFeedbackComplete' | 'exit';
export type FeedbackStep = 'sleep' | 'startTimer' | 'updateTimer' | 'handleFeedbackComplete' | 'exit';
export type VocalStep =
  'sleep' | 'hearTrophyFeedback' | 'waitForPlaylistComplete' | 'playlistComplete' | 'exit';

/** Singleton: where the scene stands, and what each system is to do next. */
const respGameState = defineComponent({
  type: 'respGameState',
  state: {
    globalState: 'preload' as GlobalState,
    globalStateUpdated: true,
    driverState: SLEEP as 'sleep' | 'preload' | 'waitForPreloadComplete',
    parserState: null as 'preload' | 'sleep' | null,
    backgroundState: SLEEP as 'sleep' | 'init',
    uiState: SLEEP as 'sleep' | 'init' | 'waitForButtonClicks',
    percentFeedbackState: SLEEP as FeedbackStep,
    completeFeedbackState: SLEEP as FeedbackStep,
    hiddenKeysState: SLEEP as 'sleep' | 'init' | 'waitForButtonClicks',
    vocalState: null as VocalStep | null,
  },
  helpers: {
    setGlobalState(state, next: GlobalState) {
      state.globalState = next;
      state.globalStateUpdated = true;
    },
  },
});
export default respGameState;

declare global {
  interface Components {
    respGameState: Instance<typeof respGameState>;
  }
}

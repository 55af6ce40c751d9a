import { defineComponent, defineTag, type Instance, type Tag } from '../core/declare';

export const SLEEP = 'sleep';

type GlobalState = 'preload' | 'init' | 'startGame' | 'handleFeedbackComplete' | 'exit';
export type FeedbackStep = 'sleep' | 'startTimer' | 'updateTimer' | 'handleFeedbackComplete' | 'exit';
export type VocalStep =
  'sleep' | 'hearTrophyFeedback' | 'waitForPlaylistComplete' | 'playlistComplete' | 'exit';

/** Singleton: where the scene stands, and what each system is to do next. */
export const respGameState = defineComponent({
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

// Marks by which systems find what they change later.
const respTrophy = defineTag('respTrophy');
const respScoreStar = defineTag('respScoreStar');
const respTrophyStar = defineTag('respTrophyStar');
const respSmallConfetti = defineTag('respSmallConfetti');
const respBigConfetti = defineTag('respBigConfetti');
const respStatusText = defineTag('respStatusText');

export const tags = [
  respTrophy,
  respScoreStar,
  respTrophyStar,
  respSmallConfetti,
  respBigConfetti,
  respStatusText,
];

export const createRESPTrophy = () => 'respTrophy' as const;
export const createRESPScoreStar = () => 'respScoreStar' as const;
export const createRESPTrophyStar = () => 'respTrophyStar' as const;
export const createRESPSmallConfetti = () => 'respSmallConfetti' as const;
export const createRESPBigConfetti = () => 'respBigConfetti' as const;
export const createRESPStatusText = () => 'respStatusText' as const;

declare global {
  interface Components {
    respGameState: Instance<typeof respGameState>;
    respTrophy: Tag;
    respScoreStar: Tag;
    respTrophyStar: Tag;
    respSmallConfetti: Tag;
    respBigConfetti: Tag;
    respStatusText: Tag;
  }
}

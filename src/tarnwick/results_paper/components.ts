import { orders } from '../common/orders';
import { defineStepState } from '../common/steps';
import { defineTag, type Instance, type Tag } from '../core/declare';

const feedback = () => orders('startTimer', 'updateTimer', 'handleFeedbackComplete', 'exit');
export type FeedbackStep = ReturnType<typeof feedback>;

export const respGameState = defineStepState('respGameState', {
  globalState: orders('init', 'startGame', 'handleFeedbackComplete', 'exit'),
  backgroundState: orders('init'),
  uiState: orders('init', 'waitForButtonClicks'),
  percentFeedbackState: feedback(),
  completeFeedbackState: feedback(),
  hiddenKeysState: orders('init', 'waitForButtonClicks'),
  vocalState: orders('hearTrophyFeedback', 'waitForPlaylistComplete', 'playlistComplete', 'exit'),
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

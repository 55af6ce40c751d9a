import { calcPercent } from '../../activities/common';

/** How a game on a word list goes. Nothing of it is kept. */
export type GameState = {
  activityLoaded: boolean;
  /** The results load out of sight, and show when they are ready. */
  loadResults: boolean;
  showResults: boolean;
  numCorrect: number;
  /** The last question that was answered, counted from 1. */
  numComplete: number;
  percentCorrect: number;
};

export const initialGame: GameState = {
  activityLoaded: false,
  loadResults: false,
  showResults: false,
  numCorrect: 0,
  numComplete: 0,
  percentCorrect: 0,
};

const counted = (state: GameState): GameState => ({
  ...state,
  // A question that is answered twice counts twice, and the results go up to 100.
  percentCorrect: Math.min(100, calcPercent(state.numCorrect, state.numComplete)),
});

type Question = { question: number };
const answered = (state: GameState, { question }: Question): GameState => ({
  ...state,
  numComplete: Math.max(question, state.numComplete),
});
const same = (state: GameState) => state;

/** What each callback of a game changes. A game stops at one that its page does not have. */
export const gameEvents = {
  onPreloaderReady: same,
  onActivityReady: (state: GameState): GameState => ({ ...state, activityLoaded: true }),
  onActivityStarted: same,
  onActivityPaused: same,
  onActivityResumed: same,
  onQuestionStarted: same,
  onQuestionPassed: (state: GameState, question: Question): GameState => ({
    ...answered(state, question),
    numCorrect: state.numCorrect + 1,
  }),
  onQuestionFailed: answered,
  onActivityCompleted: counted,
  onActivityReachedEnd: (state: GameState) => counted({ ...state, loadResults: true }),
  onResultReady: (state: GameState) => counted({ ...state, showResults: true }),
};
export type GameEvent = keyof typeof gameEvents;

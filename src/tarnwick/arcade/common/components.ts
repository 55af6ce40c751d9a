import { orders } from '../../common/orders';
import { defineStepState } from '../../common/steps';
import { defineComponent, defineTag, type Instance, type Tag } from '../../core/declare';

/** Singleton: which screen of an arcade game is on show. */
const arcadeMenuState = defineStepState('arcadeMenuState', {
  globalState: orders(
    'showMainMenu',
    'showInstructions',
    'showSecretCodes',
    'checkIfCanAfford',
    'showGame',
    'goBack',
  ),
  purchaseState: orders('checkIfCanAfford', 'waitForPurchaseConfirmationClick', 'waitForCanNotAffordClick'),
  hasLoadedMainMenuBefore: false,
  isOnMainMenu: true,
  isOnGameScreen: false,
});

const DEFAULT_COST_PER_PLAY = 5;

/** Of whatever a page hands over: a whole number of 0 or more. */
const toCount = (value: unknown, otherwise = 0) =>
  typeof value === 'number' && value >= 0 ? Math.trunc(value) : otherwise;

export type ArcadeProps = {
  leaderboardScores?: readonly unknown[];
  myScoresObj?: { allTimeHighScore?: number };
  myGemCount?: number;
  /** Taken once, at the start. */
  costPerPlay?: number;
  /** For developers, who want to see the later levels, too; taken once. No page sets it. */
  cheatsEnabled?: boolean;
};

/** Singleton: the student's gems and scores. */
const arcadeData = defineComponent({
  type: 'arcadeData',
  state: {
    leaderboardScores: [] as readonly unknown[],
    allTimeHighScore: 0,
    myGemCount: 0,
    costPerPlay: DEFAULT_COST_PER_PLAY,
    cheatsEnabled: false,
  },
  init(state, { costPerPlay, cheatsEnabled = false }: ArcadeProps) {
    state.costPerPlay = toCount(costPerPlay, DEFAULT_COST_PER_PLAY);
    state.cheatsEnabled = cheatsEnabled;
  },
  helpers: {
    /** What the page knows replaces what the view has counted itself; only the best score never falls. */
    update(state, { leaderboardScores, myScoresObj, myGemCount }: ArcadeProps) {
      if (Array.isArray(leaderboardScores)) state.leaderboardScores = leaderboardScores;
      state.allTimeHighScore = Math.max(state.allTimeHighScore, toCount(myScoresObj?.allTimeHighScore));
      state.myGemCount = toCount(myGemCount);
    },
    canAffordToPlay: ({ myGemCount, costPerPlay }) => myGemCount >= costPerPlay,
    deductMyGemCount(state, gems: number) {
      state.myGemCount = Math.max(0, state.myGemCount - toCount(gems));
    },
  },
});

/** On all that belongs to a play: it goes when the game is left. */
const arcadeGame = defineTag('arcadeGame');
/** On all that belongs to the menus: it goes when the game begins. */
const arcadeMenu = defineTag('arcadeMenu');
/** On what belongs to one screen of the menus alone. */
const arcadeScreen = defineTag('arcadeScreen');

export const components = [arcadeMenuState, arcadeData, arcadeGame, arcadeMenu, arcadeScreen];

declare global {
  interface Components {
    arcadeMenuState: Instance<typeof arcadeMenuState>;
    arcadeData: Instance<typeof arcadeData>;
    arcadeGame: Tag;
    arcadeMenu: Tag;
    arcadeScreen: Tag;
  }
}

import { type ComponentRequest, defineComponent, type Instance } from '../core/declare';
import type { ActivityProps, ExtraVocal, WordGameContent } from '../student/activityProps';
import { BTN_Y, TOOLBAR_SMALL_BTNS_LAYER } from './gameToolbarStyles';

/** Singleton: what the pause menu shows, and the requests to open and close it. */
const pauseMenuData = defineComponent({
  type: 'pauseMenuData',
  state: {
    title: null as string | null,
    pauseInstrStr: null as string | null,
    needsToPauseActivity: false,
    needsToResumeActivity: false,
  },
});

const gameToolbar = defineComponent({
  type: 'gameToolbar',
  state: {
    initialised: false,
    /** Tags of the buttons to leave out. */
    btnsToNotCreate: [] as string[],
    /** Keep clear of the page's menu button. */
    needsToNudgeForHamburger: false,
    top: BTN_Y,
    layer: TOOLBAR_SMALL_BTNS_LAYER,
    /** On every part of its buttons. */
    components: [] as readonly ComponentRequest[],
  },
});

const gameProgressBar = defineComponent({
  type: 'gameProgressBar',
  state: { initialised: false },
});

const DEFAULT_SEED = 12345678;

/** Singleton: the host's content, read once by the list parser of the activity. */
const exerciseData = defineComponent({
  type: 'exerciseData',
  state: {
    wordGameContent: null as WordGameContent | null,
    extraVocals: null as readonly ExtraVocal[] | null,
    questionIndex: 0,
    numCorrectBeforeAborting: 0,
    seed: DEFAULT_SEED as number | string,
  },
  init(state, props: ActivityProps) {
    state.wordGameContent = structuredClone(props.wordGameContent);
    state.extraVocals = structuredClone(props.extraVocals);
    state.questionIndex = props.questionIndex ?? 0;
    state.numCorrectBeforeAborting = props.numCorrect ?? 0;
    state.seed = props.seed ?? DEFAULT_SEED;
  },
});

/** On every entity of the pause menu: it goes when the menu closes. */
const pauseMenuDestroyOnExit = defineComponent({
  type: 'pauseMenuDestroyOnExit',
  state: {},
});

/** `vocalIsPlaying` is set while the clip that the button started plays. */
const speakerBtn = defineComponent({
  type: 'speakerBtn',
  state: { vocalIsPlaying: false },
});

/** Singleton: right answers in a row; each change plays its sound. */
const hotStreakCounter = defineComponent({
  type: 'hotStreakCounter',
  state: { numCorrectInARow: 0, updated: false },
  helpers: {
    increment(state) {
      state.numCorrectInARow += 1;
      state.updated = true;
    },
    reset(state) {
      state.numCorrectInARow = 0;
      state.updated = true;
    },
    /** For games in which every right answer sounds like the first. */
    soundFirst(state) {
      state.numCorrectInARow = 1;
      state.updated = true;
    },
    /** Begins anew without a sound, such as between two boards. */
    forget(state) {
      state.numCorrectInARow = 0;
      state.updated = false;
    },
  },
});

export const hudComponents = [
  pauseMenuData,
  gameToolbar,
  gameProgressBar,
  exerciseData,
  pauseMenuDestroyOnExit,
  speakerBtn,
  hotStreakCounter,
];

declare global {
  interface Components {
    pauseMenuData: Instance<typeof pauseMenuData>;
    gameToolbar: Instance<typeof gameToolbar>;
    gameProgressBar: Instance<typeof gameProgressBar>;
    exerciseData: Instance<typeof exerciseData>;
    pauseMenuDestroyOnExit: Instance<typeof pauseMenuDestroyOnExit>;
    speakerBtn: Instance<typeof speakerBtn>;
    hotStreakCounter: Instance<typeof hotStreakCounter>;
  }
}

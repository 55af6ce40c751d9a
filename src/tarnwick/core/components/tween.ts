import { type ComponentType, defineComponent, type Instance } from '../declare';

/** Called with the progress from 0 to 1 and 0, 1, 1; gives the eased ratio. */
export type Ease = (t: number, b: number, c: number, d: number) => number;
export const easeNone: Ease = (t) => t;

/** Any component whose state holds the numbers to move. */
export type TweenTarget = { readonly type: ComponentType; state: object };
type Numbers = Record<string, number>;

export type TweenBit = {
  target: TweenTarget;
  /** Seconds of one cycle. */
  duration: number;
  delay: number;
  /** 0 repeats for ever. */
  repeatCount: number;
  /** Every second cycle runs backwards. */
  reflect: boolean;
  ease: Ease;
  paused: boolean;
  isComplete: boolean;
  pausedByPauseMenu: boolean;
  isInitialised: boolean;
  values: Numbers;
  initValues: Numbers;
  rangeValues: Numbers;
  /** Seconds since the first cycle began; negative during the delay. */
  position: number;
  positionOld: number;
  ratio: number;
  ratioOld: number;
  /** Seconds within the current cycle. */
  calculatedPosition: number;
  calculatedPositionOld: number;
};

export type TweenRequest = {
  target: TweenTarget;
  duration: number;
  /** End values by member of the target's state; null leaves a member alone. */
  values: { readonly [member: string]: number | null | undefined };
  props?: Partial<TweenBit>;
};

const initialState = {
  name: null as string | null,
  tweenBits: [] as TweenBit[],
  allArePaused: false,
  /** True while any tween remains. */
  tweening: false,
};
type TweenState = typeof initialState;

const bitsFor = (state: TweenState, type: ComponentType) =>
  state.tweenBits.filter(({ target }) => target.type === type);

function createBit({ target, duration, values, props }: TweenRequest): TweenBit {
  const given = Object.entries(values).filter((entry): entry is [string, number] => entry[1] != null);
  return {
    delay: 0,
    repeatCount: 1,
    reflect: false,
    ease: easeNone,
    paused: false,
    isComplete: false,
    pausedByPauseMenu: false,
    isInitialised: false,
    initValues: {},
    rangeValues: {},
    positionOld: 0,
    ratio: 0,
    ratioOld: 0,
    calculatedPosition: 0,
    calculatedPositionOld: 0,
    target,
    duration,
    position: props?.delay ? -props.delay : 0,
    ...props,
    values: Object.fromEntries(given),
  };
}

function setForAll(state: TweenState, change: Partial<TweenBit>) {
  for (const bit of state.tweenBits) Object.assign(bit, change);
}

/** Moves numbers in the state of any component towards end values. */
const tween = defineComponent({
  type: 'tween',
  state: initialState,
  helpers: {
    add(state, request: TweenRequest) {
      if (!request.target) throw new Error('Target for tween does not exist');
      state.tweenBits.push(createBit(request));
      state.tweening = true;
    },
    clearAll(state) {
      state.tweenBits = [];
      state.tweening = false;
    },
    clearAllForComp(state, type: ComponentType) {
      state.tweenBits = state.tweenBits.filter(({ target }) => target.type !== type);
      state.tweening = state.tweenBits.length > 0;
    },
    pauseAll(state) {
      state.allArePaused = true;
      setForAll(state, { paused: true });
    },
    resumeAll(state) {
      state.allArePaused = false;
      setForAll(state, { paused: false });
    },
    pauseFromPauseMenu: (state) => setForAll(state, { pausedByPauseMenu: true }),
    resumeFromPauseMenu: (state) => setForAll(state, { pausedByPauseMenu: false }),
    /** Also true when there is none. */
    isComplete: (state) => state.tweenBits.every((bit) => bit.isComplete),
    getTweensForComp: bitsFor,
    hasTweenForComp: (state, type: ComponentType) => bitsFor(state, type).length > 0,
    getLatestTweenForComp: (state, type: ComponentType) => bitsFor(state, type).at(-1),
    /** Ends every tween where it stands. */
    simulateAllTweensComplete: (state) => setForAll(state, { isComplete: true }),
  },
});
export default tween;

declare global {
  interface Components {
    tween: Instance<typeof tween>;
  }
}

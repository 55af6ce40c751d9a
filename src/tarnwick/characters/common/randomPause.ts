import { randomNumber } from '../../core/helpers/randomUtils';

/** Seconds. */
export type PauseBounds = { min: number; max: number };

/** What a component keeps whose character does something again and again, after pauses of random length. */
export const pauseState = ({ min, max }: PauseBounds) => ({
  minDelay: min,
  maxDelay: max,
  requiredDelay: null as number | null, // drawn when it is first needed
  completedDelay: 0,
  enabled: true,
});
type PauseState = ReturnType<typeof pauseState>;

export const pauseHelpers = {
  reset(state: PauseState) {
    state.completedDelay = 0;
  },
  enable(state: PauseState) {
    state.enabled = true;
  },
  disable(state: PauseState) {
    state.enabled = false;
  },
};

/** Whole steps from the minimum; bounds that make no sense give way to the defaults, swapped ones are put right. */
export function drawDelay(state: PauseState, defaults: PauseBounds) {
  const bounds = [
    state.minDelay > 0 ? state.minDelay : defaults.min,
    state.maxDelay > 0 ? state.maxDelay : defaults.max,
  ];
  const [min = defaults.min, max = defaults.max] = bounds.sort((a, b) => a - b);
  Object.assign(state, { minDelay: min, maxDelay: max, requiredDelay: randomNumber(min, max) });
}

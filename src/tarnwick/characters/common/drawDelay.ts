import { randomNumber } from '../../core/helpers/randomUtils';

type Delays = { minDelay: number; maxDelay: number; requiredDelay: number | null };

/** Whole steps from the minimum; bounds that make no sense give way to the defaults, swapped ones are put right. */
export function drawDelay(state: Delays, defaults: { min: number; max: number }) {
  const bounds = [
    state.minDelay > 0 ? state.minDelay : defaults.min,
    state.maxDelay > 0 ? state.maxDelay : defaults.max,
  ];
  const [min = defaults.min, max = defaults.max] = bounds.sort((a, b) => a - b);
  Object.assign(state, { minDelay: min, maxDelay: max, requiredDelay: randomNumber(min, max) });
}

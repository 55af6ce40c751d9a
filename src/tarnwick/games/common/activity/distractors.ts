import { randomiseWithSeed } from '../../../core/helpers/arrayUtils';

const DISTRACTORS = 3;

/** Other words to stand beside the one asked for: the same at every launch with the same seed and list. */
export function distractorsFor(position: number, names: readonly string[], seed: number | string) {
  const others = names.filter((_, place) => place !== position);
  return randomiseWithSeed(others, `${seed}${position}`).slice(0, DISTRACTORS);
}

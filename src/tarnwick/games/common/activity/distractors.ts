import { randomiseWithSeed } from '../../../core/helpers/arrayUtils';

const DISTRACTORS = 3;

/**
 * Other words to stand beside the one asked for: the same at every launch with the same seed and list. What stands
 * there twice is no other word.
 */
export function distractorsFor(position: number, names: readonly string[], seed: number | string) {
  const others = [...new Set(names)].filter((name) => name !== names[position]);
  return randomiseWithSeed(others, `${seed}${position}`).slice(0, DISTRACTORS);
}

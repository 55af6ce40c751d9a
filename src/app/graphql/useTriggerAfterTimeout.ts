import { type DependencyList, useEffect } from 'react';

export const seconds = (count: number) => count * 1000;

/** Runs the action after the delay, if the condition holds at its start and at its end. */
export function useTriggerAfterTimeout(
  dependencies: DependencyList = [],
  condition: () => boolean,
  delay: number,
  action: () => void,
) {
  useEffect(() => {
    if (!condition()) return;
    const timer = setTimeout(() => condition() && action(), delay);
    return () => clearTimeout(timer);
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says what starts the wait anew
  }, dependencies);
}

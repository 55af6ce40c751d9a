import { useEffect, useRef } from 'react';

/** For the button that every page has: it takes the keyboard's focus when a turned page has lost the one that had it. */
export function useWayOn(page: number) {
  const wayOn = useRef<HTMLButtonElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: at each page
  useEffect(() => {
    if (document.activeElement === document.body) wayOn.current?.focus();
  }, [page]);
  return wayOn;
}

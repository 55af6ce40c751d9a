import { mediumBreakPoint, smallBreakPoint, useMediaQuery } from '../../core_styles/breakpoints';

/** How many chests and letters stand side by side, by the window's width. */
export function useRoom() {
  const isSmall = useMediaQuery(`(min-width: ${smallBreakPoint}px)`);
  const isMedium = useMediaQuery(`(min-width: ${mediumBreakPoint}px)`);
  if (isMedium) return { chests: 3, letters: 11 };
  return isSmall ? { chests: 2, letters: 9 } : { chests: 1, letters: 6 };
}

/** Four bands of window widths; a band's children exist only while the window lies in it. */
import { type ReactNode, useCallback, useSyncExternalStore } from 'react';

export const largeBreakPoint = 1367;
export const mediumBreakPoint = 1201;
export const smallBreakPoint = 1001;

export const PHONE_UPRIGHT = '@media (max-width: 600px) and (orientation: portrait)';
export const PHONE_SIDEWAYS = '@media (max-height: 480px)';
export const TABLET_UPRIGHT = '@media (min-width: 601px) and (orientation: portrait)';

export function useMediaQuery(query: string) {
  const subscribe = useCallback(
    (onChange: () => void) => {
      const list = window.matchMedia(query);
      list.addEventListener('change', onChange);
      return () => list.removeEventListener('change', onChange);
    },
    [query],
  );
  return useSyncExternalStore(subscribe, () => window.matchMedia(query).matches);
}

type Props = { children: ReactNode };

function Band({ from, below, children }: Props & { from: number; below?: number }) {
  const maximum = below ? ` and (max-width: ${below - 1}px)` : '';
  return useMediaQuery(`(min-width: ${from}px)${maximum}`) ? children : null;
}

export const LargeScreen = ({ children }: Props) => <Band from={largeBreakPoint}>{children}</Band>;
export const MediumScreen = ({ children }: Props) => (
  <Band from={mediumBreakPoint} below={largeBreakPoint}>
    {children}
  </Band>
);
export const SmallScreen = ({ children }: Props) => (
  <Band from={smallBreakPoint} below={mediumBreakPoint}>
    {children}
  </Band>
);
export const TinyScreen = ({ children }: Props) => (
  <Band from={0} below={smallBreakPoint}>
    {children}
  </Band>
);

import { useLayoutEffect } from 'react';

/** In pixels: on a narrower page the tables have no room for their words. */
const NARROWEST = 720;

/** Of the window as it is on the screen, whatever width its page is laid out for. */
function windowWidth() {
  const { width, scale } = window.visualViewport ?? { width: innerWidth, scale: 1 };
  return Math.floor(width * scale);
}

/**
 * Parents have phones, and on tablets the window may share the screen with another app. There the area is drawn as on a
 * whole tablet, and two fingers enlarge it.
 */
export function useTabletWidth() {
  useLayoutEffect(() => {
    const viewport = document.querySelector<HTMLMetaElement>('meta[name=viewport]');
    if (!viewport) return;
    const before = viewport.content;
    const isPhone = Math.min(screen.width, screen.height) < NARROWEST;
    function layOut() {
      const content = isPhone || windowWidth() <= NARROWEST ? `width=${NARROWEST}` : before;
      if (viewport && viewport.content !== content) viewport.content = content;
    }
    layOut();
    window.visualViewport?.addEventListener('resize', layOut);
    return () => {
      window.visualViewport?.removeEventListener('resize', layOut);
      viewport.content = before;
    };
  }, []);
}

import { useLayoutEffect } from 'react';

/** In pixels: on a narrower page the tables have no room for their words. */
const NARROWEST = 720;

/** Parents have phones. There the area is drawn as on a tablet, and two fingers enlarge it. */
export function useTabletWidth() {
  useLayoutEffect(() => {
    const viewport = document.querySelector<HTMLMetaElement>('meta[name=viewport]');
    if (!viewport || Math.min(screen.width, screen.height) >= NARROWEST) return;
    const before = viewport.content;
    viewport.content = `width=${NARROWEST}`;
    return () => {
      viewport.content = before;
    };
  }, []);
}

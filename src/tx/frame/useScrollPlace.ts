import { useLayoutEffect } from 'react';
import { useRouter } from '../../app/router';

const SOON_MS = 500;
const PATIENCE_MS = 4000;

const places = new Map<string, number>();

/** A page that was clicked for begins at its top; Back and Forward find it where it was left. */
export function useScrollPlace(pathname: string) {
  const { listen } = useRouter();
  // The address changes at once: only the page may take its time, on a slow computer.
  useLayoutEffect(
    () =>
      listen(() => {
        hasClicked = performance.now() - lastClick < SOON_MS;
      }),
    [listen],
  );

  useLayoutEffect(() => {
    const place = hasClicked ? 0 : (places.get(pathname) ?? 0);
    window.scrollTo(0, place);

    // The page is tall enough only when its content has come; whoever scrolls meanwhile is left alone.
    const grown = new ResizeObserver(() => window.scrollTo(0, place));
    const stop = () => grown.disconnect();
    if (place > 0) grown.observe(document.body);
    const timer = setTimeout(stop, PATIENCE_MS);
    const note = () => places.set(pathname, window.scrollY);
    const moves = ['wheel', 'pointerdown', 'keydown'];
    for (const move of moves) addEventListener(move, stop, { once: true });
    addEventListener('scroll', note);
    return () => {
      stop();
      clearTimeout(timer);
      for (const move of moves) removeEventListener(move, stop);
      removeEventListener('scroll', note);
    };
  }, [pathname]);
}

let hasClicked = false;
let lastClick = Number.NEGATIVE_INFINITY;
addEventListener(
  'click',
  () => {
    lastClick = performance.now();
  },
  true,
);

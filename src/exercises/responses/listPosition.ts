import { type RefObject, useLayoutEffect } from 'react';

type Box = { left: number; top: number; right: number; bottom: number };
type Size = { width: number; height: number };

/** Along one axis: from the field's start, else up to its end, else in the middle of the window. */
function placeAlong(start: number, end: number, length: number, windowLength: number) {
  if (Math.trunc(start) + Math.trunc(length) < windowLength) return Math.trunc(start);
  if (Math.trunc(end) - Math.trunc(length) > 0) return Math.trunc(end) - Math.trunc(length);
  return Math.trunc((windowLength - length) / 2);
}

/** Below its field and in line with it, or wherever the window has room for the list. */
export const placeList = ({ left, right, top, bottom }: Box, list: Size, { width, height }: Size) => ({
  x: placeAlong(left, right, list.width, width),
  y: placeAlong(bottom, top, list.height, height),
});

/** Keeps an open list at its field, while the window changes or something scrolls. */
export function useListPosition(field: RefObject<HTMLElement | null>, list: RefObject<HTMLElement | null>) {
  useLayoutEffect(() => {
    function place() {
      if (!field.current || !list.current) return;
      const size = list.current.getBoundingClientRect();
      const window = { width: innerWidth, height: innerHeight };
      const { x, y } = placeList(field.current.getBoundingClientRect(), size, window);
      Object.assign(list.current.style, { left: `${x}px`, top: `${y}px` });
    }
    place();
    addEventListener('resize', place);
    addEventListener('scroll', place, true);
    return () => {
      removeEventListener('resize', place);
      removeEventListener('scroll', place, true);
    };
  }, [field, list]);
}

import { CanvasTextMetrics } from 'pixi.js';

const LOOKS_MS = 250;

let arrivals: number | undefined;

/** Looks by itself: Safari tells of no arrival. */
function watch() {
  const count = () => [...document.fonts].filter(({ status }) => status === 'loaded').length;
  let loaded = count();
  arrivals = 0;
  setInterval(() => {
    const now = count();
    if (now === loaded) return;
    loaded = now;
    arrivals = (arrivals ?? 0) + 1;
    CanvasTextMetrics.clearMetrics();
  }, LOOKS_MS);
}

/** Grows whenever web fonts have arrived: texts drawn before then stand in another font and need drawing again. */
export function countFontArrivals() {
  if (arrivals === undefined) watch();
  return arrivals;
}

import { CanvasTextMetrics } from 'pixi.js';

let arrivals: number | undefined;

function watch() {
  arrivals = 0;
  document.fonts.addEventListener('loadingdone', () => {
    arrivals = (arrivals ?? 0) + 1;
    CanvasTextMetrics.clearMetrics();
  });
}

/** Grows whenever web fonts have arrived: texts drawn before then stand in another font and need drawing again. */
export function countFontArrivals() {
  if (arrivals === undefined) watch();
  return arrivals;
}

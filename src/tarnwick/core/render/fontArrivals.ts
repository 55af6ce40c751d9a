import { CanvasTextMetrics } from 'pixi.js';

let arrivals = 0;
document.fonts.addEventListener('loadingdone', () => {
  arrivals++;
  CanvasTextMetrics.clearMetrics();
});

/** Grows whenever web fonts have arrived: texts drawn before then stand in another font and need drawing again. */
export const countFontArrivals = () => arrivals;

const FINEST = 2; // beyond it nobody sees a difference, but the graphics chip works on

/** How many pixels of the screen a page pixel is wide: the canvas has as many. */
export const pixelDensity = () => Math.min(window.devicePixelRatio || 1, FINEST);

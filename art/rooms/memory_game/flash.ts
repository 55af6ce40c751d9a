import { fill } from '../../drawing/paint';
import { oval } from '../../drawing/shapes';

/**
 * White light, 40 by 40, that ends before its box does: the game makes it twenty times as big,
 * so it stays gentle on the eyes.
 */
export const flash = () =>
  '<radialGradient id="flash"><stop stop-color="#fff" stop-opacity=".42"/><stop offset=".35" stop-color="#fff" stop-opacity=".2"/><stop offset=".7" stop-color="#fff" stop-opacity=".05"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>' +
  fill(oval(20, 20, 18), 'url(#flash)');

import { createInlineSVG, createInlineSVGsForObj } from '../../ui';
import { disc } from '../common';
import { ACTIVITY_W } from './constants';

const svg = (width: number, height: number, drawing: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${drawing}</svg>`;

/** White, for the game to tint. */
const ring = (path: string, width: number) =>
  `<path d="${path}" fill="none" stroke="#fff" stroke-width="${width}"/>`;
const drawings = {
  jasActivityFullCircle: svg(198, 198, ring('M99 5.5A93.5 93.5 0 1 1 98.900 5.5Z', 11)),
  // A little wider, so that no white shows beside it.
  jasActivityHalfCircle: svg(99, 198, ring('M.5 5.5A93.5 93.5 0 0 1 .5 192.5', 12.5)),
  // Its lower edge follows the ring.
  jasCompletedBacking: svg(
    69,
    39,
    '<path fill="#fff" d="M0 29C2 11 17 0 34.5 0S67 11 69 29Q53 39 34.5 39T0 29Z"/>',
  ),
  jasLock: svg(
    44,
    62,
    '<path d="M10 32V17.500a12 12 0 0 1 24 0V32" fill="none" stroke="#22909F" stroke-width="8"/><rect y="26" width="44" height="36" rx="7" fill="#FFC107"/><path fill="#7a4d00" d="M22 36a5 5 0 0 1 3 9l1.500 8h-9l1.500-8a5 5 0 0 1 3-9Z"/>',
  ),
  jasMissionTitleEllipsis: svg(
    30,
    30,
    '<circle cx="15" cy="15" r="15" fill="#089de5"/><path d="M8 15h0M15 15h0M22 15h0" stroke="#fff" stroke-width="4.500" stroke-linecap="round"/>',
  ),
};
type Shape = keyof typeof drawings;

export const FULL_CIRCLE = 'jasActivityFullCircle' satisfies Shape;
export const HALF_CIRCLE = 'jasActivityHalfCircle' satisfies Shape;
export const COMPLETED_BACKING = 'jasCompletedBacking' satisfies Shape;
export const LOCK = 'jasLock' satisfies Shape;
export const MISSION_TITLE_ELLIPSIS = 'jasMissionTitleEllipsis' satisfies Shape;

const LOCK_DISC = disc(ACTIVITY_W, 0, 'jasLock');
export const LOCK_BACKING = LOCK_DISC.svgs.backing.svgKey;

export const SHAPE_ASSETS = [
  ...createInlineSVGsForObj(LOCK_DISC),
  ...Object.entries(drawings).map(([assetKey, drawing]) => createInlineSVG({ assetKey, svg: drawing })),
];

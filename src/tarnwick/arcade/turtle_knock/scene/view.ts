import { clamp } from '../../../common/mathHelpers';
import { HUD_H } from '../../common/hudHeight';
import { WATER_Y_POS } from '../constants';
import { boxOf } from '../pobs/boxes';
import type { PobDef } from '../pobs/pobTypes';

/** World pixels from the left to the right edge of the stage, where the camera is closest and where it is furthest. */
const SEEN = { least: 800, most: 910 };
/** World pixels around all that stands there. */
const SEA_BESIDE = 25;
const AIR_ABOVE = 15;
/** Scenery grows by so much of what the world grows by. The line of the water sinks with the furthest. */
const GROWTH = { least: 0.15, most: 0.6 };

export type View = {
  /** Of all that stands in the world. */
  scale: number;
  /** Where the line of the water lies on the stage. */
  surface: number;
  /** So many pixels of the stage can the world be moved until its last pob is seen. */
  furthestScroll: number;
};

/** How large scenery is that goes with the world at that ratio. */
export const growthOf = (ratio: number, scale: number) =>
  1 + (scale - 1) * clamp(ratio, GROWTH.least, GROWTH.most);

/** The highest place in the world that can be pointed at: the strip with the points lies above it, and takes no shots. */
export const topOf = ({ scale, surface }: View) => WATER_Y_POS - (surface - HUD_H) / scale;

/** The camera comes as close to a level as its length and its height allow. */
export function viewOf(pobDefs: readonly PobDef[], stageWidth: number): View {
  const boxes = pobDefs.map(boxOf);
  const length = Math.max(...boxes.map(({ right }) => right)) + SEA_BESIDE;
  const top = Math.min(...boxes.map((box) => box.top)) - AIR_ABOVE;
  // closer, `top` would lie behind the strip with the points
  const still = WATER_Y_POS * (1 - GROWTH.least);
  const tallest = top < still ? (still - HUD_H) / (still - top) : Number.POSITIVE_INFINITY;
  const closest = Math.min(stageWidth / length, tallest);
  const scale = clamp(closest, stageWidth / SEEN.most, stageWidth / SEEN.least);
  const surface = WATER_Y_POS * growthOf(0, scale);
  return { scale, surface, furthestScroll: Math.max(0, length * scale - stageWidth) };
}

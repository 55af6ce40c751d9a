import { logWarning } from '../../../core/logger';
import type { createPartsOf } from '../../common';
import { TICK } from '../art';
import * as look from './cardShapes';

export type Thresholds = { percentToMaster: number; percentToPass: number };

export function resultColourOf(accuracy: number, { percentToMaster, percentToPass }: Thresholds) {
  if (accuracy >= percentToMaster) return look.MASTERED_MISSION_COLOUR;
  return accuracy >= percentToPass ? look.PASSED_MISSION_COLOUR : look.FAILED_MISSION_COLOUR;
}

/** How well a completed mission went; a tick where nobody knows. */
export function addResult(
  parts: ReturnType<typeof createPartsOf>,
  accuracy: number | null | undefined,
  thresholds: Thresholds,
) {
  const [x, y] = [look.AVERAGE_ACCURACY_X, look.AVERAGE_ACCURACY_Y];
  const { width, height, svgs } = look.AVERAGE_ACCURACY;
  let tint = look.MASTERED_MISSION_COLOUR;
  if (accuracy == null) {
    logWarning('Completed Mission averageAccuracy is not set');
    const middle = { x: x + (width - look.MISSION_TICK_W) / 2, y: y + (height - look.MISSION_TICK_H) / 2 };
    parts.sprite('completedMissionTick', { texture: TICK, ...middle, layer: 25 });
  } else {
    tint = resultColourOf(accuracy, thresholds);
    const style = look.AVERAGE_ACCURACY_STYLE;
    parts.text('averageAccuracyText', { text: `${accuracy}%`, style, x, y, layer: 25 });
  }
  parts.svg('averageAccuracyBacking', { svgKey: svgs.backing.svgKey, x, y, layer: 20, tint });
  parts.svg('averageAccuracyStroke', { svgKey: svgs.stroke.svgKey, x, y, layer: 10 });
}

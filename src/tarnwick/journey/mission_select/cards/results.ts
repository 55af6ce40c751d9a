import { logWarning } from '../../../core/logger';
import type { createPartsOf } from '../../common';
import { TICK } from '../art';
import { resultOf, type Thresholds } from '../rules';
import * as look from './cardShapes';

/** How well a completed mission went; a tick where nobody knows. */
export function addResult(
  parts: ReturnType<typeof createPartsOf>,
  accuracy: number | null | undefined,
  thresholds: Thresholds,
) {
  const [x, y] = [look.AVERAGE_ACCURACY_X, look.AVERAGE_ACCURACY_Y];
  const { width, height, svgs } = look.AVERAGE_ACCURACY;
  let tint = look.RESULT_COLOURS.mastered;
  if (accuracy == null) {
    logWarning('Completed Mission averageAccuracy is not set');
    const middle = { x: x + (width - look.MISSION_TICK_W) / 2, y: y + (height - look.MISSION_TICK_H) / 2 };
    parts.sprite('completedMissionTick', { texture: TICK, ...middle, layer: 25 });
  } else {
    tint = look.RESULT_COLOURS[resultOf(accuracy, thresholds)];
    const style = look.AVERAGE_ACCURACY_STYLE;
    parts.text('averageAccuracyText', { text: `${accuracy}%`, style, x, y, layer: 25 });
  }
  parts.svg('averageAccuracyBacking', { svgKey: svgs.backing.svgKey, x, y, layer: 20, tint });
  parts.svg('averageAccuracyStroke', { svgKey: svgs.stroke.svgKey, x, y, layer: 10 });
}

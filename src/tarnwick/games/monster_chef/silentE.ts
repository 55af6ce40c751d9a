import { sineEasing } from '../../common/easing';
import { startTrail } from '../../common/effects';
import { createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { SILENT_E_TRAIL } from './cookwareEffects';
import { createTin } from './tins';

/** The tin that splits off from one with a silent e. */
export const SILENT_E_CAN = 'bossyELetterCan';

const LAYER = 73; // over the letters of the tin that it leaves
const HOP = { seconds: 1, height: 100 };
const TRAIL = { width: 75, height: 50, layer: 268, kind: SILENT_E_TRAIL };

/** It hops to its place at the end of the word, and coloured stars show the way that it took. */
export function sendSilentE(context: Context, can: string, square: string) {
  const { addComponent, getComponent } = context.engine.entityApi;
  const { x, y } = getComponent(can, 'position').state;
  createTin(context, SILENT_E_CAN, { x, y, layer: LAYER, text: 'e' });
  addComponent(SILENT_E_CAN, createTween());
  const to = getComponent(square, 'position').state;
  const target = getComponent(SILENT_E_CAN, 'position');
  const { add } = getComponent(SILENT_E_CAN, 'tween');
  const half = HOP.seconds / 2;
  add({ target, duration: HOP.seconds, values: { x: to.x } });
  add({ target, duration: half, values: { y: to.y - HOP.height }, props: { ease: sineEasing.easeOut } });
  const fall = { delay: half, ease: sineEasing.easeIn };
  add({ target, duration: half, values: { y: to.y }, props: fall });
  startTrail(context, SILENT_E_CAN, TRAIL);
}

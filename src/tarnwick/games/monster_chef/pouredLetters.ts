import { backEasing, quadEasing } from '../../common/easing';
import { createKillOnTweenComplete } from '../../common/effects';
import type { Point } from '../../common/pointHelpers';
import { createChild, createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { KITCHEN } from './kitchen';
import { LETTERS, TIN_SIZE, textOf } from './tins';

/** Of the tin that is poured. */
export const POURED_SCALE = 1.1;

const LAYER = 68; // they come out from behind the tins
const COUNT = 4;
const STYLE = { ...LETTERS, fontSize: 50, maxWidth: 0, maxHeight: 0 };
const LAST_SCALE = 0.7;
/** Seconds. */
const GAP = 0.2;
const FLIGHT = 0.8;
const FADE = 0.4;

/** The letters of a tin leave one after the other, and are gone when they reach the soup. */
export function pourLetters(context: Context, tin: string, { x, y }: Point) {
  const { addComponent, getComponent } = context.engine.entityApi;
  const start = getComponent(tin, 'position').state;
  for (let i = 0; i < COUNT; i += 1) {
    const letters = createCoreFactory(context).createText({
      id: `${tin}_pouredText_${i}`,
      text: textOf(context, tin),
      style: STYLE,
      x: start.x + (TIN_SIZE.width * POURED_SCALE) / 2,
      y: start.y + (TIN_SIZE.height * POURED_SCALE) / 2,
      layer: LAYER,
      alpha: 0,
    });
    addComponent(letters, [createChild(KITCHEN), createTween(), createKillOnTweenComplete()]);
    const { add } = getComponent(letters, 'tween');
    const position = getComponent(letters, 'position');
    const alpha = getComponent(letters, 'alpha');
    const delay = i * GAP;
    const across = { delay, ease: backEasing.easeOut };
    const down = { delay, ease: quadEasing.easeIn };
    add({ target: alpha, duration: 0, values: { alpha: 1 }, props: { delay } });
    add({ target: position, duration: FLIGHT, values: { x }, props: across });
    add({ target: position, duration: FLIGHT, values: { y }, props: down });
    const smaller = { x: LAST_SCALE, y: LAST_SCALE };
    add({ target: getComponent(letters, 'scale'), duration: FLIGHT, values: smaller, props: { delay } });
    const going = { delay: delay + FLIGHT - FADE };
    add({ target: alpha, duration: FADE, values: { alpha: 0 }, props: going });
  }
}

import type { Container, Effect, Graphics } from 'pixi.js';
import { defineComponent, type Instance } from '../declare';

export type StageRect = { x: number; y: number; width: number; height: number };

/** Clips an object to a rectangle of the stage. Many objects may share one. */
export type RectClip = Effect & { stage: Container; rect: StageRect };

/** A clip, and the drawn rectangle that stands in for it: an object with filters would vanish in the clip. */
export type RectMask = { clip: RectClip; graphics: Graphics | null };

/** Shows the entity only inside a rectangle of the stage. */
const maskableByRect = defineComponent({
  type: 'maskableByRect',
  state: {
    maskX: null as number | null,
    maskY: null as number | null,
    maskW: null as number | null,
    maskH: null as number | null,
    needsToUpdateMask: false,
    hasMask: false,
  },
  init(state, rect: StageRect) {
    setRect(state, rect);
  },
  helpers: {
    setMask(state, rect: StageRect) {
      setRect(state, rect);
    },
    clearMask(state) {
      setRect(state, null);
    },
  },
});
export default maskableByRect;

type Mask = Record<'maskX' | 'maskY' | 'maskW' | 'maskH', number | null> &
  Record<'needsToUpdateMask' | 'hasMask', boolean>;

function setRect(state: Mask, rect: StageRect | null) {
  state.maskX = rect?.x ?? null;
  state.maskY = rect?.y ?? null;
  state.maskW = rect?.width ?? null;
  state.maskH = rect?.height ?? null;
  state.needsToUpdateMask = true;
  state.hasMask = rect !== null;
}

declare global {
  interface Components {
    maskableByRect: Instance<typeof maskableByRect>;
  }
}

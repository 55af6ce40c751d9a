import type { Colour } from '../../core/components/tint';
import { defineComponent, type Instance } from '../../core/declare';

const initialState = {
  oldProgress: 0,
  progress: 0, // percent
  bgColour: 0xffffff as Colour,
  progressColour: 0 as Colour,
  middleWidth: 100,
  addEndCaps: true,
  tweenDuration: 0.4, // seconds
  /** The parts do not yet show the progress and colours. */
  updated: true,
};
type ProgressBar = typeof initialState;

const setStyle = (state: ProgressBar, style: Partial<ProgressBar>) => void Object.assign(state, style);

/** Each part of a progress bar has its own, all made from one style. */
const uiProgressBar = defineComponent({
  type: 'uiProgressBar',
  state: initialState,
  init: setStyle,
  helpers: {
    setStyle,
    /** What lies outside 0 to 100 is ignored. */
    setProgress(state, progress: number) {
      if (!(progress >= 0 && progress <= 100)) return;
      state.progress = progress;
      state.updated = true;
    },
    setProgressColour(state, colour: Colour) {
      state.progressColour = colour;
      state.updated = true;
    },
  },
});
export default uiProgressBar;

declare global {
  interface Components {
    uiProgressBar: Instance<typeof uiProgressBar>;
  }
}

import { defineComponent, type Instance } from '../../core/declare';

export const TYPE_LEFT = 'TYPE_LEFT';
export const TYPE_MIDDLE = 'TYPE_MIDDLE';
export const TYPE_MIDDLE_BACKING = 'TYPE_MIDDLE_BACKING';
export const TYPE_RIGHT = 'TYPE_RIGHT';
export type ProgressBarPart =
  typeof TYPE_LEFT | typeof TYPE_MIDDLE | typeof TYPE_MIDDLE_BACKING | typeof TYPE_RIGHT;

/** Tells the two ends of a progress bar, its filling and what lies behind it apart. */
const uiProgressBarPart = defineComponent({
  type: 'uiProgressBarPart',
  state: { partType: null as ProgressBarPart | null },
  init(state, partType: ProgressBarPart) {
    state.partType = partType;
  },
});
export default uiProgressBarPart;

declare global {
  interface Components {
    uiProgressBarPart: Instance<typeof uiProgressBarPart>;
  }
}

import { defineComponent, type Instance } from '../../../core/declare';

/** On the container of a Vaveriza: what its moves have come to. */
const vaveriza = defineComponent({
  type: 'vaveriza',
  state: {
    faceIndex: 0,
    enterAnimSpeed: null as number | null,
    correctAnimSpeed: null as number | null,
    wrongAnimSpeed: null as number | null,
    exitAnimSpeed: null as number | null,
    loiterAnimSpeed: null as number | null,
    enterAnimStarted: false,
    correctAnimStarted: false,
    wrongAnimStarted: false,
    exitAnimStarted: false,
    loiterAnimStarted: false,
    enterAnimComplete: false,
    correctAnimComplete: false,
    wrongAnimComplete: false,
    exitAnimComplete: false,
    loiterAnimComplete: false,
    updated: false,
    /** How far its card is pulled away, 0 to 1: then it is let go. */
    dragDistancePercentage: 0,
  },
  helpers: {
    getFaceIndex: (state) => state.faceIndex,
    setDragDistancePercent(state, share: number) {
      state.dragDistancePercentage = share;
      state.updated = true;
    },
  },
});
export default vaveriza;

declare global {
  interface Components {
    vaveriza: Instance<typeof vaveriza>;
  }
}

import { defineComponent, type Instance } from '../../core/declare';

/** On the container of a Vaveriza: what its moves have come to. */
export const vaveriza = defineComponent({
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

export const vaverizaAntlers = defineComponent({
  type: 'vaverizaAntlers',
  state: {},
});

export const vaverizaBody = defineComponent({
  type: 'vaverizaBody',
  state: {},
});

/** The card that it holds; games write on it. */
export const vaverizaCard = defineComponent({
  type: 'vaverizaCard',
  state: {},
});

export const vaverizaFace = defineComponent({
  type: 'vaverizaFace',
  state: {},
});

/** What is written on its card. */
export const vaverizaWord = defineComponent({ type: 'vaverizaWord', state: { homeY: 0 } });

/** On every part of a Vaveriza. */
export const vaverizaPart = defineComponent({
  type: 'vaverizaPart',
  state: {},
});

declare global {
  interface Components {
    vaveriza: Instance<typeof vaveriza>;
    vaverizaAntlers: Instance<typeof vaverizaAntlers>;
    vaverizaBody: Instance<typeof vaverizaBody>;
    vaverizaCard: Instance<typeof vaverizaCard>;
    vaverizaFace: Instance<typeof vaverizaFace>;
    vaverizaPart: Instance<typeof vaverizaPart>;
    vaverizaWord: Instance<typeof vaverizaWord>;
  }
}

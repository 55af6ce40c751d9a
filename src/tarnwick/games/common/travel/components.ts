import { defineComponent, type Instance } from '../../../core/declare';

/** Goes on a piece that is to fly. */
export const travel = defineComponent({
  type: 'travel',
  state: {
    /** It has arrived for one frame: the game may answer then. */
    stage: 'atRest' as 'atRest' | 'inHand' | 'underway' | 'arrived',
  },
});

declare global {
  interface Components {
    travel: Instance<typeof travel>;
  }
}

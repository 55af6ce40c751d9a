import { defineComponent, type Instance } from '../../../core/declare';

/** The object that stands for the placement test, with its resting place. */
const jmsDiag = defineComponent({
  type: 'jmsDiag',
  state: { homeX: 0, homeY: 0 },
  init(state, home: { homeX: number; homeY: number }) {
    Object.assign(state, home);
  },
});
export default jmsDiag;

declare global {
  interface Components {
    jmsDiag: Instance<typeof jmsDiag>;
  }
}

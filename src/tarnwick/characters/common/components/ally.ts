import { defineComponent, type Instance } from '../../../core/declare';

/** The student's side of a contest. */
const ally = defineComponent({
  type: 'ally',
  state: {},
});
export default ally;

declare global {
  interface Components {
    ally: Instance<typeof ally>;
  }
}

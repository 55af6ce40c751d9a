import { defineComponent, type Instance } from '../../core/declare';

/** Marks the old wordsmith who guides the student on the journey. */
const elder = defineComponent({
  type: 'elder',
  state: {},
});
export default elder;

declare global {
  interface Components {
    elder: Instance<typeof elder>;
  }
}

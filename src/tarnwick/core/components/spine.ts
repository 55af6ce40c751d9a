import { defineComponent, type Instance } from '../declare';

const spine = defineComponent({
  type: 'spine',
  state: {},
});
export default spine;

declare global {
  interface Components {
    spine: Instance<typeof spine>;
  }
}

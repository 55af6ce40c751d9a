import { defineComponent, type Instance } from '../declare';

const particle = defineComponent({
  type: 'particle',
  state: {},
});
export default particle;

declare global {
  interface Components {
    particle: Instance<typeof particle>;
  }
}

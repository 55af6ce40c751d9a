import { defineComponent, type Instance } from '../declare';

const loader = defineComponent({
  type: 'loader',
  state: {},
});
export default loader;

declare global {
  interface Components {
    loader: Instance<typeof loader>;
  }
}

import { defineComponent, type Instance } from '../declare';

const assets = defineComponent({
  type: 'assets',
  state: {},
});
export default assets;

declare global {
  interface Components {
    assets: Instance<typeof assets>;
  }
}

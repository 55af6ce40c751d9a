import { defineComponent, type Instance } from '../declare';

const render = defineComponent({
  type: 'render',
  state: {},
});
export default render;

declare global {
  interface Components {
    render: Instance<typeof render>;
  }
}

import { defineComponent, type Instance } from '../../../core/declare';

const vaverizaAntlers = defineComponent({
  type: 'vaverizaAntlers',
  state: {},
});
export default vaverizaAntlers;

declare global {
  interface Components {
    vaverizaAntlers: Instance<typeof vaverizaAntlers>;
  }
}

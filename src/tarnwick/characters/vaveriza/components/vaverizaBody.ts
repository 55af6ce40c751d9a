import { defineComponent, type Instance } from '../../../core/declare';

const vaverizaBody = defineComponent({
  type: 'vaverizaBody',
  state: {},
});
export default vaverizaBody;

declare global {
  interface Components {
    vaverizaBody: Instance<typeof vaverizaBody>;
  }
}

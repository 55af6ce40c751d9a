import { defineComponent, type Instance } from '../../../core/declare';

const vaverizaFace = defineComponent({
  type: 'vaverizaFace',
  state: {},
});
export default vaverizaFace;

declare global {
  interface Components {
    vaverizaFace: Instance<typeof vaverizaFace>;
  }
}

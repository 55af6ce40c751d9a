import { defineComponent, type Instance } from '../declare';

const bitmapText = defineComponent({
  type: 'bitmapText',
  state: {},
});
export default bitmapText;

declare global {
  interface Components {
    bitmapText: Instance<typeof bitmapText>;
  }
}

import { defineComponent, type Instance } from '../declare';

const inputText = defineComponent({
  type: 'inputText',
  state: {},
});
export default inputText;

declare global {
  interface Components {
    inputText: Instance<typeof inputText>;
  }
}

import { defineComponent, type Instance } from '../declare';

const htmlText = defineComponent({
  type: 'htmlText',
  state: {},
});
export default htmlText;

declare global {
  interface Components {
    htmlText: Instance<typeof htmlText>;
  }
}

import { defineComponent, type Instance } from '../declare';

const debugGuide = defineComponent({
  type: 'debugGuide',
  state: {},
});
export default debugGuide;

declare global {
  interface Components {
    debugGuide: Instance<typeof debugGuide>;
  }
}

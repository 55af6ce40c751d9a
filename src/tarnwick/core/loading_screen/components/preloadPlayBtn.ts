import { defineComponent, type Instance } from '../../declare';

const preloadPlayBtn = defineComponent({ type: 'preloadPlayBtn', state: {} });
export default preloadPlayBtn;

declare global {
  interface Components {
    preloadPlayBtn: Instance<typeof preloadPlayBtn>;
  }
}

import { defineComponent, type Instance } from '../../declare';

const preloadBackground = defineComponent({ type: 'preloadBackground', state: {} });
export default preloadBackground;

declare global {
  interface Components {
    preloadBackground: Instance<typeof preloadBackground>;
  }
}

import { defineComponent, type Instance } from '../../declare';

const preloadTopRing = defineComponent({ type: 'preloadTopRing', state: {} });
export default preloadTopRing;

declare global {
  interface Components {
    preloadTopRing: Instance<typeof preloadTopRing>;
  }
}

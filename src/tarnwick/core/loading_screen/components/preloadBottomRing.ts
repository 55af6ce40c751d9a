import { defineComponent, type Instance } from '../../declare';

const preloadBottomRing = defineComponent({ type: 'preloadBottomRing', state: {} });
export default preloadBottomRing;

declare global {
  interface Components {
    preloadBottomRing: Instance<typeof preloadBottomRing>;
  }
}

import { defineComponent, type Instance } from '../../declare';

const preloadPlanet = defineComponent({ type: 'preloadPlanet', state: {} });
export default preloadPlanet;

declare global {
  interface Components {
    preloadPlanet: Instance<typeof preloadPlanet>;
  }
}

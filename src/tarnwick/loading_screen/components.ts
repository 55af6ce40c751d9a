import { defineComponent, type Instance } from '../core/declare';

const preloadBackground = defineComponent({ type: 'preloadBackground', state: {} });

const preloadTopRing = defineComponent({ type: 'preloadTopRing', state: {} });

const preloadBottomRing = defineComponent({ type: 'preloadBottomRing', state: {} });

const preloadPlanet = defineComponent({ type: 'preloadPlanet', state: {} });

export const HEADING = 'heading';
export const SUB_HEADING = 'subHeading';

const preloadLabel = defineComponent({
  type: 'preloadLabel',
  state: { type: null as typeof HEADING | typeof SUB_HEADING | null },
});

const preloadPlayBtn = defineComponent({ type: 'preloadPlayBtn', state: {} });

export const preloaderComponents = [
  preloadBackground,
  preloadTopRing,
  preloadBottomRing,
  preloadPlanet,
  preloadLabel,
  preloadPlayBtn,
];

declare global {
  interface Components {
    preloadBackground: Instance<typeof preloadBackground>;
    preloadTopRing: Instance<typeof preloadTopRing>;
    preloadBottomRing: Instance<typeof preloadBottomRing>;
    preloadPlanet: Instance<typeof preloadPlanet>;
    preloadLabel: Instance<typeof preloadLabel>;
    preloadPlayBtn: Instance<typeof preloadPlayBtn>;
  }
}

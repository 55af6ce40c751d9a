import { defineComponent, type Instance } from '../declare';

/** An inline vector picture, by its key in the assets store. */
const svg = defineComponent({
  type: 'svg',
  state: { svgKey: null as string | null },
  init(state, svgKey: string) {
    state.svgKey = svgKey;
  },
});
export default svg;

declare global {
  interface Components {
    svg: Instance<typeof svg>;
  }
}

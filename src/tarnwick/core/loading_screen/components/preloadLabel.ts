import { defineComponent, type Instance } from '../../declare';

export const HEADING = 'heading';
export const SUB_HEADING = 'subHeading';

const preloadLabel = defineComponent({
  type: 'preloadLabel',
  state: { type: null as typeof HEADING | typeof SUB_HEADING | null },
});
export default preloadLabel;

declare global {
  interface Components {
    preloadLabel: Instance<typeof preloadLabel>;
  }
}

import { defineComponent, type Instance } from '../../../../core/declare';

/** A number that the entity shows as its text, so that a tween can count it up. */
const tickerText = defineComponent({
  type: 'tickerText',
  state: {
    value: null as number | string | null,
    prefix: null as string | null,
    suffix: null as string | null,
    needsCommas: false,
  },
});
export default tickerText;

declare global {
  interface Components {
    tickerText: Instance<typeof tickerText>;
  }
}

import { defineComponent, type Instance } from '../core/declare';

/** Added to a gem, it makes it sparkle. */
const sparklingGem = defineComponent({
  type: 'sparklingGem',
  state: { hasSparkle: false, isAllowedSparkle: true },
});
export default sparklingGem;

declare global {
  interface Components {
    sparklingGem: Instance<typeof sparklingGem>;
  }
}

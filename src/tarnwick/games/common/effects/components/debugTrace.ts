import { defineComponent, type Instance } from '../../../../core/declare';

/** A mark for whoever looks for an entity while developing; no system reads it. */
const debugTrace = defineComponent({
  type: 'debugTrace',
  state: {},
});
export default debugTrace;

declare global {
  interface Components {
    debugTrace: Instance<typeof debugTrace>;
  }
}

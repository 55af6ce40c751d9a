import { defineComponent, type Instance } from '../../../../core/declare';

/** On particles that follow another entity. */
const trail = defineComponent({
  type: 'trail',
  state: { owner: '' },
});
export default trail;

declare global {
  interface Components {
    trail: Instance<typeof trail>;
  }
}

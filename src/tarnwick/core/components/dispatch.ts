import { defineComponent, type Instance } from '../declare';

const dispatch = defineComponent({
  type: 'dispatch',
  state: {},
});
export default dispatch;

declare global {
  interface Components {
    dispatch: Instance<typeof dispatch>;
  }
}

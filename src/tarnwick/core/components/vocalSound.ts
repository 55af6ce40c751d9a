import { defineComponent, type Instance } from '../declare';

const vocalSound = defineComponent({
  type: 'vocalSound',
  state: {},
});
export default vocalSound;

declare global {
  interface Components {
    vocalSound: Instance<typeof vocalSound>;
  }
}

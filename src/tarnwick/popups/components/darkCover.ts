import { defineComponent, type Instance } from '../../core/declare';

/** The cover behind a popup. */
const darkCover = defineComponent({
  type: 'darkCover',
  state: {},
});
export default darkCover;

declare global {
  interface Components {
    darkCover: Instance<typeof darkCover>;
  }
}

import { defineComponent, type Instance } from '../declare';

const renderFilter = defineComponent({
  type: 'renderFilter',
  state: {},
});
export default renderFilter;

declare global {
  interface Components {
    renderFilter: Instance<typeof renderFilter>;
  }
}

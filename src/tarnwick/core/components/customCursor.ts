import { defineComponent, type Instance } from '../declare';

const customCursor = defineComponent({
  type: 'customCursor',
  state: {},
});
export default customCursor;

declare global {
  interface Components {
    customCursor: Instance<typeof customCursor>;
  }
}

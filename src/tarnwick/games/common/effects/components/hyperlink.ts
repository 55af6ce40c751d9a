import { defineComponent, type Instance } from '../../../../core/declare';

const hyperlink = defineComponent({
  type: 'hyperlink',
  state: { linkURL: null as string | null },
  init(state, linkURL: string) {
    state.linkURL = linkURL;
  },
});
export default hyperlink;

declare global {
  interface Components {
    hyperlink: Instance<typeof hyperlink>;
  }
}

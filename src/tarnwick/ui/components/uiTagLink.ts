import { defineComponent, type Instance } from '../../core/declare';

/** On a text field: the widgets that take other colours while it is empty. */
const uiTagLink = defineComponent({ type: 'uiTagLink', state: { tags: [] as readonly string[] } });
export default uiTagLink;

declare global {
  interface Components {
    uiTagLink: Instance<typeof uiTagLink>;
  }
}

import { defineComponent, type Instance } from '../declare';

/** Singleton: while a popup shows, text fields and the page texts that allow it are hidden. */
const popupManager = defineComponent({
  type: 'popupManager',
  state: {
    popupIsShowing: false,
    /** No popup may come into its way: it waits. */
    pauseMenuIsOpen: false,
  },
});
export default popupManager;

declare global {
  interface Components {
    popupManager: Instance<typeof popupManager>;
  }
}

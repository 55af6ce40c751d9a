import { defineComponent, type Instance } from '../../../../core/declare';

const gameToolbar = defineComponent({
  type: 'gameToolbar',
  state: {
    initialised: false,
    /** Tags of the buttons to leave out. */
    btnsToNotCreate: [] as string[],
    /** Keep clear of the page's menu button. */
    needsToNudgeForHamburger: false,
  },
});
export default gameToolbar;

declare global {
  interface Components {
    gameToolbar: Instance<typeof gameToolbar>;
  }
}

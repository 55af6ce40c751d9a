import { defineComponent, type Instance } from '../../../../core/declare';

/** Singleton: what the pause menu shows, and the requests to open and close it. */
const pauseMenuData = defineComponent({
  type: 'pauseMenuData',
  state: {
    title: null as string | null,
    pauseInstrStr: null as string | null,
    needsToPauseActivity: false,
    needsToResumeActivity: false,
  },
});
export default pauseMenuData;

declare global {
  interface Components {
    pauseMenuData: Instance<typeof pauseMenuData>;
  }
}

import { defineComponent, type Instance } from '../../../../core/declare';

/** On every entity of the pause menu: it goes when the menu closes. */
const pauseMenuDestroyOnExit = defineComponent({
  type: 'pauseMenuDestroyOnExit',
  state: {},
});
export default pauseMenuDestroyOnExit;

declare global {
  interface Components {
    pauseMenuDestroyOnExit: Instance<typeof pauseMenuDestroyOnExit>;
  }
}

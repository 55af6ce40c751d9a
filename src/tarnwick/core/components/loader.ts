import { defineComponent, type Instance } from '../declare';
import { duplicateThenRandomise } from '../helpers/arrayUtils';

type Labels = {
  heading: string;
  loadingMsgsAr: readonly string[];
  loadCompleteMsgsAr?: readonly string[] | undefined;
};

function shuffled(messages: readonly string[] | undefined, complaint: string) {
  if (!messages?.length) throw new Error(complaint);
  return duplicateThenRandomise(messages);
}

/** The loading state that the loaders, the loading screen and the view share. */
const loader = defineComponent({
  type: 'loader',
  state: {
    // Set by the view before its first frame.
    requiresPreloader: false, // show the loading screen
    waitForUserToLaunchView: false, // show a play button and wait for it
    allowedToStartLoading: true,
    heading: 'Loading...',
    loadingMsgsAr: null as string[] | null, // used up from the front
    loadCompleteMsgsAr: null as string[] | null,

    /** A view may hold back what it can start without. */
    mayLoadNonEssential: true,

    // Set by the loading screen.
    preloaderCreated: false,
    needsToDeletePreloader: false,
    needsToLaunchView: false, // true in the one frame in which the view starts

    // Set by the loaders.
    criticalFilesThatFailedToLoad: [] as string[], // their addresses
    preloaderAssetsLoaded: false,
    regularAssetsLoaded: false,
    nonEssentialAssetsLoaded: false,
    backgroundAssetsLoaded: false, // true for one frame after each background batch
    backgroundLoaderIsRunning: false,
    needsToResetBackgroundLoader: false,
  },
  helpers: {
    /** Set `requiresPreloader` and `waitForUserToLaunchView` first: the latter asks for loaded messages too. */
    setLabels(state, { heading, loadingMsgsAr, loadCompleteMsgsAr }: Labels) {
      if (!heading) throw new Error('No heading has been set');
      state.heading = heading;
      state.loadingMsgsAr = shuffled(loadingMsgsAr, 'No loading messages have been set');
      if (state.waitForUserToLaunchView)
        state.loadCompleteMsgsAr = shuffled(loadCompleteMsgsAr, 'No loaded messages have been set');
    },
    resetBackgroundLoader(state) {
      state.needsToResetBackgroundLoader = true;
    },
    haveNonEssentialAssetsLoaded: (state) => state.nonEssentialAssetsLoaded,
  },
});
export default loader;

declare global {
  interface Components {
    loader: Instance<typeof loader>;
  }
}

import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { SUB_HEADING } from '../components';
import { LOADING_MSG_DURATION } from '../preloaderLayout';

type Label = EntityView<'preloadLabel' | 'htmlText'>;

function show(labels: readonly Label[], message: string) {
  for (const { htmlText } of labels) htmlText.updateText(message);
}

/** Changes the messages under the heading while the student waits. */
export const create = ({ tarnwick }: Context) =>
  defineSystem({
    id: 'preloader_sub_heading_updater',
    singleton: [{ name: 'loader', component: 'loader' }],
    entities: [{ name: 'labels', components: ['preloadLabel', 'visible', 'htmlText'] }],
    state: { timer: 0, hasShownLoadedMessage: false },
    system({ loader, labels, state }, dt) {
      const { requiresPreloader, regularAssetsLoaded, waitForUserToLaunchView } = loader.state;
      const { loadingMsgsAr, loadCompleteMsgsAr, criticalFilesThatFailedToLoad } = loader.state;
      // A message is only used up when it can be seen, however long the screen itself took to load.
      const subHeadings = labels.filter(({ preloadLabel }) => preloadLabel.state.type === SUB_HEADING);
      if (!requiresPreloader || subHeadings.length === 0) return;

      if (!regularAssetsLoaded) {
        state.timer += dt;
        if (state.timer < LOADING_MSG_DURATION || !loadingMsgsAr?.length) return;
        state.timer = 0;
        show(subHeadings, loadingMsgsAr.shift() ?? '');
      } else if (waitForUserToLaunchView && !state.hasShownLoadedMessage) {
        state.hasShownLoadedMessage = true;
        if (criticalFilesThatFailedToLoad.length > 0) return;
        const press = tarnwick.meta.isTablet ? 'Tap' : 'Click';
        show(subHeadings, `${loadCompleteMsgsAr?.shift() ?? ''} ${press} the play button to start.`);
      }
    },
  });

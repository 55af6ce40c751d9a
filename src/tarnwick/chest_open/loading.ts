import { createLoadingDriver } from '../common/loadingDriver';
import { assetsOf } from './assets';
import { showChest } from './chest';

/** Loads the scene, shows it whole, and tells the page. */
export const loading = createLoadingDriver('chopen_driver', {
  load: (assets, { engine }) => assets.add(assetsOf(engine.getSingleton('chopenData').state.chest)),
  launch({ engine }) {
    showChest({ engine }, engine.getSingleton('camera'), engine.getSingleton('chopenData').state);
    engine.getSingleton('chopenGameState').state.step = 'shown';
    engine.getSingleton('dispatch').chopenReady();
  },
});

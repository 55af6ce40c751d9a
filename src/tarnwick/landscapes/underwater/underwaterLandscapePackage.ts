import { createAmbience } from '../../common/effects';
import type { AssetDescriptor } from '../../core/assets/assetDescriptors';
import { createPreload } from '../../core/assets/preloadSystem';
import { definePackage } from '../../core/definePackage';
import { ASSETS, BG, BUBBLES_AR, SOUND_ASSETS, UNDERWATER_LOOP } from './assets';
import { createBackground } from './systems/background';
import { createBubbles } from './systems/bubbles';

type Sea = {
  /** Where the view does not load them itself. */
  assets?: readonly AssetDescriptor[];
  background: string;
  bubbles: readonly string[];
  /** Of the background, in the 1024 by 768 layout; without it the picture begins at the stage's edge. */
  left?: number;
};

/** A calm sea with rising bubbles; it lives by itself once the view has launched. */
export const createUnderwaterLandscape = ({ assets = [], background, bubbles, left }: Sea) =>
  definePackage({
    systems: [
      createPreload('underwater_preload', [...assets, ...SOUND_ASSETS]),
      createBackground(background, left),
      createBubbles(bubbles, left),
      createAmbience('underwater', { loops: [{ assetKey: UNDERWATER_LOOP, volume: 0.1 }] }),
    ],
  });

export const underwaterLandscapePackage = createUnderwaterLandscape({
  assets: ASSETS,
  background: BG,
  bubbles: BUBBLES_AR,
});

import { definePackage } from '../core/definePackage';
import { hudComponents } from './components';
import { create as gameProgressBarCreation } from './systems/gameProgressBarCreation';
import { create as gameToolbarButtonClicks } from './systems/gameToolbarButtonClicks';
import { create as gameToolbarCreation } from './systems/gameToolbarCreation';
import { create as hotStreakSoundEffects } from './systems/hotStreakSoundEffects';
import { create as pauseMenu } from './systems/pauseMenu';
import { create as speakerBtn } from './systems/speakerBtn';

/** Toolbar, pause menu, progress bar, speaker button and the sounds of a streak. */
export const gameHudPackage = definePackage({
  systems: [
    gameToolbarCreation,
    gameToolbarButtonClicks,
    gameProgressBarCreation,
    pauseMenu,
    speakerBtn,
    hotStreakSoundEffects,
  ],
  components: hudComponents,
});

import { definePackage } from '../core/definePackage';
import { hudComponents } from './components';
import { create as gameToolbarButtonClicks } from './systems/gameToolbarButtonClicks';
import { create as gameToolbarCreation } from './systems/gameToolbarCreation';
import { createPauseMenuSystem } from './systems/pauseMenu';

/** Toolbar and pause menu alone, for games that are no word activities. */
export const createToolbarPackage = (manners: Parameters<typeof createPauseMenuSystem>[0]) =>
  definePackage({
    systems: [gameToolbarCreation, gameToolbarButtonClicks, createPauseMenuSystem(manners)],
    components: hudComponents,
  });

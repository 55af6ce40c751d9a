import { charactersPackage } from '../../characters/common';
import { vaverizaPackage } from '../../characters/vaveriza';
import { preloaderPackage } from '../../core/loading_screen';
import { uiPackage } from '../../ui';
import { defineActivity } from '../common/activity';
import { effectsPackage } from '../common/effects';
import { gameHudPackage } from '../common/hud';
import { studentDataPackage } from '../common/student';
import { components } from './components';
import { systems } from './systems';
import { INSTRUCTION, PRELOADER_MSGS } from './texts';

/** Four Vaverizas climb out of their holes, each with a word: which one was spoken? */
export default defineActivity({
  prefix: 'smc',
  packages: [
    preloaderPackage,
    uiPackage,
    effectsPackage,
    gameHudPackage,
    studentDataPackage,
    charactersPackage,
    vaverizaPackage,
  ],
  components,
  systems,
  preloaderMessages: PRELOADER_MSGS,
  pauseMenuInstruction: INSTRUCTION,
});

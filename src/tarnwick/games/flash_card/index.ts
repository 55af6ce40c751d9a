import { charactersPackage } from '../../characters/common';
import { zozireziPackage } from '../../characters/zozirezi';
import { preloaderPackage } from '../../core/loading_screen';
import { underwaterLandscapePackage } from '../../landscapes';
import { uiPackage } from '../../ui';
import { defineActivity } from '../common/activity';
import { effectsPackage } from '../common/effects';
import { gameHudPackage } from '../common/hud';
import { studentDataPackage } from '../common/student';
import fcGameState from './components/fcGameState';
import fcQuestionData from './components/fcQuestionData';
import fcStepLabel from './components/fcStepLabel';
import { systems } from './systems';
import { INSTRUCTION, PRELOADER_MSGS } from './texts';

/** Look at a word, say it, see it covered, write it, check it: in the sea, with Zozirezi. */
export default defineActivity({
  prefix: 'fc',
  packages: [
    preloaderPackage,
    uiPackage,
    effectsPackage,
    gameHudPackage,
    studentDataPackage,
    charactersPackage,
    zozireziPackage,
    underwaterLandscapePackage,
  ],
  components: [fcGameState, fcQuestionData, fcStepLabel],
  systems,
  preloaderMessages: PRELOADER_MSGS,
  pauseMenuInstruction: INSTRUCTION,
});

import { physicsPackage } from '../../physics';
import { defineArcadeGame } from '../common';
import { ASSETS } from './assets';
import { cannonballManager } from './cannon';
import { components } from './components';
import { controlTags, uiLayout } from './controls';
import { effectParts, effectsManager } from './effects';
import { endOfRound } from './endOfRound';
import { flightDots } from './flight';
import { gameManager } from './game';
import { hudUpdater } from './hud';
import { tkJoystick } from './joystick';
import { levelCreation } from './levelCreation';
import { levelPopups, popupButtonClicks } from './levelPopups';
import { ALL_WORLDS_AR } from './levels';
import { pobManager } from './pobs/pobManager';
import { backgroundCreation } from './scene/background';
import { cameraManager } from './scene/camera';
import { drifterParts, driftManager } from './scene/drifters';
import { worldParts } from './scene/world';
import { soundEffects } from './sounds';
import * as texts from './texts';
import { userInput } from './userInput';

const slide = (index: number, tabletStr: string, desktopStr = tabletStr) => ({
  texture: `instructions/templateSlide0${index}.png`,
  tabletStr,
  desktopStr,
});

/** Knock the turtles into the water: a cannon on a boat, three worlds of twenty levels. */
const turtleKnockView = defineArcadeGame({
  title: texts.GAME_TITLE,
  loadingMsgsAr: texts.LOADING_MSGS,
  menu: {
    background: 'tkMainMenuBG.png',
    character: { texture: 'tkMainMenuCharacter.png', x: 281, y: 194, height: 374 },
  },
  instructions: [
    {
      ...slide(1, texts.INSTRUCTIONS_01_TABLET, texts.INSTRUCTIONS_01_DESKTOP),
      tabletTexture: 'instructions/templateSlide01Tablet.png',
    },
    slide(2, texts.INSTRUCTIONS_02),
    slide(3, texts.INSTRUCTIONS_03),
    slide(4, texts.INSTRUCTIONS_04),
    slide(5, texts.INSTRUCTIONS_05),
  ],
  assets: ASSETS,
  packages: [physicsPackage],
  components: [...components, ...worldParts, ...drifterParts, ...controlTags, ...effectParts, tkJoystick],
  singletons: ['tkGameState', { type: 'tkData', init: ALL_WORLDS_AR }],
  systems: [
    gameManager,
    backgroundCreation,
    levelCreation,
    uiLayout,
    userInput,
    hudUpdater,
    endOfRound,
    driftManager,
    pobManager,
    effectsManager,
    cannonballManager,
    flightDots,
    soundEffects,
    cameraManager,
    levelPopups,
    popupButtonClicks,
  ],
  begin: ({ engine }) => engine.getSingleton('tkGameState').setGlobalState('init'),
  leave: ({ engine }) => engine.getSingleton('tkGameState').setGlobalState('exitGameEarly'),
});
export default turtleKnockView;

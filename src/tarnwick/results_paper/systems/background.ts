import { SLEEP } from '../../common/orders';
import { QUICKSAND_BOLD_AR } from '../../core/assets/fonts';
import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { truncateWord } from '../../core/helpers/stringUtils';
import { BG, QV_LOGO } from '../resultsAssets';
import * as constants from '../resultsConstants';

export const SYSTEM_ID = 'respBackground';

const BG_X = -128; // the picture is as wide as the wider stage
const LOGO_X = 30;
const LOGO_Y = 30;

const DEFAULT_TITLE_TEXT_STYLE = {
  fontFamily: QUICKSAND_BOLD_AR,
  fontSize: 24,
  textColour: constants.DEFAULT_TEXT_COLOUR,
  alignH: 'right',
} as const;
const TITLE_Y = 73;
const TITLE_TEXT_1280_STYLE = { ...DEFAULT_TITLE_TEXT_STYLE, maxWidth: 695 };
const TITLE_TEXT_1024_STYLE = { ...DEFAULT_TITLE_TEXT_STYLE, maxWidth: 500 };

/** What stands still: the backdrop, the product's name and, in later stages, the activity's title. */
export const background = ({ engine }: Context) => {
  const core = createCoreFactory({ engine });

  function showTitle(title: string, camera: Components['camera']) {
    const isWide = camera.state.virtualWidth === 1280;
    core.createText({
      id: constants.entityIDs.TITLE,
      text: truncateWord(title, isWide ? 60 : 40),
      style: isWide ? TITLE_TEXT_1280_STYLE : TITLE_TEXT_1024_STYLE,
      x: isWide ? 525 : 495,
      y: camera.translateY(TITLE_Y),
      layer: constants.TEXT_LAYER,
    });
  }

  return defineSystem({
    id: SYSTEM_ID,
    entities: [],
    singleton: [
      { name: 'game', component: 'respGameState' },
      { name: 'camera', component: 'camera' },
      { name: 'respData', component: 'respData' },
    ],
    system({ game, camera, respData }) {
      if (game.state.backgroundState !== 'init') return;
      game.state.backgroundState = SLEEP;
      engine.systemApi.disable(SYSTEM_ID);
      core.createSprite({
        id: constants.entityIDs.BG,
        texture: BG,
        x: camera.translateX(BG_X),
        y: camera.translateY(0),
        layer: constants.BG_LAYER,
      });
      core.createSprite({
        id: constants.entityIDs.QV_LOGO,
        texture: QV_LOGO,
        x: LOGO_X,
        y: camera.translateY(LOGO_Y),
        layer: constants.LOGO_LAYER,
      });
      if (constants.getReleaseStage() !== constants.STAGE_0) showTitle(respData.getTitle(), camera);
    },
  });
};

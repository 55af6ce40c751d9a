import { DOUBLE_CLICK_SECONDS, pressTime } from '../../../common/pressTime';
import {
  createClick,
  createCoreFactory,
  createCustomCursor,
  createHitTest,
} from '../../../core/componentFactories';
import { TYPE_RECT } from '../../../core/components/hitTestTypes';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import {
  createKeyChoice,
  entityQueries,
  UI_DEFAULT_BLUE,
  UI_MOUSE_DOWN_BLUE,
  UI_ROLL_OVER_BLUE,
  UI_STROKE_WHITE,
} from '../../../ui';
import { createPartsOf, panel } from '../../common';
import { HEXLARK_LOGO } from '../art';
import { HEXLARK_BTN_LAYER } from '../constants';

const HEXLARK_BTN = 'hexlarkBtn';
export const HEXLARK_BTN_DIMENSIONS = panel(297, 70, 3.5, 26, 'jmsHexlarkBtn');
/** From the stage's right and lower edges. */
const MARGIN = 20;
const LOGO = { x: 23.5, y: 15 };

/** The way to the separate word app, for pages that offer it. It opens beside the map, which stays as it is. */
export const hexlarkBtn = ({ engine }: Context) => {
  const { width, height, svgs } = HEXLARK_BTN_DIMENSIONS;

  function build({ virtualWidth, virtualHeight }: Components['camera']['state']) {
    createCoreFactory({ engine }).createSvg({
      id: HEXLARK_BTN,
      svgKey: svgs.backing.svgKey,
      x: virtualWidth - MARGIN - width,
      y: virtualHeight - MARGIN - height,
      layer: HEXLARK_BTN_LAYER,
      tint: UI_DEFAULT_BLUE,
    });
    engine.entityApi.addComponent(HEXLARK_BTN, [
      'jmsHexlarkBtn',
      createHitTest({ type: TYPE_RECT, width, height }),
      createClick(),
      createCustomCursor('pointer'),
      createKeyChoice('Hexlark', { isAside: true }),
    ]);
    const parts = createPartsOf({ engine }, HEXLARK_BTN);
    parts.svg('stroke', { svgKey: svgs.stroke.svgKey, layer: -1, tint: UI_STROKE_WHITE });
    parts.sprite('icon', { texture: HEXLARK_LOGO, ...LOGO, layer: 2 });
  }

  return defineSystem({
    id: 'jms_hexlark_btn',
    singleton: [
      { name: 'game', component: 'jmsGameState' },
      { name: 'dispatch', component: 'dispatch' },
      { name: 'camera', component: 'camera' },
      { name: 'pointerInput', component: 'pointerInput' },
    ],
    entities: [{ name: 'jmsHexlarkBtns', components: ['jmsHexlarkBtn', 'click', 'hitTest', 'tint'] }],
    state: { deafFor: 0 },
    system({ game, dispatch, camera, pointerInput, jmsHexlarkBtns, state }, dt) {
      state.deafFor -= pressTime(dt);
      if (game.state.hexlarkBtnState === 'init') {
        game.state.hexlarkBtnState = 'checkForClick';
        build(camera.state);
      } else if (game.state.hexlarkBtnState === 'checkForClick') {
        const touched = pointerInput.isMouseDown() ? UI_MOUSE_DOWN_BLUE : UI_ROLL_OVER_BLUE;
        for (const { hitTest, tint } of jmsHexlarkBtns)
          tint.setTint(hitTest.state.topMost ? touched : UI_DEFAULT_BLUE);
        if (state.deafFor > 0 || !jmsHexlarkBtns.some(entityQueries.wasClicked)) return;
        state.deafFor = DOUBLE_CLICK_SECONDS; // the rest of a double click may wait until the student is back
        dispatch.journeyGoToHexlark();
      }
    },
  });
};

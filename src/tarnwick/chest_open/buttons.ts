import { createButtonInRow } from '../common/buttonRow';
import { pressTime } from '../common/pressTime';
import type { Context } from '../core/context';
import { defineSystem } from '../core/declare';
import {
  CLICK,
  ENTER_PRESSED,
  NAV_CONTINUE_ICON_CUTOUT,
  NAV_EXIT_ICON_CUTOUT,
  NAV_MY_AVATAR_ICON_CUTOUT,
  REGULAR_SWATCH,
  type Swatch,
} from '../ui';
import { CLOSE_BTN_STR, MY_AVATAR_BTN_STR, OPEN_BTN_STR } from './texts';

/** Dim in the night round the chest, so that the way to the present shines. */
const DIM_SWATCH: Swatch = {
  ...REGULAR_SWATCH,
  defaultColour: '#27427c',
  rollOverColour: '#36559a',
  mouseDownColour: '#1c3161',
  decoratorColour: '#c8d8f2',
};
const ROW = { of: 2, gap: 20, layer: 400 };
const ROW_Y = 670;
const LEFT = { index: 0, swatch: DIM_SWATCH };
const RIGHT = { index: 1, swatch: REGULAR_SWATCH };

const CLOSE_BTN = { tag: 'chopenCloseBtn', ...LEFT, text: CLOSE_BTN_STR, icon: NAV_EXIT_ICON_CUTOUT };
const OPEN_BTN = {
  tag: 'chopenOpenBtn',
  ...RIGHT,
  text: OPEN_BTN_STR,
  icon: NAV_CONTINUE_ICON_CUTOUT,
  enterPressEnabled: true,
};
/** Takes the place of "Open Chest", and is deaf at first: whoever taps on there must not be led past the present. */
const MY_AVATAR_BTN = {
  tag: 'myAvatarBtn',
  ...RIGHT,
  text: MY_AVATAR_BTN_STR,
  icon: NAV_MY_AVATAR_ICON_CUTOUT,
};
/** Seconds: until the present has leapt out, and after each tap that came too early. */
const DEAF = { atFirst: 1.5, afterTap: 0.45 };

/** The chest is opened once, and left once, whatever is pressed together. */
export const buttons = (context: Context) => {
  const { engine } = context;
  const show = ({ index, ...button }: typeof CLOSE_BTN, camera: Components['camera']) =>
    createButtonInRow(context, button, { ...ROW, index, y: camera.translateY(ROW_Y) });

  return defineSystem({
    id: 'chopen_ui',
    singleton: [
      { name: 'game', component: 'chopenGameState' },
      { name: 'camera', component: 'camera' },
      { name: 'uiState', component: 'uiState' },
      { name: 'dispatch', component: 'dispatch' },
    ],
    entities: [
      { name: 'shown', components: ['uiButton'] },
      { name: 'chests', components: ['animatedChest', 'click', 'hitTest'] },
    ],
    state: { areShown: false, deafFor: DEAF.atFirst },
    system({ game: { state: game }, camera, uiState, dispatch, shown, chests, state }, dt) {
      if (game.step !== 'shown') return;
      if (game.isOpened) state.deafFor -= pressTime(dt);
      if (!state.areShown) {
        state.areShown = true;
        show(CLOSE_BTN, camera);
        show(OPEN_BTN, camera);
      }

      function open() {
        if (game.isOpened) return;
        game.isOpened = true;
        for (const { hitTest } of chests) hitTest.state.enabled = false;
        engine.entityApi.destroy(OPEN_BTN.tag);
        show(MY_AVATAR_BTN, camera);
        dispatch.chopenChestOpened();
      }
      const leave = (tellHost: () => void) => () => {
        if (game.step === 'left') return;
        game.step = 'left';
        engine.entityApi.destroyAllEntitiesInList([...shown]);
        tellHost();
      };
      if (chests.some(({ click }) => click.state.clicked)) open();
      uiState.onEvent(OPEN_BTN.tag, [CLICK, ENTER_PRESSED], open);
      uiState.onEvent(
        CLOSE_BTN.tag,
        CLICK,
        leave(game.isOpened ? dispatch.chopenExit : dispatch.chopenCancel),
      );
      uiState.onEvent(MY_AVATAR_BTN.tag, CLICK, () => {
        if (state.deafFor <= 0) leave(dispatch.chopenGoToMyAvatar)();
        else state.deafFor = Math.max(state.deafFor, DEAF.afterTap);
      });
    },
  });
};

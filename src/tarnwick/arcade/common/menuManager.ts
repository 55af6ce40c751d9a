import { SLEEP } from '../../common/orders';
import { type AtStep, type Steps, takeStep } from '../../common/steps';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { CLICK, ENTER_PRESSED } from '../../ui';
import type { createInstructions } from './instructions';
import { BACK, createMenuScreens, MENU_BTNS, type MenuPictures } from './menuScreens';
import { showSecretCodes } from './secretCodes';

const BACKGROUND_COLOUR = '#000000';

type Menu = AtStep<{ game: Components['arcadeMenuState'] }>;

type Menus = {
  menu: MenuPictures;
  instructions: ReturnType<typeof createInstructions>;
  /** Begins a play on an empty stage. */
  begin(context: Context): void;
};

/** The way through the menus, into the game and back. */
export const createMenuManager =
  ({ menu, instructions, begin }: Menus) =>
  (context: Context) => {
    const { engine } = context;
    const screens = createMenuScreens(context, menu);
    const tell = () => engine.getSingleton('dispatch');

    function showMainMenu({ state }: Menu) {
      for (const id of engine.getIDsOfFilteredEntities(['arcadeGame'])) engine.entityApi.destroy(id);
      Object.assign(state, { isOnMainMenu: true, isOnGameScreen: false });
      screens.showMainMenu();
      if (!state.hasLoadedMainMenuBefore) tell().arcadeReady({ backgroundColour: BACKGROUND_COLOUR });
      state.hasLoadedMainMenuBefore = true;
    }

    const steps: Steps<Menu> = {
      showMainMenu,
      showInstructions({ state }) {
        state.isOnMainMenu = false;
        instructions.show(context, screens.showOtherMenu());
      },
      showSecretCodes({ state }) {
        state.isOnMainMenu = false;
        showSecretCodes(context, screens.showOtherMenu());
      },
      checkIfCanAfford({ state }) {
        if (state.purchaseState === SLEEP) state.purchaseState = 'checkIfCanAfford'; // else it is being asked already
      },
      showGame({ state }) {
        screens.close();
        Object.assign(state, { isOnMainMenu: false, isOnGameScreen: true });
        begin(context);
      },
      goBack(play) {
        if (play.state.isOnMainMenu) tell().arcadeExit();
        else showMainMenu(play);
      },
    };
    return defineSystem({
      id: 'arcade_menu_manager',
      entities: [],
      singleton: [{ name: 'game', component: 'arcadeMenuState' }],
      system: (menu) => takeStep(menu, steps),
    });
  };

/** Leads on from the buttons of the menus, and shows how many gems are left. */
export const createMenuButtons = (menu: MenuPictures) => (context: Context) => {
  const screens = createMenuScreens(context, menu);

  return defineSystem({
    id: 'arcade_menu_buttons',
    singleton: [
      { name: 'menu', component: 'arcadeMenuState' },
      { name: 'data', component: 'arcadeData' },
      { name: 'uiState', component: 'uiState' },
    ],
    entities: [{ name: 'backBtns', components: ['uiBackBtn', 'click'] }],
    system({ menu, data, uiState, backBtns }) {
      for (const { id, linkTo } of MENU_BTNS)
        uiState.onEvent(id, [CLICK, ENTER_PRESSED], () => menu.setGlobalState(linkTo));
      if (backBtns.some(({ id, click }) => id === BACK && click.state.clicked)) menu.setGlobalState('goBack');
      screens.showGemCount(data.state.myGemCount);
    },
  });
};

import { SLEEP } from '../../common/orders';
import { createChild, createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { formatWithLocaleCommas } from '../../core/helpers/numberFormatting';
import {
  createPopupFactory,
  getPopupEntity,
  POPUP_BACKING_W,
  POPUP_NO_BTN,
  POPUP_OK_BTN,
  POPUP_YES_BTN,
  type PopupSpec,
  wasNoBtnClicked,
  wasOkBtnClicked,
  wasYesBtnClicked,
} from '../../popups';
import * as texts from './texts';

export const CONFIRM_PURCHASE_POPUP: PopupSpec = {
  id: 'arcadeConfirmPurchasePopup',
  headerStr: texts.CONFIRM_PURCHASE_HEADER,
  // the filled one is the one that is wanted
  buttons: [
    { ...POPUP_YES_BTN, invertedColours: false },
    { ...POPUP_NO_BTN, invertedColours: true },
  ],
  fadeDarkCoverIn: false,
};
export const CAN_NOT_AFFORD_POPUP: PopupSpec = {
  id: 'arcadeCanNotAffordPopup',
  headerStr: texts.CAN_NOT_AFFORD_HEADER,
  bodyStr: texts.CAN_NOT_AFFORD_BODY,
  buttons: [POPUP_OK_BTN],
  fadeDarkCoverIn: false,
};

const GEMS = { width: 66, distance: 74, y: -56, layer: 3, missing: 0.3 };
const MOST_GEMS = 6; // that find room side by side

/** Asks before gems are spent. The game begins on Yes; the page hears of it, and knows the new number later. */
export const purchasePopup = ({ engine }: Context) => {
  const { createPopup } = createPopupFactory({ engine });
  const factory = createCoreFactory({ engine });

  /** For who cannot read yet: on the popup stand as many gems as a play costs, pale those that are missing. */
  function showGems(
    { id: popup }: PopupSpec,
    { costPerPlay: cost, myGemCount }: Components['arcadeData']['state'],
  ) {
    const left = (POPUP_BACKING_W - GEMS.distance * (cost - 1) - GEMS.width) / 2;
    for (let i = 0; cost <= MOST_GEMS && i < cost; i += 1) {
      const place = { x: left + i * GEMS.distance, y: GEMS.y, layer: GEMS.layer };
      const alpha = i < myGemCount ? 1 : GEMS.missing;
      const id = factory.createSprite({ texture: 'largeGem.png', alpha, ...place });
      engine.entityApi.addComponent(id, createChild(popup));
    }
  }

  return defineSystem({
    id: 'arcade_purchase_popup',
    singleton: [
      { name: 'menu', component: 'arcadeMenuState' },
      { name: 'data', component: 'arcadeData' },
      { name: 'dispatch', component: 'dispatch' },
    ],
    entities: [{ name: 'popups', components: ['popup'] }],
    system({ menu, data, dispatch, popups }) {
      const { state } = menu;
      const { costPerPlay } = data.state;
      const end = (popup: Components['popup'], step: 'showGame' | 'showMainMenu', fadesCover = true) => {
        popup.markForDeletion(fadesCover);
        state.purchaseState = SLEEP;
        menu.setGlobalState(step);
      };

      if (state.purchaseState === 'checkIfCanAfford') {
        if (data.canAffordToPlay()) {
          const bodyStr = texts.confirmPurchaseBody(formatWithLocaleCommas(costPerPlay));
          createPopup({ ...CONFIRM_PURCHASE_POPUP, bodyStr });
          showGems(CONFIRM_PURCHASE_POPUP, data.state);
          state.purchaseState = 'waitForPurchaseConfirmationClick';
        } else {
          createPopup(CAN_NOT_AFFORD_POPUP);
          showGems(CAN_NOT_AFFORD_POPUP, data.state);
          state.purchaseState = 'waitForCanNotAffordClick';
        }
      } else if (state.purchaseState === 'waitForPurchaseConfirmationClick') {
        const popup = getPopupEntity(popups, CONFIRM_PURCHASE_POPUP)?.popup;
        if (popup && wasYesBtnClicked(popup)) {
          data.deductMyGemCount(costPerPlay);
          dispatch.arcadeSpendGems({ numGemsToSpend: costPerPlay });
          end(popup, 'showGame', false);
        } else if (popup && wasNoBtnClicked(popup)) end(popup, 'showMainMenu');
      } else if (state.purchaseState === 'waitForCanNotAffordClick') {
        const popup = getPopupEntity(popups, CAN_NOT_AFFORD_POPUP)?.popup;
        if (popup && wasOkBtnClicked(popup)) end(popup, 'showMainMenu');
      }
    },
  });
};

import { formatWithLocaleCommas } from '../../common/numberFormatting';
import { SLEEP } from '../../common/orders';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import {
  createPopupFactory,
  getPopupEntity,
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
  buttons: [POPUP_YES_BTN, POPUP_NO_BTN],
  fadeDarkCoverIn: false,
};
export const CAN_NOT_AFFORD_POPUP: PopupSpec = {
  id: 'arcadeCanNotAffordPopup',
  headerStr: texts.CAN_NOT_AFFORD_HEADER,
  bodyStr: texts.CAN_NOT_AFFORD_BODY,
  buttons: [POPUP_OK_BTN],
  fadeDarkCoverIn: false,
};

/** Asks before gems are spent. The game begins on Yes; the page hears of it, and knows the new number later. */
export const purchasePopup = ({ engine }: Context) => {
  const { createPopup } = createPopupFactory({ engine });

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
      const end = (popup: Components['popup'], step: string, fadesCover = true) => {
        popup.markForDeletion(fadesCover);
        state.purchaseState = SLEEP;
        menu.setGlobalState(step);
      };

      if (state.purchaseState === 'checkIfCanAfford') {
        if (data.canAffordToPlay()) {
          const bodyStr = texts.confirmPurchaseBody(formatWithLocaleCommas(costPerPlay));
          createPopup({ ...CONFIRM_PURCHASE_POPUP, bodyStr });
          state.purchaseState = 'waitForPurchaseConfirmationClick';
        } else {
          createPopup(CAN_NOT_AFFORD_POPUP);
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

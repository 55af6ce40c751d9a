import { defineSystem } from '../../core/declare';

type Hideable = { hiddenByPopup: boolean };

function follow(isHidden: boolean, element: Hideable, { state }: Components['visible']) {
  if (isHidden && state.visible) {
    state.visible = false;
    element.hiddenByPopup = true;
  } else if (!isHidden && element.hiddenByPopup) {
    state.visible = true;
    element.hiddenByPopup = false;
  }
}

/** Page texts and fields lie above the canvas and would show through the dark cover. */
export const create = () =>
  defineSystem({
    id: 'popup_html_element_hider',
    singleton: [{ name: 'popupManager', component: 'popupManager' }],
    entities: [
      { name: 'texts', components: ['htmlText', 'visible'] },
      { name: 'inputs', components: ['inputText', 'visible'] },
    ],
    system({ popupManager, texts, inputs }) {
      const { popupIsShowing } = popupManager.state;
      for (const { htmlText, visible } of texts)
        if (htmlText.state.isAllowedToBeHiddenByPopups || htmlText.state.hiddenByPopup)
          follow(popupIsShowing, htmlText.state, visible);
      for (const { inputText, visible } of inputs) follow(popupIsShowing, inputText.state, visible);
    },
  });

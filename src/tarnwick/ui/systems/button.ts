import { defineSystem } from '../../core/declare';
import { CLICK } from '../uiEvents';

/** Keeps a button's colours and cursor in step with the pointer, and tells of its clicks. */
export const create = () =>
  defineSystem({
    id: 'button',
    singleton: [
      { name: 'pointerInput', component: 'pointerInput' },
      { name: 'uiState', component: 'uiState' },
    ],
    entities: [
      { name: 'buttons', components: ['uiButton', 'uiComponent', 'uiContainer'] },
      {
        name: 'colouredButtons',
        components: ['uiButton', 'click', 'hitTest', 'uiComponent', 'uiPalette', 'uiContainer'],
      },
      { name: 'customCursorButtons', components: ['uiButton', 'customCursor'] },
    ],
    system({ pointerInput, uiState, buttons, colouredButtons, customCursorButtons }) {
      for (const { uiButton, uiComponent } of buttons)
        uiButton.state.wasClicked = !uiButton.state.isBusy && uiState.hasEvent(uiComponent.state.tag, CLICK);

      for (const { uiButton, hitTest, uiPalette } of colouredButtons) {
        if (uiButton.state.isBusy) continue;
        const { swatch } = uiPalette.state;
        const pressed = pointerInput.isMouseDown() ? swatch.mouseDownColour : swatch.rollOverColour;
        const usable = hitTest.state.hit ? pressed : swatch.defaultColour;
        uiPalette.state.primaryColour = uiButton.state.enabled ? usable : swatch.disabledColour;
        uiPalette.state.secondaryColour = swatch.decoratorColour;
      }
      for (const { uiButton, customCursor } of customCursorButtons)
        customCursor.state.isAllowed = !uiButton.state.isBusy && uiButton.state.enabled;
    },
  });

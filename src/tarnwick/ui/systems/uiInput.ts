import { defineSystem } from '../../core/declare';
import { FOCUS_IN, FOCUS_OUT, UPDATED } from '../uiEvents';
import { BLUR_INPUT_TEXT, CLEAR_INPUT_TEXT, FOCUS_INPUT_TEXT, UPDATE_SWATCH } from '../uiNotifications';
import { EMPTY_INPUT_SWATCH, REGULAR_SWATCH } from '../uiPalettes';

/** Tells what happens in text fields, and colours the widgets that show whether a field is empty. */
export const create = () =>
  defineSystem({
    id: 'uiInput',
    singleton: [{ name: 'uiState', component: 'uiState' }],
    entities: [
      { name: 'entities', components: ['uiComponent', 'inputText'] },
      { name: 'linkedInputs', components: ['uiComponent', 'inputText', 'uiTagLink'] },
    ],
    system({ uiState, entities, linkedInputs }) {
      for (const { uiComponent, inputText } of entities) {
        const field = inputText.state;
        if (field.updated) uiComponent.addEvent(UPDATED, field.value);
        if (field.focusUpdated) uiComponent.addEvent(field.focused ? FOCUS_IN : FOCUS_OUT);
        for (const { name } of uiComponent.state.notifications) {
          if (name === CLEAR_INPUT_TEXT) field.clear = true;
          if (name === FOCUS_INPUT_TEXT) field.needsToFocus = true;
          if (name === BLUR_INPUT_TEXT) field.needsToFocus = false;
        }
      }
      for (const { inputText, uiTagLink } of linkedInputs) {
        if (!inputText.state.updated) continue;
        const swatch = inputText.state.value === '' ? EMPTY_INPUT_SWATCH : REGULAR_SWATCH;
        for (const tag of uiTagLink.state.tags) uiState.notify(tag, UPDATE_SWATCH, swatch);
      }
    },
  });

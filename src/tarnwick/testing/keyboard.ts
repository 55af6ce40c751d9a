import * as codes from '../core/helpers/keyCodes';

const namedKeys: Record<string, number> = {
  Enter: codes.KEY_RETURN,
  Backspace: codes.KEY_BACK_SPACE,
  Escape: codes.KEY_ESCAPE,
  ArrowLeft: codes.KEY_LEFT,
  ArrowUp: codes.KEY_UP,
  ArrowRight: codes.KEY_RIGHT,
  ArrowDown: codes.KEY_DOWN,
};

/** Presses one key, where the focus is or on the page. */
export function pressKey(key: string) {
  const target = document.activeElement ?? document.body;
  const keyCode = namedKeys[key] ?? key.toUpperCase().charCodeAt(0);
  const charCode = namedKeys[key] ?? key.charCodeAt(0);
  const tell = (type: string, given: KeyboardEventInit) =>
    target.dispatchEvent(new KeyboardEvent(type, { key, bubbles: true, cancelable: true, ...given }));
  tell('keydown', { keyCode });
  const isHeeded = tell('keypress', { charCode, keyCode: charCode });
  if (isHeeded && key === 'Enter' && target instanceof HTMLButtonElement) target.click(); // as browsers do
  tell('keyup', { keyCode });
}

/** Types into the field that has the focus, else on the page. */
export function typeText(text: string) {
  for (const key of text) {
    const field = document.activeElement;
    pressKey(key);
    if (!(field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement)) continue;
    field.value += key;
    field.dispatchEvent(new InputEvent('input', { data: key, bubbles: true }));
  }
}

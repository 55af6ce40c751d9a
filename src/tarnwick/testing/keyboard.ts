/** Presses one key, in the field that has the focus or on the page. */
export function pressKey(key: string) {
  const target = document.activeElement ?? document.body;
  for (const type of ['keydown', 'keypress', 'keyup'])
    target.dispatchEvent(new KeyboardEvent(type, { key, bubbles: true, cancelable: true }));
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

/**
 * Tests press faster than any hand. Runs in a page before its own code: a press to which the mouse has come anew is never
 * taken for the second half of a double click. Every test has it from vitest.config.ts; those that click one thing right after
 * another import it too, so that they hold with any other set-up.
 */
export function heedSingleClicks() {
  let last: PointerEvent | undefined;
  const forgetLast = () => last && Reflect.defineProperty(last, 'timeStamp', { value: -1e9 });
  const note = (event: PointerEvent) => {
    if (event.isTrusted && event.detail === 1) forgetLast(); // WebKit counts here, and tells of no way of 0 pixels
    last = event;
  };
  addEventListener('pointermove', forgetLast, true);
  addEventListener('pointerdown', note, true);
}

if ('document' in globalThis) heedSingleClicks();

/**
 * Tests press faster than any hand. Runs in a page before its own code: what a test clicks once is never taken for the second
 * half of a double click.
 */
export function heedSingleClicks() {
  let [down, last]: (PointerEvent | undefined)[] = [];
  const note = (event: PointerEvent) => {
    down = event;
  };
  const heed = ({ detail }: MouseEvent) => {
    const isSingle = detail === 1 && down?.isTrusted && down.pointerType === 'mouse';
    if (isSingle && last && last !== down) Reflect.defineProperty(last, 'timeStamp', { value: -1e9 });
    last = down;
  };
  addEventListener('pointerdown', note, true);
  addEventListener('click', heed, true);
}

if ('document' in globalThis) heedSingleClicks();

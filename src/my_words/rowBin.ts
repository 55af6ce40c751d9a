import type { MouseEvent } from 'react';
import { DOUBLE_PRESS, ignoreHeldKey } from '../app/presses';

/** Before a row goes, the keyboard moves to the same button of the row beside it, so that it keeps its place. */
function focusNeighbour(button: HTMLElement, rowSelector: string) {
  const row = button.closest(rowSelector);
  const next = row?.nextElementSibling ?? row?.previousElementSibling;
  const buttons = next?.querySelectorAll('button') ?? [];
  buttons[buttons.length - 1]?.focus({ preventScroll: true });
}

let removedAt = Number.NEGATIVE_INFINITY;

/** What the bin of a row does. The next row moves up under the second half of a double press, and stays. */
export const rowBin = (rowSelector: string, remove: () => void) => ({
  onKeyDown: ignoreHeldKey,
  onClick({ currentTarget, timeStamp }: MouseEvent<HTMLElement>) {
    if (timeStamp - removedAt < DOUBLE_PRESS) return;
    removedAt = timeStamp;
    focusNeighbour(currentTarget, rowSelector);
    remove();
  },
});

import type { MouseEvent } from 'react';
import { ignoreSamePress, noteSubmit } from '../app/presses';

/** Before a row goes, the keyboard moves to the same button of the row beside it, so that it keeps its place. */
function focusNeighbour(button: HTMLElement, rowSelector: string) {
  const row = button.closest(rowSelector);
  const next = row?.nextElementSibling ?? row?.previousElementSibling;
  const buttons = next?.querySelectorAll('button') ?? [];
  buttons[buttons.length - 1]?.focus({ preventScroll: true });
}

/** What the bin of a row does. A key that is held, or pressed twice, leaves the next row where it is. */
export const rowBin = (rowSelector: string, remove: () => void) => ({
  onKeyDown: ignoreSamePress,
  onClick(event: MouseEvent<HTMLElement>) {
    noteSubmit(event);
    focusNeighbour(event.currentTarget, rowSelector);
    remove();
  },
});

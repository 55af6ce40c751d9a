/** Before a row goes, the keyboard moves to the same button of the row beside it, so that it keeps its place. */
export function focusNeighbour(button: HTMLElement, rowSelector: string) {
  const row = button.closest(rowSelector);
  const next = row?.nextElementSibling ?? row?.previousElementSibling;
  const buttons = next?.querySelectorAll('button') ?? [];
  buttons[buttons.length - 1]?.focus({ preventScroll: true });
}

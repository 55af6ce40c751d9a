import { useState } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { onePress } from './presses';

const takeOff = vi.fn();
function Shelf() {
  const [isOpen, setIsOpen] = useState(true);
  return isOpen ? (
    <button type="button" onClick={() => setIsOpen(false)}>
      Close
    </button>
  ) : (
    <button type="button" onClick={onePress(takeOff)}>
      A hat
    </button>
  );
}

test('the second half of a double tap presses nothing that the first has brought to light', async () => {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  onTestFinished(() => root.unmount());
  root.render(<Shelf />);
  const tap = (name: string) =>
    page
      .getByRole('button', { name })
      .element()
      .dispatchEvent(new PointerEvent('click', { bubbles: true, detail: 1, pointerType: 'touch' })); // as tablets do
  await expect.element(page.getByRole('button', { name: 'Close' })).toBeVisible();
  tap('Close');
  await vi.waitFor(() => tap('A hat'), { interval: 5 });
  expect(takeOff).not.toHaveBeenCalled();
  await new Promise((resolve) => setTimeout(resolve, 450));
  tap('A hat');
  expect(takeOff).toHaveBeenCalledOnce();
});

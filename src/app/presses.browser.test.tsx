import { useState } from 'react';
import { flushSync } from 'react-dom';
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
    <button type="button" onClick={takeOff}>
      A hat
    </button>
  );
}

test('the second half of a double tap presses nothing that the first has brought to light', async () => {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  onTestFinished(() => root.unmount());
  root.render(<Shelf />);
  async function tap(name: string, timeStamp: number) {
    const button = page.getByRole('button', { name });
    await expect.element(button).toBeVisible();
    const event = new PointerEvent('click', { bubbles: true, detail: 1, pointerType: 'touch' }); // as tablets do
    button.element().dispatchEvent(Object.defineProperty(event, 'timeStamp', { value: timeStamp }));
  }
  await tap('Close', 1000);
  await tap('A hat', 1300);
  expect(takeOff).not.toHaveBeenCalled();
  await tap('A hat', 1800);
  expect(takeOff).toHaveBeenCalledOnce();
});

test('a tap on the words of an answer chooses it, though Firefox gives its box a time of its own', () => {
  const label = document.body.appendChild(document.createElement('label'));
  onTestFinished(() => label.remove());
  label.innerHTML = '<input type="checkbox"><span>A hat</span>';
  const event = new PointerEvent('click', { bubbles: true, detail: 1, pointerType: 'touch' });
  label.lastElementChild?.dispatchEvent(Object.defineProperty(event, 'timeStamp', { value: 3000 }));
  expect(label.control).toHaveProperty('checked', true);
});

test('whoever clicks on in one rhythm is heard each time, though the mouse counts the clicks as one', () => {
  const turn = vi.fn();
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  onTestFinished(() => root.unmount());
  flushSync(() =>
    root.render(
      <button type="button" onClick={onePress(turn)}>
        Next
      </button>,
    ),
  );
  const click = (timeStamp: number, detail: number) => {
    const event = new PointerEvent('click', { bubbles: true, detail, pointerType: 'mouse' });
    Object.defineProperty(event, 'timeStamp', { value: timeStamp });
    page.getByRole('button', { name: 'Next' }).element().dispatchEvent(event);
    return turn.mock.calls.length;
  };
  expect([click(5000, 1), click(5450, 2), click(5900, 3), click(6100, 3)]).toEqual([1, 2, 3, 3]);
});

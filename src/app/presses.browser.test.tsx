import { useState } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { onePress } from './presses';

/** The finger goes down at that time; the page may hear of its click whenever it likes. */
function press(element: Element, timeStamp: number, more: PointerEventInit = {}) {
  const event = { bubbles: true, cancelable: true, detail: 1, ...more };
  const down = new PointerEvent('pointerdown', event);
  element.dispatchEvent(Object.defineProperty(down, 'timeStamp', { value: timeStamp }));
  element.dispatchEvent(new PointerEvent('click', event));
}

const [touch, takeOff] = [vi.fn(), vi.fn()]; // as a game and as a page hear of a press
function Shelf() {
  const [isOpen, setIsOpen] = useState(true);
  return isOpen ? (
    <button type="button" onClick={() => setIsOpen(false)}>
      Close
    </button>
  ) : (
    <button type="button" onPointerDown={touch} onClick={takeOff}>
      A hat
    </button>
  );
}

function Form() {
  const [isOpen, setIsOpen] = useState(false);
  return isOpen ? (
    <textarea ref={(field) => field?.focus()} style={{ marginTop: 90 }} />
  ) : (
    <button type="button" onClick={() => flushSync(() => setIsOpen(true))}>
      Write
    </button>
  );
}

test('the second half of a double press presses nothing that the first has brought to light', async () => {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  onTestFinished(() => root.unmount());
  root.render(<Shelf />);
  async function pressOn(name: string, timeStamp: number, clientX: number) {
    const button = page.getByRole('button', { name });
    await expect.element(button).toBeVisible();
    press(button.element(), timeStamp, { clientX });
    return [touch, takeOff].map(({ mock }) => mock.calls.length);
  }
  expect(await pressOn('Close', 1000, 100)).toEqual([0, 0]);
  expect(await pressOn('A hat', 1300, 110)).toEqual([0, 0]); // the mouse has moved a little, and counts from the start
  expect(await pressOn('A hat', 1450, 140)).toEqual([1, 1]); // meant for another place
  expect(await pressOn('A hat', 1900, 140)).toEqual([2, 2]);
});

test('the second half of a double click leaves the focus where the first has brought it', async () => {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  onTestFinished(() => root.unmount());
  root.render(<Form />);
  await page.getByRole('button', { name: 'Write' }).dblClick();
  await expect.element(page.getByRole('textbox')).toHaveFocus();
});

test('a double tap on an answer chooses it, also when its second half hits the box beside the words', () => {
  const dialog = document.body.appendChild(document.createElement('div'));
  onTestFinished(() => dialog.remove());
  dialog.role = 'dialog';
  dialog.innerHTML = '<label><input type="checkbox"><span>A hat</span></label>';
  const [box, words] = dialog.querySelectorAll('input, span');
  const isChosenAfter = (element: Element | undefined, timeStamp: number) => {
    if (element) press(element, timeStamp);
    return box?.matches(':checked');
  };
  expect([isChosenAfter(words, 3000), isChosenAfter(box, 3200), isChosenAfter(box, 3650)]).toEqual([
    true,
    true,
    false,
  ]);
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
    press(page.getByRole('button', { name: 'Next' }).element(), timeStamp, { detail });
    return turn.mock.calls.length;
  };
  expect([click(5000, 1), click(5450, 2), click(5900, 3), click(6100, 3)]).toEqual([1, 2, 3, 3]);
});

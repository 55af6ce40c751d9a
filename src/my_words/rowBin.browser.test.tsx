import { useState } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { expect, onTestFinished, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { rowBin } from './rowBin';

function Pets() {
  const [pets, setPets] = useState(['cat', 'dog', 'fish', 'bird']);
  return pets.map((pet) => (
    <p key={pet} style={{ height: 40, margin: 0 }}>
      <button type="button" {...rowBin('p', () => setPets(pets.filter((each) => each !== pet)))}>
        {pet}
      </button>
    </p>
  ));
}
function showPets() {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  onTestFinished(() => root.unmount());
  flushSync(() => root.render(<Pets />));
  return () => [...document.querySelectorAll('p')].map((row) => row.textContent);
}
/** A finger on whatever stands in that row by now. */
function tap(row: number, timeStamp: number) {
  const button = document.querySelectorAll('p button')[row];
  const { x: clientX = 0, y: clientY = 0 } = button?.getBoundingClientRect() ?? {};
  for (const type of ['pointerdown', 'click']) {
    const init = { bubbles: true, cancelable: true, detail: 1, pointerType: 'touch', clientX, clientY };
    const event = Object.defineProperty(new PointerEvent(type, init), 'timeStamp', { value: timeStamp });
    flushSync(() => button?.dispatchEvent(event));
  }
}

test('a key that is pressed twice removes one row, and goes on to the next', async () => {
  const pets = showPets();
  page.getByRole('button', { name: 'dog' }).element().focus();
  await userEvent.keyboard('{Enter}{Enter}');
  expect(pets()).toEqual(['cat', 'fish', 'bird']);
  await expect.element(page.getByRole('button', { name: 'fish' })).toHaveFocus();
});

test('a double tap removes one row, and two quick taps on two rows remove both', () => {
  const pets = showPets();
  tap(0, 1000);
  tap(0, 1200);
  expect(pets()).toEqual(['dog', 'fish', 'bird']);
  tap(2, 2000);
  tap(1, 2300);
  expect(pets()).toEqual(['dog']);
});

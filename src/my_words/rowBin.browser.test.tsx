import { useState } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { rowBin } from './rowBin';

const BUSY = 500; // milliseconds

function Pets() {
  const [pets, setPets] = useState(['cat', 'dog', 'fish']);
  function remove(pet: string) {
    setPets(pets.filter((each) => each !== pet));
    for (const start = performance.now(); performance.now() - start < BUSY; );
  }
  return pets.map((pet) => (
    <p key={pet}>
      <button type="button" {...rowBin('p', () => remove(pet))}>
        {pet}
      </button>
    </p>
  ));
}

test('a double press removes one row, also on a machine that is busy with the first half of it', async () => {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  root.render(<Pets />);
  const bin = (pet: string) => page.getByRole('button', { name: pet });
  await expect.element(bin('dog')).toBeVisible();
  const [first, second] = [1, 2].map((detail) => new MouseEvent('click', { bubbles: true, detail }));
  bin('dog')
    .element()
    .dispatchEvent(first as Event);
  await expect.element(bin('dog')).not.toBeInTheDocument();
  await expect.element(bin('fish')).toHaveFocus();
  bin('fish')
    .element()
    .dispatchEvent(second as Event);
  await expect.element(bin('cat')).toBeVisible();
  await expect.element(bin('fish')).toHaveFocus();
  root.unmount();
});

import { useState } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { useSlowText } from './useSlowText';

const told: string[] = [];
let setAddress = (_: string) => {};
function Search() {
  const [address, set] = useState('');
  setAddress = (next) => flushSync(() => set(next)); // on a busy machine two changes would be one
  const [text, setText] = useSlowText(address, (next) => told.push(next));
  return <input value={text} onChange={({ target }) => setText(target.value)} />;
}

test('a letter stays that is typed while the text before it comes back; with Back the text goes', async () => {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  root.render(<Search />);
  const field = page.getByRole('textbox');
  await field.fill('s');
  await vi.waitFor(() => expect(told).toEqual(['s']));
  await field.fill('sh');
  setAddress('s');
  await vi.waitFor(() => expect(told).toEqual(['s', 'sh']));
  setAddress('');
  await expect.element(field).toHaveValue('');
  root.unmount();
});

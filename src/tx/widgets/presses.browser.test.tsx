import { useState } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { expect, onTestFinished, test } from 'vitest';
import { page } from 'vitest/browser';
import { TeacherModal } from './TeacherModal';
import { TickCell } from './tables';

function Page() {
  const [isTicked, setTicked] = useState(false);
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <table>
        <tbody>
          <tr>
            <TickCell label="Ari" isTicked={isTicked} onChange={() => setTicked(!isTicked)} />
          </tr>
        </tbody>
      </table>
      <button type="button" onClick={() => setOpen(true)}>
        Open
      </button>
      <TeacherModal isOpen={isOpen} title="Ari" onClose={() => setOpen(false)}>
        Nothing
      </TeacherModal>
    </>
  );
}
function show() {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  onTestFinished(() => root.unmount());
  flushSync(() => root.render(<Page />));
  return page.getByRole('checkbox', { name: 'Ari' });
}

test.each([
  ['a row', 9],
  ['the cell beside its box', -12],
])('a double click on %s chooses it, and a second one takes that back', async (_, x) => {
  const box = show();
  for (const isTicked of [true, false]) {
    await box.dblClick({ position: { x, y: 9 }, force: true });
    expect(box.element()).toHaveProperty('checked', isTicked);
    await new Promise((done) => setTimeout(done, 450));
  }
});

test('a dialog that fades away covers nothing', async () => {
  const box = show().element();
  await page.getByRole('button', { name: 'Open' }).click();
  await page.getByRole('button', { name: 'Close' }).click();
  const { x, y } = box.getBoundingClientRect();
  expect(document.elementFromPoint(x + 9, y + 9)).toBe(box);
});

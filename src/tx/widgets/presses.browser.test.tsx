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

test('a dialog that fades away covers nothing', async () => {
  const box = show().element();
  await page.getByRole('button', { name: 'Open' }).click();
  await page.getByRole('button', { name: 'Close' }).click();
  const { x, y } = box.getBoundingClientRect();
  expect(document.elementFromPoint(x + 9, y + 9)).toBe(box);
});

import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { openDraft } from './drafts';
import { useNewList } from './useNewList';

const opened = vi.fn();
const NewList = () => (
  <button type="button" onClick={useNewList('finn', opened)}>
    New List
  </button>
);

test('a new list opens once, and not for who has left, however long another tab with one keeps it waiting', async () => {
  const elsewhere = await openDraft('finn', 'begun');
  await elsewhere.keep({ name: 'Pets', words: [], typed: '', isNew: true, known: new Set() });
  const patience = new AbortController(); // a busy machine needs longer for the clicks than anybody waits
  const timeout = vi.spyOn(AbortSignal, 'timeout').mockReturnValue(patience.signal);
  onTestFinished(() => timeout.mockRestore());
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  root.render(<NewList key="left" />);
  await page.getByRole('button').click();
  flushSync(() => root.render(<NewList key="here" />));
  await page.getByRole('button').dblClick();
  patience.abort();
  await vi.waitFor(() => expect(opened).toHaveBeenCalled());
  elsewhere.close();
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(opened).toHaveBeenCalledTimes(1);
  root.unmount();
});

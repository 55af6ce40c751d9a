import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { expect, onTestFinished, test } from 'vitest';
import { fetchAhead, lazyComponent } from './lazyComponent';

test('a page that was fetched ahead shows at once, any other once it has come', async () => {
  const LazyPage = lazyComponent(() => Promise.resolve({ default: () => 'The page' }), 'Waiting');
  const box = document.body.appendChild(document.createElement('div'));
  const root = createRoot(box);
  onTestFinished(() => root.unmount());
  const show = (key: string) => flushSync(() => root.render(<LazyPage key={key} />));

  show('early visit');
  expect(box.textContent).toBe('Waiting');
  await fetchAhead(LazyPage);
  await expect.poll(() => box.textContent).toBe('The page');
  show('later visit');
  expect(box.textContent).toBe('The page');
});

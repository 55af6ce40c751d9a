import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { expect, onTestFinished, test, vi } from 'vitest';
import { useScrollPlace } from './useScrollPlace';

function Area({ path }: { path: string }) {
  useScrollPlace(path);
  return <div style={{ height: 5000 }} />;
}

const A_WHILE = 600; // milliseconds

test('a page that was clicked for begins at its top, however slowly it comes; Back finds the old place', async () => {
  const place = document.body.appendChild(document.createElement('div'));
  const root = createRoot(place);
  onTestFinished(() => {
    root.unmount();
    place.remove();
  });
  const show = (path: string) => flushSync(() => root.render(<Area path={path} />));
  const wait = () => new Promise((resolve) => setTimeout(resolve, A_WHILE));

  show('/reports');
  const noted = vi.fn();
  addEventListener('scroll', noted, { once: true });
  window.scrollTo(0, 300);
  await vi.waitFor(() => expect(noted).toHaveBeenCalled());
  show('/home');

  await wait();
  dispatchEvent(new PopStateEvent('popstate'));
  show('/reports');
  expect(window.scrollY).toBe(300);
  show('/home');

  place.click();
  dispatchEvent(new PopStateEvent('popstate')); // so does a link
  await wait();
  show('/reports');
  expect(window.scrollY).toBe(0);
});

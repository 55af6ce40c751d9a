import { createRoot } from 'react-dom/client';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { createRouter, Link, Routes, useLocation } from '../../app/router';

const router = createRouter();
const { useScrollPlace } = await import('./useScrollPlace'); // comes late, as the area's code does

const A_WHILE = 600; // milliseconds: longer than a click counts

function SlowPage() {
  const { pathname } = useLocation();
  useScrollPlace(pathname);
  for (const start = performance.now(); performance.now() - start < A_WHILE; );
  return (
    <div style={{ height: 5000 }}>
      <Link to="/reports" style={{ position: 'fixed' }}>
        Reports
      </Link>
      {pathname}
    </div>
  );
}

test('a page that was clicked for begins at its top, however slowly it comes; Back finds the old place', async () => {
  history.scrollRestoration = 'manual'; // pages that still load are too short for the browser's own help
  router.push('/reports');
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  onTestFinished(() => root.unmount());
  root.render(<Routes router={router} routes={[{ path: '**', component: SlowPage }]} />);
  const see = (path: string) => expect.element(page.getByText(path)).toBeInTheDocument();
  await see('/reports');
  const noted = vi.fn();
  addEventListener('scroll', noted, { once: true });
  window.scrollTo(0, 300);
  await vi.waitFor(() => expect(noted).toHaveBeenCalled());

  router.push('/home');
  await see('/home');
  router.goBack();
  await see('/reports');
  expect(window.scrollY).toBe(300);

  router.push('/home');
  await see('/home');
  await page.getByRole('link').click();
  await see('/reports');
  expect(window.scrollY).toBe(0);
});

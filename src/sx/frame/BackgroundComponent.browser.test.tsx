import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { BackgroundComponent } from './BackgroundComponent';

test('a picture that was asked for without a network is asked for again when that is back', async () => {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  root.render(
    <BackgroundComponent background={{ image: '/no_such_picture.svg' }} dark={false}>
      A page
    </BackgroundComponent>,
  );
  await expect.element(page.getByText('A page')).toBeVisible();
  await vi.waitFor(() => {
    window.dispatchEvent(new Event('online'));
    expect(getComputedStyle(page.getByText('A page').element()).backgroundImage).toContain('.svg#1');
  });
  root.unmount();
});

import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { BackgroundComponent } from './BackgroundComponent';

const pictureOf = (text: string) => getComputedStyle(page.getByText(text).element()).backgroundImage;

test('a picture that does not come is asked for again, and once more when the network is back', async () => {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  root.render(
    <BackgroundComponent background={{ image: '/no_such_picture.svg' }} dark={false}>
      A page
    </BackgroundComponent>,
  );
  await expect.element(page.getByText('A page')).toBeVisible();
  await vi.waitFor(() => expect(pictureOf('A page')).toContain('.svg#1'), 5000); // on a busy line the next try works
  await vi.waitFor(() => {
    window.dispatchEvent(new Event('online'));
    expect(pictureOf('A page')).toContain('.svg#4'); // by itself it ends before that
  }, 5000);
  root.unmount();
});

import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import type { Page } from '../app/page';
import { useAreas } from './areas';
import { BubbleNavBar } from './BubbleNavBar';

function Bar({ shown, redirect }: { shown: Page; redirect: (to: Page) => void }) {
  const areas = useAreas({ page: shown, redirect, isPageBlacklisted: () => false });
  return <BubbleNavBar areas={areas} menu={null} />;
}

test('who chooses by keyboard stays in the bar, also when the next page draws one of its own', async () => {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  const show = (shown: Page) =>
    flushSync(() => root.render(<Bar key={shown.name} shown={shown} redirect={show} />));
  show({ name: 'StudentCollections' });
  expect(document.activeElement).toBe(document.body); // nobody has chosen yet

  await userEvent.tab();
  while (document.activeElement?.ariaLabel !== 'Shop') await userEvent.tab();
  await userEvent.keyboard('{Enter}');
  const shop = page.getByRole('button', { name: 'Shop' });
  await expect.element(shop).toHaveAttribute('aria-current', 'page');
  expect(document.activeElement).toBe(shop.element());

  await page.getByRole('button', { name: 'Collections' }).click();
  expect(document.activeElement).toBe(document.body); // no ring for a mouse
  root.unmount();
});

test.each([
  [390, 844],
  [844, 390],
])('on a phone of %i by %i every place is as large as a finger, and in the window', async (width, height) => {
  await page.viewport(width, height);
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  flushSync(() => root.render(<Bar shown={{ name: 'StudentCollections' }} redirect={() => {}} />));
  const places = page
    .getByRole('button')
    .elements()
    .map((each) => each.getBoundingClientRect());
  expect(places.length).toBeGreaterThan(1);
  for (const place of places) {
    expect(Math.min(place.width, place.height)).toBeGreaterThan(44);
    expect(place.left).toBeGreaterThanOrEqual(0);
    expect(place.right).toBeLessThanOrEqual(width);
  }
  root.unmount();
});

import { createRoot } from 'react-dom/client';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { InitialsMenu } from './InitialsMenu';

test('a long name stays clear of the close button', async () => {
  const userName = 'Wolfeschlegelsteinhausenbergerdorff'.repeat(2);

  await page.viewport(1024, 768);
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  root.render(
    <InitialsMenu
      {...{ userName, userInitials: 'B.W.', collectionNotificationCount: 0 }}
      {...{ showClassicLink: true, showHexlarkLink: true }}
      {...{ onClickMyWords() {}, onClickQvClassic() {}, onClickHexlark() {}, onClickLogout() {} }}
    />,
  );
  await page.getByRole('button', { name: 'B.W. Menu' }).click();
  const name = document.createRange();
  name.selectNodeContents(page.getByRole('heading').element());
  const close = page.getByRole('button', { name: 'Close the menu' }).element().getBoundingClientRect();
  const { right, bottom } = name.getBoundingClientRect();
  expect(right <= close.left || bottom <= close.top).toBe(true);
  root.unmount();
});

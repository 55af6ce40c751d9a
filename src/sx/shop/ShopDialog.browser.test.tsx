import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { ShopDialog, SvgButton } from './ShopDialog';
import type { PlayerItem } from './shopQuery';

test('neither a double tap nor an Enter held down buys what was only to be tried on', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const [onBuy, onClose] = [vi.fn(), vi.fn()];
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  const item = { name: 'Hat', thumbnail: 'hat.png' } as PlayerItem['item'];
  const foot = <SvgButton text="Take it" onClick={onBuy} />;
  flushSync(() =>
    root.render(
      <ShopDialog {...{ item, foot, onClose }} isGood>
        8
      </ShopDialog>,
    ),
  );
  const button = page.getByText('Take it');

  const { x, y } = button.element().getBoundingClientRect();
  (document.elementFromPoint(x + 9, y + 9) as HTMLElement).click(); // whatever the second tap meets
  expect(onBuy).not.toHaveBeenCalled();
  flushSync(() => vi.advanceTimersByTime(400));
  await userEvent.keyboard('{Enter>3/}');
  expect(onBuy).toHaveBeenCalledTimes(1);
  await button.click();
  expect(onBuy).toHaveBeenCalledTimes(2);
  expect(onClose).not.toHaveBeenCalled();
  root.unmount();
  vi.useRealTimers();
});

import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { ShopDialog, SvgButton } from './ShopDialog';
import type { PlayerItem } from './shopQuery';

test('a press takes what is offered at once; an Enter held down or pressed twice only tries it on', async () => {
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

  await userEvent.keyboard('{Enter}');
  expect(onBuy).not.toHaveBeenCalled();
  await button.click();
  expect(onBuy).toHaveBeenCalledTimes(1);
  vi.advanceTimersByTime(400);
  await userEvent.keyboard('{Enter>3/}');
  expect(onBuy).toHaveBeenCalledTimes(2);
  expect(onClose).not.toHaveBeenCalled();
  root.unmount();
  vi.useRealTimers();
});

import { expect, onTestFinished, test, vi } from 'vitest';
import { unsentEventsOf } from './unsentEvents';

test('each user finds their own events again, in order, until they are removed', async () => {
  const [ari, bo] = [unsentEventsOf('ari'), unsentEventsOf('bo')];
  const idsOf = async ({ load }: typeof ari) => (await load()).map(({ id }) => id);
  const event = (id: string) => ({ id, text: 'event', at: 0 });
  for (const id of ['9', '1', '5']) ari.add(event(id));
  bo.add(event('2'));
  expect([await idsOf(ari), await idsOf(bo)]).toEqual([['9', '1', '5'], ['2']]);
  ari.remove(event('1'));
  bo.remove(event('2'));
  expect([await idsOf(ari), await idsOf(bo)]).toEqual([['9', '5'], []]);
});

test.each([
  { isHidden: true, why: 'the page closes' },
  { isHidden: false, why: 'the disk is full' },
])('what the database does not take waits for the next page all the same: $why', async ({ isHidden }) => {
  Object.defineProperty(document, 'hidden', { configurable: true, value: isHidden });
  const add = vi.spyOn(IDBObjectStore.prototype, 'add').mockImplementation(() => {
    throw new Error('The page has gone');
  });
  onTestFinished(() => {
    Reflect.deleteProperty(document, 'hidden');
    add.mockRestore();
  });
  const last = { id: '7', text: 'event', at: 0 };
  unsentEventsOf('cleo').add(last);
  const next = unsentEventsOf('cleo');
  await expect.poll(next.load).toEqual([last]);
  next.remove(last);
  expect(await next.load()).toEqual([]);
});

import { afterEach, expect, test, vi } from 'vitest';
import { openHexlark } from './storeListings';

afterEach(() => vi.unstubAllGlobals());

test.each([
  { what: 'opens beside the page, and cannot reach it', tab: { opener: 'the page' }, visits: 0 },
  { what: 'takes the place of the page where new tabs are blocked', tab: null, visits: 1 },
])('a store listing $what', ({ tab, visits }) => {
  const assign = vi.fn();
  vi.stubGlobal('window', { open: () => tab });
  vi.stubGlobal('location', { assign });
  vi.stubGlobal('navigator', { userAgent: 'iPad' });
  openHexlark();
  expect(tab?.opener ?? null).toBeNull();
  expect(assign).toHaveBeenCalledTimes(visits);
});

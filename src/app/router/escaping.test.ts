import { expect, test } from 'vitest';
import { dictToQueryString } from './escaping';

test('the state of a page comes back from the address as it was', () => {
  const state = { search: 'salt & pepper = #1 + 50%', page: '0' };
  expect(Object.fromEntries(new URLSearchParams(dictToQueryString(state)))).toEqual(state);
  expect(dictToQueryString({ search: 'big cat', page: '0' })).toBe('?search=big%20cat&page=0');
  expect(dictToQueryString({})).toBe('');
});

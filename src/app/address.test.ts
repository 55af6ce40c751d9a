import { expect, test } from 'vitest';
import { takeTokens, toHashRoute } from './address';

const open = (address: string) => {
  const { tokens, rest } = takeTokens(new URL(address, 'http://page'));
  return { address: toHashRoute(rest), token: tokens?.get('id_token') ?? null };
};

test.each([
  ['/', '/', null, 'the bare root'],
  ['/sx/home/', '/#/sx/home', null, 'the installed app starts here'],
  ['/auth/callback?state=1&id_token=a', '/#/auth/callback?state=1&id_token=a', null, 'read by its own page'],
  ['/sx/library/2#/sx/journey', '/#/sx/journey', null, 'a hash route wins'],
  [
    '/?id_token=a&access_token=b&token_type=Bearer&expires_in=60&x=1#/sx/shop/head',
    '/?x=1#/sx/shop/head',
    'a',
    'tokens leave the address',
  ],
  ['/tx/home?access_token=b&id_token=a', '/#/tx/home', 'a', 'also on a plain path'],
  ['/?x=%E0%A4%A#/sx', '/?x=%E0%A4%A#/sx', null, 'a broken "%" stops nothing'],
])('%s becomes %s (token: %s): %s', (address, settled, token, _why) => {
  expect(open(address)).toEqual({ address: settled, token });
});

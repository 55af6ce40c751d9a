import { expect, test } from 'vitest';
import { LOCATION_CHANGE } from '../router';
import type { User } from '../user';
import * as actions from './openId';

const user = { id_token: 'i', access_token: 'a', profile: { sub: 'ari' } } as User;
const { openId, oidcPrompt } = actions;
const found = openId(undefined, actions.userFound(user));

test.each([
  ['found', actions.userFound(user), 'ari', null],
  ['about to run out', actions.userExpiring(), 'ari', undefined],
  ['not there', actions.userNotFound(), undefined, 'silent'],
  ['run out', actions.userExpired(), undefined, 'silent'],
  ['not renewed', actions.silentRenewError(new Error()), undefined, 'prompt'],
  ['signed out', actions.sessionTerminated(), undefined, 'prompt'],
  ['signed out elsewhere', actions.userSignedOut(), undefined, 'prompt'],
])('a user who is %s', (_what, action, sub, trigger) => {
  expect(openId(found, action).user?.profile.sub).toBe(sub);
  expect(oidcPrompt({}, action).trigger).toBe(trigger);
});

test('a user without a token takes that of the callback, and keeps an own one', () => {
  const payload = { pathname: '/auth/callback', search: '', query: { access_token: 'from the address' } };
  const state = openId(undefined, { type: LOCATION_CHANGE, payload });
  const tokenOf = (access_token: string) =>
    openId(state, actions.userFound({ ...user, access_token })).user?.access_token;
  expect([tokenOf(''), tokenOf('own')]).toEqual(['from the address', 'own']);
});

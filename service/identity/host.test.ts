import { createHash } from 'node:crypto';
import { createRemoteJWKSet, jwtVerify } from 'jose';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { renew, signIn, startSchool } from '../testing';

let school: Awaited<ReturnType<typeof startSchool>>;
beforeAll(async () => {
  school = await startSchool();
});
afterAll(() => school?.stop());

const open = (path: string, cookie = '') =>
  fetch(`${school.origin}/identity/${path}`, { headers: { cookie }, redirect: 'manual' });

test('a sign-in gives tokens that the page can check', async () => {
  const { idToken, accessToken } = await signIn(school.origin, 'journey');
  const metadata = await (await open('.well-known/openid-configuration')).json();
  const { payload } = await jwtVerify(idToken, createRemoteJWKSet(new URL(metadata.jwks_uri)), {
    issuer: metadata.issuer,
    audience: 'qvsx1',
    requiredClaims: ['nonce', 'exp'],
  });
  const half = createHash('sha256').update(accessToken).digest().subarray(0, 16);
  expect(payload).toMatchObject({
    at_hash: half.toString('base64url'),
    uuid: payload.sub,
    name: 'Ari Santos',
    features: ['primary-ux', 'hx'],
    extensions: { yearLevel: 'Year2' },
  });
  const info = await fetch(metadata.userinfo_endpoint, {
    headers: { authorization: `Bearer ${accessToken}` },
  });
  expect(await info.json()).toMatchObject({ sub: payload.sub, name: 'Ari Santos' });
});

test.each([
  ['login?return_to=https://elsewhere.example/', 'another site'],
  ['login?return_to=//elsewhere.example/', 'another site without its protocol'],
  ['login?return_to=javascript:alert(1)', 'a script'],
  ['login?as=journey&return_to=https://elsewhere.example/', 'another site, signing in at once'],
  ['login?as=nobody', 'an account that does not exist'],
  [
    'authorize?client_id=qvsx1&redirect_uri=https://elsewhere.example/auth/callback',
    'tokens for another site',
  ],
  ['authorize?client_id=other&redirect_uri=/auth/callback', 'an unknown client'],
])('"%s" goes nowhere: %s', async (path) => {
  const { status, headers } = await open(path);
  expect([status, headers.get('location')]).toEqual([400, null]);
});

test('the next child never enters as the last, nor is sent away by the page that the last one left', async () => {
  const { cookie } = await signIn(school.origin, 'journey');
  expect((await renew(school.origin, cookie)).error).toBe('');
  const back = encodeURIComponent(`${school.origin}/#/sx/home?session=new`);
  const { headers } = await open(`login?return_to=${back}`, cookie);
  expect((await renew(school.origin, cookie)).error).toBe('login_required');

  const next = await signIn(school.origin, 'secondary');
  const page = await fetch(headers.get('location') ?? '', { headers: { cookie: next.cookie } });
  expect(await page.text()).toContain('Who is playing today?');
  expect((await renew(school.origin, next.cookie)).error).toBe('');
});

test('signing out ends the session and shows its reason as text', async () => {
  const { cookie } = await signIn(school.origin, 'journey');
  const page = await (await open(`logout?reason=${encodeURIComponent('<b>Bye</b>')}`, cookie)).text();
  expect(page).toContain('&#60;b&#62;Bye');
  expect((await renew(school.origin, cookie)).error).toBe('login_required');
});

test('a session ends 30 days after its last use', async () => {
  const { cookie } = await signIn(school.origin, 'journey');
  vi.useFakeTimers({ toFake: ['Date'] });
  for (const [days, error] of [
    [20, ''],
    [20, ''],
    [31, 'login_required'],
  ] as const) {
    vi.setSystemTime(Date.now() + days * 24 * 60 * 60 * 1000);
    expect((await renew(school.origin, cookie)).error).toBe(error);
  }
  vi.useRealTimers();
});

import { createHash } from 'node:crypto';
import { exportJWK, generateKeyPair, SignJWT, UnsecuredJWT } from 'jose';
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { createIdentityHost, SignInRefused } from './identityHost';

const authority = 'http://identity.example';
const claims = { sub: 'ari', name: 'Ari', nonce: 'ours' };
const halfHash = (token: string) =>
  createHash('sha256').update(token).digest().subarray(0, 16).toString('base64url');

type Key = Awaited<ReturnType<typeof generateKeyPair>>['privateKey'];
const keys = {} as Record<'own' | 'foreign', Key>;

beforeAll(async () => {
  const own = await generateKeyPair('RS256');
  keys.own = own.privateKey;
  keys.foreign = (await generateKeyPair('RS256')).privateKey;
  const answers: Record<string, unknown> = {
    '/.well-known/openid-configuration': {
      issuer: authority,
      jwks_uri: `${authority}/keys`,
      userinfo_endpoint: `${authority}/userinfo`,
    },
    '/keys': { keys: [{ ...(await exportJWK(own.publicKey)), alg: 'RS256', kid: 'k' }] },
    '/userinfo': { sub: 'ari', locale: 'en-AU' },
  };
  vi.stubGlobal('fetch', async (address: string) => Response.json(answers[new URL(address).pathname]));
});
afterAll(() => {
  vi.unstubAllGlobals();
});

type Changes = { key?: 'foreign'; audience?: string; issuer?: string; expires?: string; claims?: object };
async function idToken({ key, audience, issuer, expires, claims: changed }: Changes = {}) {
  return new SignJWT({ ...claims, at_hash: halfHash('access'), ...changed })
    .setProtectedHeader({ alg: 'RS256', kid: 'k' })
    .setIssuer(issuer ?? authority)
    .setAudience(audience ?? 'client')
    .setExpirationTime(expires ?? '1h')
    .sign(keys[key ?? 'own']);
}
const answer = (id_token: string, access_token = 'access') =>
  new URLSearchParams({ id_token, access_token, expires_in: '3600' });

test('a sound answer gives the user, with what the host tells of them', async () => {
  const host = createIdentityHost(authority, 'client');
  const user = await host.userOfAnswer(answer(await idToken()), 'ours');
  expect(user.profile).toEqual({ sub: 'ari', name: 'Ari', locale: 'en-AU' });
  expect(user.expires_at - Date.now() / 1000).toBeCloseTo(3600, -1);
});

test('a device whose clock is two hours ahead lets its child in', async () => {
  const real = globalThis.fetch;
  const said = new Date().toUTCString();
  vi.stubGlobal('fetch', async (address: string) => {
    const answer = await real(address);
    answer.headers.set('date', said);
    return answer;
  });
  const token = await idToken();
  vi.setSystemTime(Date.now() + 7_200_000);
  onTestFinished(() => {
    vi.useRealTimers();
    vi.stubGlobal('fetch', real);
  });
  const host = createIdentityHost(authority, 'client');
  expect((await host.userOfAnswer(answer(token), 'ours')).profile.sub).toBe('ari');
});

test.each<[string, () => Promise<string>, string?]>([
  ['signed by somebody else', () => idToken({ key: 'foreign' })],
  [
    'not signed at all',
    async () => new UnsecuredJWT(claims).setIssuer(authority).setExpirationTime('1h').encode(),
  ],
  ['made for another client', () => idToken({ audience: 'other' })],
  ['made by another host', () => idToken({ issuer: 'http://elsewhere.example' })],
  ['out of date', () => idToken({ expires: '10 minutes ago' })],
  ["of another person's sign-in", () => idToken({ claims: { nonce: 'theirs' } })],
  ['beside a foreign access token', () => idToken(), 'foreign'],
  ['about another user than the access token', () => idToken({ claims: { sub: 'bo' } })],
  ['missing', async () => ''],
])('an ID token %s is refused', async (_what, token, accessToken) => {
  const host = createIdentityHost(authority, 'client');
  await expect(host.userOfAnswer(answer(await token(), accessToken), 'ours')).rejects.toThrow(SignInRefused);
});

const blocked = '<h1>Blocked</h1>';
test.each<[string, () => Response]>([
  ['a page', () => new Response(blocked)],
  ['a refusal', () => new Response(blocked, { status: 403 })],
  ['something else', () => Response.json({ message: 'Please sign in to this network' })],
])("a network's filter that gives %s in place of the host's keys refuses nobody", async (_what, filter) => {
  const real = globalThis.fetch;
  vi.stubGlobal('fetch', async (address: string) =>
    String(address).endsWith('/keys') ? filter() : real(address),
  );
  onTestFinished(() => {
    vi.stubGlobal('fetch', real);
  });
  const host = createIdentityHost(authority, 'client');
  const signIn = host.userOfAnswer(answer(await idToken()), 'ours');
  await expect(signIn).rejects.not.toThrow(SignInRefused);
});

test('a host that cannot be reached has not refused', async () => {
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Failed to fetch')));
  const host = createIdentityHost(authority, 'client');
  await expect(host.userOfAnswer(answer(await idToken()), 'ours')).rejects.toThrow(TypeError);
});

test('a question that a network swallows is asked again', async () => {
  let isSwallowed = true;
  vi.stubGlobal('fetch', async (_address: string, { signal }: RequestInit) => {
    if (!isSwallowed) return Response.json({ issuer: authority, jwks_uri: `${authority}/keys` });
    isSwallowed = false;
    return new Promise((_, reject) => signal?.addEventListener('abort', () => reject(signal.reason)));
  });
  const patience = new AbortController();
  const timeout = vi.spyOn(AbortSignal, 'timeout').mockReturnValueOnce(patience.signal);
  onTestFinished(() => timeout.mockRestore());
  const reached = createIdentityHost(authority, 'client').whenReachable();
  patience.abort();
  await reached;
});

test('a host that has just answered is not asked again; later it must answer anew', async () => {
  const ask = vi.fn(async () => Response.json({ issuer: authority, jwks_uri: `${authority}/keys` }));
  vi.stubGlobal('fetch', ask);
  vi.useFakeTimers();
  onTestFinished(() => {
    vi.useRealTimers();
  });
  const host = createIdentityHost(authority, 'client');
  await host.whenReachable();
  await host.reach();
  expect(ask).toHaveBeenCalledOnce();
  vi.advanceTimersByTime(10_000);
  ask.mockRejectedValue(new TypeError('Failed to fetch'));
  await expect(host.reach()).rejects.toThrow(TypeError);
});

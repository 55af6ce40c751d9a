import { createRemoteJWKSet, type JWTPayload, jwtVerify } from 'jose';
import { growingPause, wait } from '../growingPause';
import { type Profile, secondsNow, type User } from '../user';

type Discovery = {
  issuer: string;
  authorization_endpoint: string;
  userinfo_endpoint: string;
  jwks_uri: string;
  check_session_iframe?: string;
};

/** The identity host gave an answer, and it is no. Everything else that fails may work a little later. */
export class SignInRefused extends Error {}

const protocolClaims = ['nonce', 'at_hash', 'c_hash', 'iat', 'nbf', 'exp', 'aud', 'iss'];
const clockTolerance = 300; // seconds that a school computer's clock may be wrong
/** What the library says of the way to the keys, where a network's filter may answer in the host's place. */
const KEYS_NOT_FOUND = ['ERR_JOSE_GENERIC', 'ERR_JWKS_INVALID', 'ERR_JWKS_TIMEOUT'];
const STILL_REACHED = 2000; // milliseconds after an answer in which the host needs no second question

async function hashOf(token: string) {
  const digest = new Uint8Array(await crypto.subtle.digest('SHA-256', new TextEncoder().encode(token)));
  const half = btoa(String.fromCharCode(...digest.slice(0, 16)));
  return half.replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');
}

const withoutProtocolClaims = (claims: JWTPayload) =>
  Object.fromEntries(Object.entries(claims).filter(([name]) => !protocolClaims.includes(name))) as Profile;

/** A network that swallows a question without a word gives no error either: then it can be asked again. */
const LONGEST_ANSWER = 20_000;
const ask = (address: string, options?: RequestInit) =>
  fetch(address, { ...options, signal: AbortSignal.timeout(LONGEST_ANSWER) });

/** What the client asks of the host that signs people in, and how it checks the answers. */
export function createIdentityHost(authority: string, clientId: string) {
  let discovery: Promise<Discovery & { keys: ReturnType<typeof createRemoteJWKSet> }> | undefined;
  let answeredAt = Number.NEGATIVE_INFINITY;
  let clockAhead = 0; // of this device, in milliseconds

  async function load() {
    const answer = await ask(`${authority}/.well-known/openid-configuration`, { cache: 'no-store' });
    if (!answer.ok) throw new Error(`The identity host answered ${answer.status}`);
    const saidAt = Date.parse(answer.headers.get('date') ?? '');
    clockAhead = Number.isNaN(saidAt) ? 0 : Date.now() - saidAt;
    const found = (await answer.json()) as Discovery;
    answeredAt = performance.now();
    return { ...found, keys: createRemoteJWKSet(new URL(found.jwks_uri)) };
  }
  function discover() {
    discovery ??= load().catch((error) => {
      discovery = undefined; // ask again next time
      throw error;
    });
    return discovery;
  }

  /** Signature, issuer, audience and expiry; with a nonce also that the answer belongs to our question. */
  async function verify(tokens: URLSearchParams, nonce?: string): Promise<JWTPayload> {
    const { issuer, keys } = await discover();
    const requiredClaims = nonce ? ['sub', 'exp', 'nonce', 'at_hash'] : ['sub', 'exp'];
    const { payload } = await jwtVerify(tokens.get('id_token') ?? '', keys, {
      issuer,
      audience: clientId,
      clockTolerance,
      currentDate: new Date(Date.now() - clockAhead),
      requiredClaims,
    }).catch((error: Error & { code?: string }) => {
      // the library's other errors are about the token
      throw error.code?.startsWith('ERR_J') && !KEYS_NOT_FOUND.includes(error.code)
        ? new SignInRefused(error.message)
        : error;
    });
    if (nonce && payload.nonce !== nonce) throw new SignInRefused('Invalid nonce in id_token');
    if (payload.at_hash && payload.at_hash !== (await hashOf(tokens.get('access_token') ?? '')))
      throw new SignInRefused('Invalid at_hash in id_token');
    return payload;
  }

  async function loadUserInfo(accessToken: string, subject?: string) {
    const { userinfo_endpoint } = await discover();
    const answer = await ask(userinfo_endpoint, { headers: { authorization: `Bearer ${accessToken}` } });
    if (!answer.ok) throw new Error(`The user info answered ${answer.status}`);
    const claims = (await answer.json()) as JWTPayload;
    if (claims.sub !== subject) throw new SignInRefused('The user info is about another user');
    return claims;
  }

  const toUser = (tokens: URLSearchParams, claims: JWTPayload): User => ({
    id_token: tokens.get('id_token') ?? '',
    access_token: tokens.get('access_token') ?? '',
    token_type: tokens.get('token_type') ?? 'Bearer',
    expires_at: secondsNow() + Number(tokens.get('expires_in') ?? 0),
    session_state: tokens.get('session_state') ?? undefined,
    profile: withoutProtocolClaims(claims),
  });

  /** Fails when the host cannot be reached now, whatever it said before. */
  async function askAnew() {
    discovery = undefined;
    await discover();
  }
  async function whenReachable(failures = 0): Promise<void> {
    try {
      await askAnew();
    } catch {
      await wait(growingPause(failures + 1));
      await whenReachable(failures + 1);
    }
  }

  return {
    /** Fails when the host cannot be reached. Who has just waited for it needs no second answer. */
    async reach() {
      if (performance.now() - answeredAt > STILL_REACHED) await askAnew();
    },
    whenReachable: () => whenReachable(),

    /** The page that shows whether this browser is still signed in. */
    sessionFrame: async () => (await discover()).check_session_iframe,

    async signInAddress(parameters: Record<string, string>) {
      const { authorization_endpoint } = await discover();
      return `${authorization_endpoint}?${new URLSearchParams({
        client_id: clientId,
        response_type: 'id_token token',
        response_mode: 'query',
        scope: 'openid profile',
        ...parameters,
      })}`;
    },

    /** The user of an answer to our own question. */
    async userOfAnswer(tokens: URLSearchParams, nonce: string) {
      const claims = await verify(tokens, nonce);
      return toUser(tokens, {
        ...claims,
        ...(await loadUserInfo(tokens.get('access_token') ?? '', claims.sub)),
      });
    },

    /** The user of tokens that the app's shell hands over. */
    userOfTokens: async (tokens: URLSearchParams) => toUser(tokens, await verify(tokens)),
  };
}

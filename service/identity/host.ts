import { createHash } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { addressOf, answerText, BadRequest } from '../request';
import { findAccount, findPerson } from '../seeds/people';
import { claimsOf } from './claims';
import type { TokenOffice } from './keys';
import { loginPage, logoutPage, sessionFrame } from './pages';
import type { SessionBook } from './sessions';

const CLIENT_ID = 'qvsx1';

type Options = { origin: string; tokens: TokenOffice; sessions: SessionBook };

/** Signs people in, hands out tokens and ends sessions. Everything of it lies under /identity. */
export function identityHost({ origin, tokens, sessions }: Options) {
  const issuer = `${origin}/identity`;
  const port = new URL(origin).port;
  // Browsers share cookies between the ports of one machine.
  const sessionCookie = `session_${port}`;
  const markCookie = `mark_${port}`;

  const sessionIdOf = (request: IncomingMessage) =>
    new Map(
      (request.headers.cookie ?? '').split('; ').map((cookie) => cookie.split('=', 2) as [string, string]),
    ).get(sessionCookie) ?? '';
  const sessionOf = (request: IncomingMessage) => sessions.find(sessionIdOf(request));

  function startSession(response: ServerResponse, userId: string) {
    const { id, mark } = sessions.start(userId);
    response.setHeader('set-cookie', [
      `${sessionCookie}=${id}; HttpOnly; SameSite=Lax; Path=/identity`,
      `${markCookie}=${mark}; SameSite=Lax; Path=/identity`,
    ]);
  }

  function endSession(request: IncomingMessage, response: ServerResponse) {
    response.setHeader('set-cookie', [
      `${sessionCookie}=; Max-Age=0; Path=/identity`,
      `${markCookie}=; Max-Age=0; Path=/identity`,
    ]);
    if (sessionOf(request)) sessions.end(sessionIdOf(request));
  }

  const goTo = (response: ServerResponse, address: string) =>
    response.writeHead(302, { location: address, 'cache-control': 'no-store' }).end();
  const sendPage = (response: ServerResponse, html: string) =>
    response
      .writeHead(200, { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' })
      .end(html);
  const sendJson = (response: ServerResponse, status: number, value: unknown) =>
    response
      .writeHead(status, {
        'content-type': 'application/json',
        'cache-control': 'no-store',
        'access-control-allow-origin': '*',
        'access-control-allow-headers': 'authorization',
      })
      .end(JSON.stringify(value));

  /** Tokens and people return to this service's own pages only. */
  function returnAddress(asked: string | null) {
    const address = URL.canParse(asked ?? '/', origin) ? new URL(asked ?? '/', origin) : undefined;
    if (address?.origin !== origin) throw new BadRequest(400, 'return_to is not an address of this service.');
    return address.href;
  }

  async function authorize(request: IncomingMessage, response: ServerResponse, address: URL) {
    const asked = address.searchParams;
    const redirectUri = asked.get('redirect_uri') ?? '';
    const known = [`${origin}/auth/callback`, `${origin}/auth/silent_callback`];
    if (asked.get('client_id') !== CLIENT_ID || !known.includes(redirectUri))
      throw new BadRequest(400, 'Unknown client_id or redirect_uri.');

    const mark = asked.get('response_mode') === 'fragment' ? '#' : '?';
    const answer = (values: Record<string, string>) =>
      goTo(
        response,
        `${redirectUri}${mark}${new URLSearchParams({ ...values, state: asked.get('state') ?? '' })}`,
      );
    if (asked.get('response_type') !== 'id_token token')
      return answer({ error: 'unsupported_response_type' });
    if (!asked.get('nonce')) return answer({ error: 'invalid_request' });

    const session = sessionOf(request);
    const person = session && findPerson(session.userId);
    if (!person && asked.get('prompt') === 'none') return answer({ error: 'login_required' });
    if (!person)
      return goTo(
        response,
        `${issuer}/login?return_to=${encodeURIComponent(address.pathname + address.search)}`,
      );

    sessions.keep(sessionIdOf(request), session);
    const accessToken = await tokens.signAccessToken(person.userId);
    const half = createHash('sha256').update(accessToken).digest().subarray(0, 16);
    const idToken = await tokens.signIdToken(
      { ...claimsOf(person), nonce: asked.get('nonce'), at_hash: half.toString('base64url') },
      CLIENT_ID,
    );
    return answer({
      access_token: accessToken,
      id_token: idToken,
      token_type: 'Bearer',
      expires_in: String(tokens.lifeInSeconds),
      scope: 'openid profile',
      session_state: session.mark,
    });
  }

  function login(request: IncomingMessage, response: ServerResponse, address: URL) {
    const returnTo = returnAddress(address.searchParams.get('return_to'));
    const account = address.searchParams.get('as');
    if (account !== null) {
      const person = findAccount(account);
      if (!person) throw new BadRequest(400, 'There is no such account.');
      endSession(request, response);
      startSession(response, person.userId);
      return goTo(response, returnTo);
    }
    // Whoever signed out leaves nothing behind for the next child at this computer. That happens once: the page may
    // still stand in another tab, and be loaded again, when the next child is at work.
    if (returnTo.includes('session=new') && !address.searchParams.has('ended')) {
      endSession(request, response);
      return goTo(response, `${issuer}/login?ended=yes&return_to=${encodeURIComponent(returnTo)}`);
    }
    return sendPage(response, loginPage(returnTo));
  }

  async function userInfo(request: IncomingMessage, response: ServerResponse) {
    const token = (request.headers.authorization ?? '').replace(/^Bearer /i, '');
    const person = findPerson((await tokens.readAccessToken(token))?.userId ?? '');
    return person
      ? sendJson(response, 200, claimsOf(person))
      : sendJson(response, 401, { error: 'invalid_token' });
  }

  return async function handle(request: IncomingMessage, response: ServerResponse) {
    if (request.method === 'OPTIONS') return sendJson(response, 200, {});
    const { address, path } = addressOf(request, origin);
    switch (path.slice('/identity'.length)) {
      case '/.well-known/openid-configuration':
        return sendJson(response, 200, {
          issuer,
          authorization_endpoint: `${issuer}/authorize`,
          userinfo_endpoint: `${issuer}/userinfo`,
          jwks_uri: `${issuer}/keys`,
          end_session_endpoint: `${issuer}/logout`,
          check_session_iframe: `${issuer}/session`,
          response_types_supported: ['id_token token'],
          response_modes_supported: ['query', 'fragment'],
          subject_types_supported: ['public'],
          id_token_signing_alg_values_supported: [tokens.publicJwk.alg],
        });
      case '/keys':
        return sendJson(response, 200, { keys: [tokens.publicJwk] });
      case '/authorize':
        return authorize(request, response, address);
      case '/login':
        return login(request, response, address);
      case '/userinfo':
        return userInfo(request, response);
      case '/session':
        response.setHeader('x-frame-options', 'SAMEORIGIN');
        return sendPage(response, sessionFrame(markCookie));
      case '/logout':
        endSession(request, response);
        return sendPage(response, logoutPage(address.searchParams.get('reason') ?? ''));
      default:
        return answerText(response, 404, 'There is no such page.');
    }
  };
}

import { randomUUID } from 'node:crypto';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type ServiceOptions, startService } from './index';

/** A school of its own on a free port; `stop` ends it and forgets it. */
export async function startSchool(options: ServiceOptions = {}) {
  const dataFolder = options.dataFolder ?? mkdtempSync(join(tmpdir(), 'quorvel-school-'));
  const service = await startService({ port: 0, dataFolder, ...options });
  return {
    ...service,
    dataFolder,
    async stop() {
      await service.close();
      rmSync(dataFolder, { recursive: true, force: true });
    },
  };
}

const cookiesOf = (response: Response) =>
  response.headers
    .getSetCookie()
    .map((cookie) => cookie.split(';', 1)[0])
    .join('; ');

/** Signs in as the page does, without a browser. */
export async function signIn(origin: string, account: string) {
  const login = await fetch(`${origin}/identity/login?as=${account}`, { redirect: 'manual' });
  const cookie = cookiesOf(login);
  const tokens = await renew(origin, cookie);
  const userId = JSON.parse(atob(tokens.idToken.split('.')[1] ?? '')).sub as string;
  return { cookie, userId, ...tokens, ask: client(origin, tokens.accessToken) };
}

export async function renew(origin: string, cookie: string) {
  const asked = new URLSearchParams({
    client_id: 'qvsx1',
    redirect_uri: `${origin}/auth/silent_callback`,
    response_type: 'id_token token',
    response_mode: 'query',
    scope: 'openid profile',
    prompt: 'none',
    state: 'a state',
    nonce: randomUUID(),
  });
  const answer = await fetch(`${origin}/identity/authorize?${asked}`, {
    headers: { cookie },
    redirect: 'manual',
  });
  const { searchParams } = new URL(answer.headers.get('location') ?? '');
  const value = (name: string) => searchParams.get(name) ?? '';
  return { accessToken: value('access_token'), idToken: value('id_token'), error: value('error') };
}

type Answer = { data?: Record<string, never> | null; errors?: { message: string }[] };

/** Sends GraphQL documents with this token. */
export const client =
  (origin: string, accessToken: string) =>
  async (query: string, variables: Record<string, unknown> = {}): Promise<Answer> => {
    const response = await fetch(`${origin}/graphql/graphql`, {
      method: 'POST',
      headers: { 'content-type': 'application/json', authorization: accessToken },
      body: JSON.stringify({ query, variables }),
    });
    return (await response.json()) as Answer;
  };

import { randomUUID } from 'node:crypto';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createClient } from 'graphql-ws';
import Sqlite from 'libsql';
import { WebSocket } from 'ws';
import { type ServiceOptions, startService } from './index';

/** For busy machines: nobody waits longer than it takes. */
export const PATIENCE = 60_000; // ms

/** Windows holds the files of a closed database until its statements are cleared away: there the folder stays. */
export function removeFolder(folder: string) {
  try {
    rmSync(folder, { recursive: true, force: true });
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EBUSY') throw error;
  }
}

/** A school of its own on a free port; `stop` ends it and forgets it. */
export async function startSchool(options: ServiceOptions = {}) {
  const dataFolder = options.dataFolder ?? mkdtempSync(join(tmpdir(), 'quorvel-school-'));
  const service = await startService({ port: 0, dataFolder, ...options });
  return {
    ...service,
    dataFolder,
    async stop() {
      await service.close();
      removeFolder(dataFolder);
    },
  };
}

/** A small generator with a seed, so that a failure can be played again. */
export function dice(seed: number) {
  let state = seed;
  return (sides: number) => {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0; // whole numbers: rounded ones soon repeat themselves
    return Math.floor((state / 2 ** 32) * sides);
  };
}

/** What stands on the disk of a school, whether its service runs or not. */
export function readDisk<Row>({ dataFolder }: { dataFolder: string }, query: string) {
  const database = new Sqlite(join(dataFolder, 'school.db'));
  const rows = database.prepare(query).all() as Row[];
  database.close();
  return rows;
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

export type Answer<Data> = { data: Data; errors?: { message: string }[] };

/** Sends GraphQL documents with this token. */
export const client =
  (origin: string, accessToken: string) =>
  async <Data = unknown>(query: string, variables: Record<string, unknown> = {}): Promise<Answer<Data>> => {
    const response = await fetch(`${origin}/graphql/graphql`, {
      method: 'POST',
      headers: { 'content-type': 'application/json', authorization: accessToken },
      body: JSON.stringify({ query, variables }),
    });
    return (await response.json()) as Answer<Data>;
  };

/** The pushes of a subscription, as a page receives them. What happens after `isListening` is heard. */
export function listen(origin: string, accessToken: string, query: string, variables = {}) {
  let tellOpened = (_: WebSocket) => {};
  const opened = new Promise<WebSocket>((resolve) => {
    tellOpened = resolve;
  });
  /** The service answers a ping only after all that came and happened before it. */
  async function hasHeardAll() {
    const line = await opened;
    await new Promise<void>((resolve) => {
      line.once('pong', () => resolve());
      line.ping();
    });
  }
  const socket = createClient({
    url: `${origin.replace('http', 'ws')}/subscriptions`,
    webSocketImpl: WebSocket,
    connectionParams: { accessToken, idToken: null },
    retryAttempts: 0,
    on: { connected: (line) => setImmediate(() => tellOpened(line as WebSocket)) }, // once the subscription is sent
  });
  const pushes = socket.iterate<Record<string, never>>({ query, variables });
  return {
    next: async () => (await pushes.next()).value?.data,
    stop: () => socket.dispose(),
    isListening: hasHeardAll(),
    hasHeardAll,
  };
}

const STREAMS = 'http://activitystrea.ms/schema/1.0/';
const ADL = 'http://adlnet.gov/expapi/';
const TIN_CAN = 'http://id.tincanapi.com/activitytype/';
const types = {
  task: `${STREAMS}task`,
  video: `${STREAMS}video`,
  game: `${STREAMS}game`,
  question: `${ADL}activities/question`,
  assessment: `${ADL}activities/assessment`,
  reward: `${TIN_CAN}reward`,
  resource: `${TIN_CAN}resource`,
};
const verbs = {
  start: `${STREAMS}start`,
  complete: `${STREAMS}complete`,
  accept: `${STREAMS}accept`,
  use: `${STREAMS}use`,
  purchase: `${STREAMS}purchase`,
  submit: `${STREAMS}submit`,
  passed: `${ADL}verbs/passed`,
  failed: `${ADL}verbs/failed`,
};

/** A learning event as the pages write it. */
export const learningEvent = (
  userId: string,
  type: keyof typeof types,
  verb: keyof typeof verbs,
  details: unknown,
  more: { id?: string; timestamp?: string; game?: string } = {},
) => ({
  id: more.id ?? randomUUID(),
  actor: {
    objectType: 'Agent',
    id: { account: { homePage: 'https://students.example/xxxxxx', name: userId } },
  },
  verb: { id: verbs[verb] },
  object: {
    objectType: 'Activity',
    definition: {
      type: types[type],
      ...(more.game && { extensions: { 'https://activities.example/game/id': more.game } }),
    },
  },
  context: { extensions: { 'https://registry.example/extensions/generic': details } },
  result: null,
  timestamp: more.timestamp ?? new Date().toISOString(),
});

export const SEND_EVENT = 'mutation sendXapi($event: String!) { sendXapi(event: $event) }';

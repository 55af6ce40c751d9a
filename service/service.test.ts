import { once } from 'node:events';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, request } from 'node:http';
import type { AddressInfo } from 'node:net';
import { networkInterfaces, tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { WebSocket, WebSocketServer } from 'ws';
import { KEPT_ASSETS } from '#art/address';
import { compressFolder } from '../scripts/compress.mjs';
import { client, PATIENCE, renew, signIn, startSchool } from './testing';

let school: Awaited<ReturnType<typeof startSchool>>;
beforeAll(async () => {
  school = await startSchool();
});
afterAll(() => school?.stop());

/** Sends the path as it is written; fetch would tidy it up. */
const statusOf = (path: string, method = 'GET', body = '') =>
  new Promise<number | undefined>((resolve, reject) => {
    const { port } = new URL(school.origin);
    const headers = { 'content-type': 'application/json' };
    request({ host: '127.0.0.1', port, path, method, headers }, (response) => {
      response.resume();
      resolve(response.statusCode);
    })
      .on('error', reject)
      .end(body);
  });

test.each([
  ['/%E0%A4%A', 400, 'a broken escape'],
  ['//', 400, 'no address at all'],
  ['/assets/../package.json', 404, 'a way out of the folder'],
  ['/assets/..%2f..%2fpackage.json', 404, 'a hidden way out'],
  ['/assets/a%00.png', 400, 'a zero byte'],
  ['/assets/spoken/cat.mp3', 404, 'a word that nobody has signed'],
  ['/assets/letter-sounds/AAAAAAAAAAAAAAAAAAAAAA/sh.mp3', 404, 'a sound with a made-up signature'],
  ['/assets/fonts/constructor', 404, 'a font that nobody has'],
  ['/assets/audio/extra-vocals/en-au/as-in.mp3', 200, 'an instruction of the games'],
  ['/assets/fonts/page.css', 200, "the pages' fonts"],
  ['/assets/films/dev_no_diagnostic/Default/HLS/dev_no_diagnostic.m3u8', 200, 'a streamed film'],
  ['/assets/films/lesson.mp4', 200, 'a film to watch'],
  ['/static/missing.js', 404, 'a missing file'],
  ['/identity/nowhere', 404, 'a missing page'],
])('%s is answered with %i: %s', async (path, status) => {
  expect(await statusOf(path)).toBe(status);
});

test.each(['', 'no json', '[]', '{"query":1}', '{"query":"{"}'])(
  'the request "%s" is told what is wrong with it',
  async (body) => {
    const { accessToken } = await signIn(school.origin, 'journey');
    const response = await fetch(`${school.origin}/graphql/graphql`, {
      method: 'POST',
      headers: { 'content-type': 'application/json', authorization: accessToken },
      body,
    });
    const { errors } = await response.json();
    expect(errors[0].message).toMatch(/body|query|Syntax/);
  },
);

test('a socket that talks nonsense is closed, and nothing else happens', async () => {
  const socket = new WebSocket(
    `${school.origin.replace('http', 'ws')}/subscriptions`,
    'graphql-transport-ws',
  );
  socket.once('open', () => socket.send('{"type":'));
  expect(await new Promise((resolve) => socket.once('close', resolve))).toBe(4400);
  expect(await statusOf('/identity/login')).toBe(200);
});

test('at its fixed address art is asked for each time, and sent only when it has changed', async () => {
  const address = `${school.origin}/assets/fonts/MikadoBold.otf`;
  const first = await fetch(address);
  expect(first.headers.get('cache-control')).toBe('no-cache');
  expect((await first.arrayBuffer()).byteLength).toBeGreaterThan(10_000);
  const again = await fetch(address, { headers: { 'if-none-match': first.headers.get('etag') ?? '' } });
  expect(again.status).toBe(304);
  const part = await fetch(address, { headers: { range: 'bytes=0-3' } });
  expect([part.status, await part.text()]).toEqual([206, 'wOF2']);
  expect(await (await fetch(`${address}.license.txt`)).text()).toContain('SIL OPEN FONT LICENSE');
});

const RECORDINGS =
  'query($ids: [ID!]!) { findAudios(ids: $ids, locale: en_AU, accent: Australian) { source } }';
async function recordingsOf(origin: string, ...texts: string[]) {
  const { ask } = await signIn(origin, 'journey');
  const ids = texts.map((text) => `word-${text}`);
  const { data } = await ask<{ findAudios: ({ source: string } | null)[] }>(RECORDINGS, { ids });
  return data.findAudios.map((audio) => audio?.source ?? '');
}

test('the voice says what the school holds, and nothing else', async () => {
  const known = ['cat', 'Which word rhymes with tree?'];
  const [word = '', question = '', other] = await recordingsOf(school.origin, ...known, 'Tom is silly');
  expect(other).toBe('');
  const answers = await Promise.all([word, question, word.replace('cat', 'hat')].map((each) => fetch(each)));
  expect(answers.map(({ status }) => status)).toEqual([200, 200, 404]);
});

test('art and recordings are kept for good under the address that changes with them', async () => {
  const [recording = ''] = await recordingsOf(school.origin, 'ship');
  const art = `${school.origin}${KEPT_ASSETS}fonts/MikadoBold.otf`;
  const keeping = async (address: string) => (await fetch(address)).headers.get('cache-control');
  expect(await keeping(art)).toContain('immutable');
  expect(await keeping(recording)).toContain('immutable');
  // A page of yesterday still gets what it asks for.
  expect(await keeping(art.replace(KEPT_ASSETS, '/kept/yesterday/assets/'))).toBe('no-cache');
});

test('a restart signs nobody out and forgets no progress', async () => {
  const first = await startSchool();
  const port = Number(new URL(first.origin).port);
  const { cookie, userId, accessToken, ask } = await signIn(first.origin, 'newcomer');
  const recordings = await recordingsOf(first.origin, 'cat');
  await ask('mutation($userId: String!) { markSeenBefore(userId: $userId, seenType: JOURNEY_INTRO) }', {
    userId,
  });
  await first.close();

  const second = await startSchool({ port, dataFolder: first.dataFolder });
  const seen = { data: { currentStudent: { seenBefore: ['JOURNEY_INTRO'] } } };
  const query = 'query($userId: String!) { currentStudent(userId: $userId) { seenBefore } }';
  // The first try may still go out on a connection to the service of before.
  expect(await vi.waitFor(() => client(second.origin, accessToken)(query, { userId }), PATIENCE)).toEqual(
    seen,
  );
  expect((await renew(second.origin, cookie)).error).toBe('');
  expect(await recordingsOf(second.origin, 'cat'), 'what browsers have kept stays good').toEqual(recordings);
  await second.close();

  const fresh = await startSchool({ port, dataFolder: first.dataFolder, fresh: true });
  expect((await renew(fresh.origin, cookie)).error).toBe('login_required');
  await fresh.stop();
});

test('a page that is still open does not keep the service from stopping', async () => {
  const tools = new WebSocketServer({ noServer: true });
  const own = await startSchool({
    async pages(server) {
      server.on('upgrade', (request, socket, head) => {
        if (request.url === '/tools') tools.handleUpgrade(request, socket, head, () => {});
      });
      return (_, response) => response.end();
    },
  });
  await once(new WebSocket(`${own.origin.replace('http', 'ws')}/tools`), 'open');
  await own.stop();
});

test('texts are sent packed to whoever can unpack them, and whole to others', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'quorvel-art-'));
  const text = '{"word":"again"}'.repeat(500);
  writeFileSync(join(folder, 'words.json'), text);
  await compressFolder(folder);
  const packed = await startSchool({ artFolder: folder });
  const address = `${packed.origin}/assets/words.json`;
  const answers = await Promise.all(
    ['br, gzip', 'gzip', 'identity'].map((coding) =>
      fetch(address, { headers: { 'accept-encoding': coding } }),
    ),
  );
  expect(answers.map(({ headers }) => headers.get('content-encoding'))).toEqual(['br', 'gzip', null]);
  expect(new Set(await Promise.all(answers.map((answer) => answer.text())))).toEqual(new Set([text]));
  await packed.stop();
  rmSync(folder, { recursive: true });
});

test('long answers of the service are sent packed, short ones as they are', async () => {
  const { userId, accessToken } = await signIn(school.origin, 'journey');
  const codingOf = async (fields: string) => {
    const answer = await fetch(`${school.origin}/graphql/graphql`, {
      method: 'POST',
      headers: { authorization: accessToken, 'content-type': 'application/json' },
      body: JSON.stringify({ query: `{ currentStudent(userId: "${userId}") { ${fields} } }` }),
    });
    expect(await answer.json()).toMatchObject({ data: { currentStudent: {} } });
    return answer.headers.get('content-encoding');
  };
  expect([await codingOf('seenBefore'), await codingOf('missions { id title activities { id } }')]).toEqual([
    null,
    'gzip',
  ]);
});

test('pages of another name get nothing; who opens one by number is led to the name for signing in', async () => {
  const { port } = new URL(school.origin);
  const path = '/identity/login?return_to=%2F';
  const ask = (host: string) =>
    new Promise((resolve, reject) => {
      const headers = { host, accept: 'text/html,*/*' };
      request({ host: '127.0.0.1', port, path, headers }, (response) => {
        response.resume();
        resolve(response.headers.location ?? response.statusCode);
      })
        .on('error', reject)
        .end();
    });
  const hosts = ['evil.example', `localhost:${port}`, `127.0.0.1:${port}`];
  expect(await Promise.all(hosts.map(ask))).toEqual([421, 200, school.origin + path]);
  const listen = (host: string) =>
    new WebSocket(`ws://127.0.0.1:${port}/subscriptions`, { headers: { host } });
  await expect(once(listen('evil.example'), 'open')).rejects.toThrow('socket hang up');
});

test.each([
  {
    what: 'without end',
    query: `{${Array.from({ length: 40_000 }, (_, i) => `a${i}: __typename `)}}`,
    says: /tokens/,
  },
  {
    what: 'that goes ever deeper',
    query: `{ __schema { types { ${'fields { type { '.repeat(8)} name ${'} }'.repeat(8)} } } }`,
    says: /levels deep/,
  },
])('a query $what is refused, and never read for who is signed out', async ({ query, says }) => {
  const { ask } = await signIn(school.origin, 'journey');
  expect((await ask(query)).errors?.[0]?.message).toMatch(says);
  expect((await client(school.origin, 'no token')(query)).errors?.[0]?.message).toBe('Unauthorised');
});

test('a second service leaves the school of the first alone', async () => {
  const port = Number(new URL(school.origin).port);
  const { dataFolder } = school;
  await expect(startSchool({ port, dataFolder, fresh: true })).rejects.toThrow('EADDRINUSE');
  await expect(startSchool({ dataFolder, fresh: true })).rejects.toThrow('runs this school already');
  const { ask, userId } = await signIn(school.origin, 'journey');
  expect((await ask(`{ currentStudent(userId: "${userId}") { name } }`)).errors).toBeUndefined();
});

const addresses = Object.values(networkInterfaces()).flatMap((each) => each ?? []);
test.runIf(addresses.some(({ address }) => address === '::1'))(
  'a browser finds the school at both addresses of localhost, and no other program in its place',
  async () => {
    const { port } = new URL(school.origin);
    expect((await fetch(`http://[::1]:${port}/assets/fonts/page.css`)).status).toBe(200);
    const other = createServer().listen(0, '::1');
    await once(other, 'listening');
    const taken = startSchool({ port: (other.address() as AddressInfo).port });
    await expect(taken).rejects.toThrow('EADDRINUSE');
    other.close();
  },
);

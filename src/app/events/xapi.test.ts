import { expect, onTestFinished, test, vi } from 'vitest';
import { build, buildSubSession, timestamp } from './xapiBuilder';
import { genericExtensionsKey, registryUri } from './xapiRegistry';
import { makeXapiRequest, type XapiRequestKind } from './xapiRequest';

test('a statement has the layout that the service stores', () => {
  const statement = build({
    uuid: 'one',
    userId: 'ari',
    type: 'ARCADE',
    verb: 'SUBMITTED',
    payload: { score: 5 },
  });
  expect(JSON.parse(JSON.stringify(statement))).toEqual({
    id: 'one',
    actor: {
      objectType: 'Agent',
      id: { account: { homePage: expect.stringMatching(/\/xxxxxx$/), name: 'ari' } },
    },
    verb: {
      display: { 'en-US': 'submitted' },
      id: 'http://activitystrea.ms/schema/1.0/submit',
      description: { 'en-US': expect.stringContaining('the actor has submitted the object') },
    },
    object: {
      objectType: 'Activity',
      id: `${registryUri}/game`,
      definition: {
        name: { 'en-US': 'game' },
        description: { 'en-US': 'Represents a game or competition of any kind.' },
        extensions: { [Object.keys(statement.object.definition.extensions ?? {})[0] ?? '']: 'arcade' },
        type: 'http://activitystrea.ms/schema/1.0/game',
        interaction: { interactionType: 'other' },
      },
    },
    context: { extensions: { [genericExtensionsKey]: { score: 5 } } },
    result: null,
    timestamp: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d[+-]\d\d:\d\d$/),
    stored: null,
    authority: null,
    version: null,
    attachments: null,
  });
});

test.each([
  [0, '+00:00'],
  [630, '+10:30'],
  [-210, '-03:30'],
])('%i minutes ahead of UTC is written %s', (minutes, text) => {
  expect(timestamp(new Date(2024, 2, 5, 9, 7, 2), minutes)).toBe(`2024-03-05T09:07:02${text}`);
});

test('what is done after the clock was set back is no older than what was done before, on a reloaded page too', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const kept = new Map<string, string>();
  vi.stubGlobal('sessionStorage', {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => kept.set(key, value),
  });
  onTestFinished(() => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
  });
  async function openPage() {
    vi.resetModules();
    const page = await import('./xapiBuilder');
    return () => Date.parse(page.build({ userId: 'ari', type: 'REWARD', verb: 'STARTED' }).timestamp);
  }
  const timeNow = await openPage();
  const before = timeNow();
  vi.setSystemTime(Date.now() - 7 * 60 * 1000);
  expect(timeNow()).toBe(before);
  const timeOnNextPage = await openPage();
  expect(timeOnNextPage()).toBe(before);
  vi.setSystemTime(before + 1000);
  expect(timeOnNextPage()).toBe(before + 1000);
});

test('a statement refers to its parent, unless it names another', () => {
  const fields = { userId: 'ari', type: 'REWARD', verb: 'STARTED' } as const;
  const parentOf = ({ context }: ReturnType<typeof build>) => (context as { statement: unknown }).statement;
  expect(parentOf(buildSubSession('a', fields))).toEqual({ id: 'a', objectType: 'StatementRef' });
  expect(parentOf(buildSubSession('a', { ...fields, parentStatementId: 'b' }))).toMatchObject({ id: 'b' });
  expect(build(fields).context).toEqual({});
  expect(build(fields).id).not.toBe(build(fields).id);
});

const ids = {
  studentMissionId: 1,
  studentActivityId: '2',
  studentActivityAttemptId: 3,
  quenmoorMissionId: 'm',
  quenmoorActivityId: 'a',
};
const question = { ...ids, questionIndex: 0, state: '' };
const player = {
  message: 'mute',
  paused: false,
  duration: 9,
  currentTime: 1,
  volume: 1,
  muted: true,
  ended: false,
};

test.each<[XapiRequestKind, string, string, unknown]>([
  [{ kind: 'TaskPaused', ...ids }, 'task', 'paused', ids],
  [{ kind: 'QuestionStarted', ...question }, 'Question', 'started', { ...question, answers: '' }],
  [
    { kind: 'QuestionFailed', ...question, answers: ['x'] },
    'Question',
    'failed',
    { ...question, answers: ['x'] },
  ],
  [{ kind: 'VideoMuted', ...player }, 'video', 'interacted', player],
  [{ kind: 'ArcadePurchased', gems: 5 }, 'game', 'purchased', { currency: 'gems', amount: 5 }],
  [{ kind: 'ArcadeSubmitted', score: { best: 7 } }, 'game', 'submitted', { best: 7 }],
])('%j is told as "%s %s"', (request, type, verb, details) => {
  const statement = makeXapiRequest('ari', 'parent', request);
  expect(Object.values(statement?.object.definition.name ?? {})).toEqual([type]);
  expect(Object.values(statement?.verb.display ?? {})).toEqual([verb]);
  expect(statement?.context).toMatchObject({ extensions: { [genericExtensionsKey]: details } });
});

test('what is not told gives no statement', () => {
  expect(makeXapiRequest('ari', 'parent', { kind: 'NoStatement' })).toBeUndefined();
});

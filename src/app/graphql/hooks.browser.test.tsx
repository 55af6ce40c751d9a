import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { createRoot, type Root } from 'react-dom/client';
import { delay, of, Subject, throwError } from 'rxjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { App, ErrorKind, type GraphqlError } from '../errors';
import { type Failed, fail, g, ok, SubscriptionHook, useAnswer, useTriggerAfterTimeout } from '.';

let root: Root;
beforeEach(() => {
  root = createRoot(document.body.appendChild(document.createElement('div')));
  reporter.send.mockReset();
});
afterEach(() => root.unmount());

const reporter = { send: vi.fn(), showReportDialog: vi.fn() };
const show = (service: ApolloLink.RequestHandler, Page: () => React.ReactNode) =>
  root.render(
    <ApolloProvider client={new ApolloClient({ cache: new InMemoryCache(), link: new ApolloLink(service) })}>
      <App reporter={reporter}>
        <Page />
      </App>
    </ApolloProvider>,
  );

const gems = g.query('gems', { userId: 'String' }, { gems: g.field('userId: $userId', g.int) });
type GemsProps = { skip?: boolean; read?(data: { gems: number }): string | Failed<ErrorKind> };

function Gems({ skip = false, read = ({ gems }) => `gems ${gems}` }: GemsProps) {
  const errorKind = (error?: GraphqlError) => error ?? ErrorKind.ArcadeError;
  const { data } = useAnswer(gems, skip ? undefined : {}, { read, errorKind });
  return <p>{data ?? (skip ? 'nothing yet' : 'loading')}</p>;
}
const answers = (result: ApolloLink.Result) => () => of(result).pipe(delay(1));

test.each<[string, ApolloLink.RequestHandler, GemsProps, string, string[]]>([
  ['an answer', answers({ data: { gems: 5 } }), {}, 'gems 5', []],
  [
    'an answer with errors beside it',
    answers({ data: { gems: 5 }, errors: [{ message: 'half' }] }),
    {},
    'gems 5',
    [],
  ],
  ['errors alone', answers({ errors: [{ message: 'no' }] }), {}, 'loading', ['graphql error, no, [no]']],
  [
    'no network',
    () => throwError(() => new TypeError('Failed to fetch')),
    {},
    'loading',
    ['graphql error, Failed to fetch, Failed to fetch'],
  ],
  ['an answer of another form', answers({ data: { gems: 'five' } }), {}, 'loading', ['ArcadeError']],
  [
    'an answer that the page cannot use',
    answers({ data: { gems: 5 } }),
    { read: () => fail(ErrorKind.BookError) },
    'loading',
    ['BookError'],
  ],
  [
    'a failure whose kind has the number 0',
    answers({ data: { gems: 5 } }),
    { read: () => fail(ErrorKind.JourneyDiagnosticError) },
    'loading',
    ['JourneyDiagnosticError'],
  ],
  ['a query not asked', answers({ data: { gems: 5 } }), { skip: true }, 'nothing yet', []],
])('%s', async (_what, service, props, text, reports) => {
  show(service, () => <Gems {...props} />);
  await expect.poll(() => reporter.send.mock.calls.flat()).toEqual(reports);
  await expect.element(page.getByText(text)).toBeVisible();
});

const changed = g.subscription('gemsChanged', {}, { changedGemsBalance: g.int });
const listening = () => 'listening';
const seen: number[] = [];
function Pushed() {
  const onPush = ({ changedGemsBalance }: { changedGemsBalance: number }) => {
    seen.push(changedGemsBalance);
    return ok(`gems ${changedGemsBalance}`);
  };
  const onError = () => ErrorKind.ArcadeError;
  return <p>{SubscriptionHook.useWithError(listening, listening, onPush, onError, {}, changed)}</p>;
}

test('each push is handled once, also when several come together', async () => {
  const pushes = new Subject<ApolloLink.Result>();
  show(() => pushes, Pushed);
  await expect.element(page.getByText('listening')).toBeVisible();
  await expect.poll(() => pushes.observed).toBe(true);
  for (const count of [1, 2, 2]) pushes.next({ data: { changedGemsBalance: count } });
  await expect.element(page.getByText('gems 2')).toBeVisible();
  expect(seen).toEqual([1, 2, 2]);
  expect(reporter.send).not.toHaveBeenCalled();
});

test.each([
  {
    push: { data: { changedGemsBalance: 3 }, errors: [{ message: 'half' }] },
    text: 'gems 3',
    reports: [],
    why: 'data with errors beside it counts as data',
  },
  { push: undefined, text: 'listening', reports: ['ArcadeError'], why: 'an end without data is a failure' },
  {
    push: { data: { changedGemsBalance: 4 } },
    text: 'gems 4',
    reports: [],
    why: 'an end after data is none',
  },
])('a subscription that ends: $why', async ({ push, text, reports }) => {
  const pushes = new Subject<ApolloLink.Result>();
  show(() => pushes, Pushed);
  await expect.element(page.getByText('listening')).toBeVisible();
  await expect.poll(() => pushes.observed).toBe(true);
  if (push) pushes.next(push);
  pushes.complete();
  await expect.element(page.getByText(text)).toBeVisible();
  await expect.poll(() => reporter.send.mock.calls.flat()).toEqual(reports);
});

const action = vi.fn();
function Waiting({ isEmpty, round }: { isEmpty: boolean; round: number }) {
  useTriggerAfterTimeout([isEmpty, round], () => isEmpty, 300, action);
  return null;
}

test('an action waits, and runs only if its condition still holds', async () => {
  const pass = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
  root.render(<Waiting isEmpty={true} round={1} />);
  await pass(20);
  root.render(<Waiting isEmpty={false} round={1} />);
  await pass(400);
  expect(action).not.toHaveBeenCalled();
  root.render(<Waiting isEmpty={true} round={2} />);
  await expect.poll(() => action.mock.calls.length).toBe(1);
});

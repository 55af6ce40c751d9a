import { ApolloClient, ApolloLink, gql, InMemoryCache } from '@apollo/client';
import { firstValueFrom, from, NEVER, of } from 'rxjs';
import { expect, onTestFinished, test, vi } from 'vitest';
import { askAgain, cleanMutationVariables, createUnauthorisedLink, giveUpOnSilence } from './links';

const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
const ask = (link: ApolloLink, query = '{ gems }', variables = {}) =>
  firstValueFrom(ApolloLink.execute(link, { query: gql(query), variables }, { client }));

const refused = { errors: [{ message: 'Error: Unauthorised (token)' }] };
const answered = { data: { gems: 5 } };

test.each([
  { answers: [answered], renewed: true, asked: 1, out: false, why: 'nothing to mend' },
  { answers: [refused, answered], renewed: true, asked: 2, out: false, why: 'new tokens help' },
  { answers: [refused, refused], renewed: true, asked: 2, out: true, why: 'new tokens are refused too' },
  { answers: [refused], renewed: false, asked: 1, out: true, why: 'there are no new tokens' },
  {
    answers: [{ errors: [{ message: 'Unauthorized' }] }],
    renewed: true,
    asked: 1,
    out: false,
    why: 'another word',
  },
])('a request is asked $asked times and signs out: $out ($why)', async ({ answers, renewed, asked, out }) => {
  const onRefused = vi.fn();
  const service = vi.fn(() => of(answers[service.mock.calls.length - 1] ?? {}));
  const link = createUnauthorisedLink({ renew: async () => renewed, onRefused });
  expect(await ask(link.concat(new ApolloLink(service)))).toBe(answers.at(-1));
  expect(service).toHaveBeenCalledTimes(asked);
  expect(onRefused).toHaveBeenCalledTimes(out ? 1 : 0);
});

test('without a network for new tokens, the page gets an error and the user stays', async () => {
  const onRefused = vi.fn();
  const renew = () => Promise.reject(new TypeError('Failed to fetch'));
  const link = createUnauthorisedLink({ renew, onRefused }).concat(new ApolloLink(() => of(refused)));
  await expect(ask(link)).rejects.toThrow('Failed to fetch');
  expect(onRefused).not.toHaveBeenCalled();
});

test('a mutation leaves without its nulls, a query with them', async () => {
  const seen: unknown[] = [];
  const link = cleanMutationVariables.concat(
    new ApolloLink(({ variables }) => {
      seen.push(variables);
      return of(answered);
    }),
  );
  const variables = { a: null, b: { c: null, d: 1 }, e: [null, 1] };
  await ask(link, 'mutation { gems }', variables);
  await ask(link, '{ gems }', variables);
  expect(seen).toEqual([{ b: { d: 1 }, e: [null, 1] }, variables]);
});

test.each([
  { what: 'query', sleeps: 'at once', asked: 3, why: 'the network comes a little later than the page' },
  { what: 'query', sleeps: 'never', asked: 3, why: 'a busy line breaks now and then' },
  { what: 'mutation', sleeps: 'never', asked: 3, why: 'it counts once' },
  { what: 'mutation', sleeps: 'at once', asked: 1, why: 'it may be an old one by then' },
  { what: 'mutation', sleeps: 'in the pause', asked: 1, why: 'that may be as long' },
])(
  'a $what whose line breaks is sent $asked times, and the page sleeps $sleeps: $why',
  async ({ what, sleeps, asked }) => {
    const failures = [
      new TypeError('Load failed'),
      new DOMException('The operation was aborted.', 'AbortError'), // half an answer in Firefox
    ];
    vi.useFakeTimers();
    const page = Object.assign(new EventTarget(), { hidden: false });
    vi.stubGlobal('document', page);
    onTestFinished(() => {
      vi.useRealTimers();
      vi.unstubAllGlobals();
    });
    const show = (isShown: boolean) => {
      page.hidden = !isShown;
      page.dispatchEvent(new Event('visibilitychange'));
    };
    const service = vi.fn(async () => {
      if (sleeps === 'at once' && service.mock.calls.length === 1) show(false);
      const failure = failures[service.mock.calls.length - 1];
      if (failure) throw failure;
      return answered;
    });
    const answer = ask(askAgain.concat(new ApolloLink(() => from(service()))), `${what} { gems }`);
    const outcome = answer.catch((error: Error) => error.message);
    await vi.advanceTimersByTimeAsync(500);
    if (sleeps === 'in the pause') show(false);
    await vi.advanceTimersByTimeAsync(60_000);
    expect(service).toHaveBeenCalledTimes(sleeps === 'never' ? asked : 1);
    show(true);
    await vi.advanceTimersByTimeAsync(60_000);
    expect(service).toHaveBeenCalledTimes(asked);
    expect(await outcome).toEqual(asked === 3 ? answered : 'Load failed');
  },
);

test.each([
  { what: 'question', document: '{ gems }' },
  { what: 'change', document: 'mutation { saveList }' },
])('a $what that is never answered fails after a minute', async ({ document }) => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const failed = vi.fn();
  ask(giveUpOnSilence.concat(new ApolloLink(() => NEVER)), document).catch(failed);
  await vi.advanceTimersByTimeAsync(59_000);
  expect(failed).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(2000);
  expect(failed).toHaveBeenCalledOnce();
});

import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { createRoot } from 'react-dom/client';
import { Subject } from 'rxjs';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { App, ErrorKind } from '../errors';
import { g, useAnswer } from '.';

const gems = g.query('gems', { userId: 'String' }, { gems: g.field('userId: $userId', g.int) });

type Props = { userId: string; settings?: { keepsLast?: boolean; isWhole?: boolean } };
function Gems({ userId, settings }: Props) {
  const errorKind = ErrorKind.ArcadeError;
  const { data, isLoading, error, again } = useAnswer(gems, { userId }, { errorKind, ...settings });
  return (
    <button type="button" onClick={again}>
      {[data?.gems ?? 'nothing', isLoading && 'loading', error?.message].filter(Boolean).join(', ')}
    </button>
  );
}

/** A service that answers when it is told to. */
function openGems() {
  const questions: Subject<ApolloLink.Result>[] = [];
  const link = new ApolloLink(() => {
    const question = new Subject<ApolloLink.Result>();
    questions.push(question);
    return question;
  });
  const client = new ApolloClient({ cache: new InMemoryCache(), link });
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  onTestFinished(() => root.unmount());
  const errorPage = vi.fn();
  const show = (props: Props) =>
    root.render(
      <ApolloProvider client={client}>
        <App reporter={{ send: errorPage, showReportDialog() {} }}>
          <Gems {...props} />
        </App>
      </ApolloProvider>,
    );
  const answer = async (result: ApolloLink.Result | Error) => {
    await expect.poll(() => questions.length).toBeGreaterThan(0);
    const question = questions.shift();
    if (result instanceof Error) return question?.error(result);
    question?.next(result);
    setTimeout(() => question?.complete()); // as over the network
  };
  return { show, answer, questions, errorPage };
}
const shows = (text: string) => expect.element(page.getByText(text, { exact: true })).toBeVisible();

test('a good answer stays while a newer one is on its way, and no error page takes its place', async () => {
  const { show, answer, errorPage } = openGems();
  show({ userId: 'ari' });
  await shows('nothing, loading');
  await answer({ data: { gems: 5 } });
  await shows('5');
  await page.getByRole('button').click();
  await shows('5, loading');
  await answer(new TypeError('Failed to fetch'));
  await shows('5, Failed to fetch');
  await page.getByRole('button').click();
  await answer({ data: { gems: 6 } });
  await shows('6');
  expect(errorPage).not.toHaveBeenCalled();

  show({ userId: 'bo' });
  await answer(new TypeError('Failed to fetch'));
  await shows('nothing, Failed to fetch');
  expect(errorPage).toHaveBeenCalledExactlyOnceWith('ArcadeError');
});

test('whoever asks again while an answer is on its way gets one from after that', async () => {
  const { show, answer, questions } = openGems();
  show({ userId: 'ari' });
  await shows('nothing, loading');
  await page.getByRole('button').click();
  await page.getByRole('button').click();
  await answer({ data: { gems: 5 } });
  await answer({ data: { gems: 6 } });
  await shows('6');
  expect(questions).toEqual([]);
});

test.each([
  { settings: {}, meanwhile: 'nothing, loading', why: "nobody takes it for somebody else's" },
  {
    settings: { keepsLast: true },
    meanwhile: '5, loading',
    why: 'a list stays until its next page is there',
  },
])('other variables show "$meanwhile": $why', async ({ settings, meanwhile }) => {
  const { show, answer } = openGems();
  show({ userId: 'ari', settings });
  await answer({ data: { gems: 5 } });
  await shows('5');
  show({ userId: 'bo', settings });
  await shows(meanwhile);
  await answer({ data: { gems: 7 } });
  await shows('7');
});

test.each([
  { settings: {}, text: '5', why: 'most pages show what there is' },
  { settings: { isWhole: true }, text: 'nothing, half', why: 'who edits half a record loses the other' },
])('of an answer with errors beside it shows "$text": $why', async ({ settings, text }) => {
  const { show, answer } = openGems();
  show({ userId: 'ari', settings });
  await answer({ data: { gems: 5 }, errors: [{ message: 'half' }] });
  await shows(text);
});

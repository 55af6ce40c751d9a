import '../../../tests/singleClicks';
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';
import { of, throwError } from 'rxjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { App, Modal } from '../../app/errors';
import { AudioPlayButton, AudioQueryComponent, AudioQueue, ClickToHearWord, SoundPlayer } from '.';
import { wordAround } from './wordAt';

/** Sounds that do what the test says. */
class FakeAudio extends EventTarget {
  static all: FakeAudio[] = [];
  src = '';
  play = vi.fn(async () => {});
  pause = vi.fn();
  constructor() {
    super();
    FakeAudio.all.push(this);
  }
  tell = (type: string) => flushSync(() => this.dispatchEvent(new Event(type)));
}

let root: Root;
beforeEach(() => {
  FakeAudio.all = [];
  vi.stubGlobal('Audio', FakeAudio);
  root = createRoot(document.body.appendChild(document.createElement('div')));
});
afterEach(() => {
  root.unmount();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test.each(['ended', 'error', 'pause'])(
  'a button plays its sound once at a time, and again after "%s"',
  async (end) => {
    flushSync(() => root.render(<AudioPlayButton src="/sea.mp3" />));
    const button = page.getByRole('button', { name: 'Listen' });
    await button.click();
    await button.click();
    expect(FakeAudio.all).toMatchObject([{ src: '/sea.mp3' }]);
    FakeAudio.all[0]?.tell(end);
    await button.click();
    expect(FakeAudio.all).toHaveLength(2);
  },
);

test('all recordings of a page are asked for at once, and one is heard at a time', async () => {
  const asked: unknown[] = [];
  const service = new ApolloLink(({ variables }) => {
    asked.push(variables.ids);
    return of({ data: { findAudios: variables.ids.map((id: string) => ({ source: `/${id}.mp3` })) } });
  });
  root.render(
    <ApolloProvider client={new ApolloClient({ cache: new InMemoryCache(), link: service })}>
      <AudioQueue>
        <AudioQueryComponent audioId="sea" autoPlay />
        <AudioQueryComponent audioId="sky" />
        <AudioQueryComponent audioId="sea" />
      </AudioQueue>
    </ApolloProvider>,
  );
  await vi.waitFor(() => expect(FakeAudio.all).toMatchObject([{ src: '/sea.mp3' }]));
  expect(asked).toEqual([['sea', 'sky']]);
  FakeAudio.all[0]?.tell('playing');
  expect(page.getByRole('button', { name: 'Stop' }).elements()).toHaveLength(1);
  await page.getByRole('button', { name: 'Listen' }).first().dblClick(); // is one press
  expect(page.getByRole('button', { name: 'Stop' }).elements()).toHaveLength(1);
  expect(FakeAudio.all[0]?.pause).toHaveBeenCalled();
  expect(FakeAudio.all).toMatchObject([{ src: '/sea.mp3' }, { src: '/sky.mp3' }]);
  FakeAudio.all[1]?.tell('ended');
  await expect.element(page.getByRole('button', { name: 'Stop' })).not.toBeInTheDocument();
});

const word = (
  <ClickToHearWord>
    <span>sea</span>
  </ClickToHearWord>
);
test.each([
  { what: 'a recording', heard: <AudioQueryComponent audioId="sea" />, presses: 1 },
  { what: 'a word', heard: word, presses: 2 },
])('a press asks again for $what, and tells if that fails too', async ({ heard, presses }) => {
  const audio = { source: '/sea.mp3' };
  const answer = of({ data: { findAudios: [audio], words: [{ id: 'sea', name: 'sea', audio }] } });
  const nothing = throwError(() => new Error('No network'));
  for (const second of [answer, nothing]) {
    const ask = vi.fn(() => second).mockReturnValueOnce(nothing);
    const client = new ApolloClient({ cache: new InMemoryCache(), link: new ApolloLink(ask) });
    root.render(
      <ApolloProvider key={String(second === answer)} client={client}>
        <App>
          <Modal onClickHome={() => {}}>{() => <AudioQueue>{heard}</AudioQueue>}</Modal>
        </App>
      </ApolloProvider>,
    );
    const thing = page.getByRole('button', { name: 'Listen' }).or(page.getByText('sea'));
    await vi.waitFor(() => expect(ask).toHaveBeenCalledTimes(2 - presses)); // a recording is asked for at once
    for (let press = 1; press <= presses; press += 1) {
      await thing.click();
      await vi.waitFor(() => expect(ask).toHaveBeenCalledTimes(press + 2 - presses));
    }
    if (second === answer) await vi.waitFor(() => expect(FakeAudio.all).toMatchObject([{ src: '/sea.mp3' }]));
    else await expect.element(page.getByText('We seem to have encountered an error.')).toBeVisible();
  }
});

test('a sound that does not load is tried again after 1, 2 and 3 seconds', () => {
  vi.useFakeTimers();
  flushSync(() => root.render(<SoundPlayer src="/sea.mp3" onEnd={() => {}} />));
  vi.advanceTimersByTime(0);
  const [sound] = FakeAudio.all as [FakeAudio];
  for (const seconds of [1, 2, 3]) {
    sound.play.mockClear();
    sound.tell('error');
    vi.advanceTimersByTime(seconds * 1000 - 1);
    expect(sound.play).not.toHaveBeenCalled();
    vi.advanceTimersByTime(1);
    expect(sound.play).toHaveBeenCalledTimes(1);
  }
});

test.each<[text: string, place: number, word: string]>([
  ["Cat's", 1, 'cat'],
  ['Then we’ll see', 10, "we'll"],
  ["'Go!' he said", 2, 'go'],
  ['The Sea.', 8, ''],
  ['The Sea.', 4, 'sea'],
  ['a  b', 2, ''],
])('in "%s", place %i is the word "%s"', (text, place, word) => {
  expect(wordAround(text, place)).toBe(word);
});

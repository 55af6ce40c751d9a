import type { Root } from 'react-dom/client';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { showPage } from '../../exercises/fixtures';
import { SpellTestPage } from './SpellTest';

const sounds: string[] = [];
class FakeAudio extends EventTarget {
  set src(address: string) {
    sounds.push(address);
  }
  play = async () => {};
  pause() {}
}

let root: Root | undefined;
beforeEach(() => {
  sounds.length = 0;
  vi.stubGlobal('Audio', FakeAudio);
});
afterEach(() => {
  root?.unmount();
  vi.unstubAllGlobals();
});

/** Each word with its sentence, whose words are named one by one where they are not simply its pieces. */
function showTest(...test: [name: string, sentence: string | null, names?: string[]][]) {
  const words = test.map(([name, text, names]) => ({
    id: `word-${name}`,
    name,
    audio: { source: `/${name}.mp3` },
    exampleSentence: text === null ? null : { text, words: idsOf(names ?? text.trim().split(' ')) },
  }));
  const shown = showPage(<SpellTestPage wordList={{ words }} />);
  root = shown.root;
  return shown.told;
}
const idsOf = (names: string[]) => names.map((name) => ({ id: `word-${name.replace(/\W/g, '')}` }));

const fields = () => page.getByRole('textbox').elements() as HTMLTextAreaElement[];

test('words are heard, written and marked with the keyboard alone', async () => {
  const told = showTest(['rain', 'We like rain!'], ['sea', 'The sea, the sea.'], ['sky', null]);
  await userEvent.keyboard('{Tab}'); // "Exit"
  await userEvent.keyboard('{Tab}{Enter} RAIN {Tab}{Enter}see{Tab}{Tab}{Tab}{Enter}sk y{Tab}');
  expect(sounds).toEqual(['/rain.mp3', '/sea.mp3', '/sky.mp3']);
  expect(fields().map(({ value }) => value)).toEqual([' RAIN ', 'see', 'see', 'sk y']);
  await userEvent.keyboard('{Enter>3/}'); // held down, it marks the test and leaves the marks on show
  expect(told).toEqual([
    ...['onQuestionStarted 1', 'onQuestionStarted 2'],
    ...['onQuestionPassed 0', 'onQuestionFailed 1', 'onQuestionFailed 2', 'onActivityCompleted'],
  ]);
  await expect.element(page.getByRole('status')).toHaveTextContent('1 of 3 words are right.');
  await userEvent.keyboard('{Tab}{Enter}');
  expect(fields().map(({ value }) => value)).toEqual(['rain', 'sea', 'sea', 'sky']);
  await new Promise((resolve) => setTimeout(resolve, 500)); // sooner, it would be a second press of "Submit"
  await userEvent.keyboard('{Shift>}{Tab}{/Shift}{Enter}');
  expect(told.at(-1)).toBe('onActivityReachedEnd');
});

test('Enter ends a word, speaks the next and begins it', async () => {
  showTest(['rain', 'We like rain!'], ['sea', 'By the sea.']);
  await page.getByRole('textbox').first().click();
  await userEvent.keyboard('rain{Enter}sea{Enter}');
  expect(fields().map(({ value }) => value)).toEqual(['rain', 'sea']);
  expect(sounds).toEqual(['/sea.mp3']);
});

test('the whole line that is written is in view, on a phone, too', async () => {
  await page.viewport(844, 390);
  showTest(...Array.from({ length: 9 }, (): [string, string] => ['rain', 'We like rain!']));
  await page.getByRole('textbox').first().click();
  const list = document.querySelector('.SpellTest-words') as HTMLElement;
  for (let word = 1; word < 9; word += 1) {
    await userEvent.keyboard('{Enter}');
    const line = document.activeElement?.closest('li') as HTMLElement;
    expect(line.getBoundingClientRect().bottom).toBeLessThan(list.getBoundingClientRect().bottom + 1);
  }
  await page.viewport(1280, 768);
});

test('the bar with "Submit" lies in nothing that scrolls: there Safari does not show it', () => {
  showTest(['rain', 'We like rain!']);
  const scrolling = [...document.querySelectorAll('*')].filter((each) =>
    ['auto', 'scroll'].includes(getComputedStyle(each).overflowY),
  );
  expect(scrolling.map((each) => each.querySelector('nav'))).toEqual([null]);
});

test.each<[sentence: string, shown: string, why: string, names?: string[]]>([
  ['Is it rain?', 'Is it ?', 'signs after the word stay'],
  [
    '"Rain.", he said.',
    ',. he said.',
    'commas come first, and nothing else of the piece shows',
    ['rain', 'he', 'said'],
  ],
  ['Red  rain', "Error: Sentence text length doesn't match words count", 'a blank too many', ['red', 'rain']],
])('"%s" reads "%s": %s', async (sentence, shown, _why, names) => {
  showTest(['rain', sentence, names]);
  const line = document.querySelector('.MultiChoiceStem')?.cloneNode(true) as HTMLElement;
  for (const answer of line.querySelectorAll('.SpellTest-answer')) answer.remove();
  expect(line.textContent?.trim()).toBe(shown);
  await page.getByRole('button', { name: 'Submit' }).click();
  await page.getByRole('button', { name: 'Submit anyway' }).click(); // the word has no answer yet
  await expect.element(page.getByRole('button', { name: 'Continue' })).toBeVisible();
});

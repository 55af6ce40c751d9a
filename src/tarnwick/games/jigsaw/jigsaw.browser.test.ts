import { afterEach, expect, test } from 'vitest';
import { startView } from '../../testing';
import { activityProps } from '../common/activity/fixtures';
import { REQUIRED_EXTRAS } from './assets';
import { playJigsaw } from './fixtures';
import { cutWord, deal } from './halves';
import jigsaw from './index';

let play: Awaited<ReturnType<typeof playJigsaw>>;
afterEach(() => play?.leave());

const FIVE = ['night', 'Star', "can't", 'cloud', 'to'];
const propsOf = (words: readonly string[], questionIndex = 0) =>
  activityProps({ words, questionIndex, extras: REQUIRED_EXTRAS });

const answers = () =>
  play.host.calls
    .filter(({ name }) => /^on(QuestionPassed|QuestionFailed|ActivityCompleted)/.test(name))
    .map(({ name, payload }) => [name, (payload as { answers?: string } | undefined)?.answers]);
const isOver = () => play.host.names().includes('onActivityReachedEnd');

test.each([
  { word: 'word', banned: [], start: 'wo', why: 'in the middle' },
  { word: 'cat', banned: ['at'], start: 'ca', why: 'elsewhere, where a half is banned' },
  { word: 'word', banned: ['rd', 'w'], start: 'wor', why: 'behind the middle at last' },
  { word: 'to', banned: ['o', 't'], start: 't', why: 'before the last letter, where every cut makes one' },
])('"$word" is cut $why', ({ word, banned, start }) => {
  expect(cutWord(word, banned)).toEqual({ start, end: word.slice(start.length) });
});

test.each([
  { words: ['a'.repeat(21)], complaint: 'Max word length for this game is 20 chars' },
  { words: ['cat', 'a'], complaint: 'Words must be two letters or longer' },
])('a word that no card can show fails the launch: $complaint', ({ words, complaint }) => {
  expect(() => startView(jigsaw, { props: propsOf(words) })).toThrow(complaint);
});

test('a single word is a board of its own', () => {
  expect(deal(propsOf(['cat']).wordGameContent, 7)).toMatchObject([{ board: 0 }]);
});

test.each([{ isPausedAlways: false }, { isPausedAlways: true }])(
  'five words are boards of three and two; resumed inside a board, its first word is listed (%o)',
  async (options) => {
    play = await playJigsaw({ props: propsOf(FIVE, 1), ...options });
    play.waitForTurn();
    expect(play.cards()).toHaveLength(6);
    expect(play.wholeWords()).toHaveLength(1);
    const first = play.answer(true);
    const slip = play.answer(false);
    const second = play.answer(true);
    const word = play.word();
    play.waitUntil(() => play.word() !== word);
    play.waitForTurn();
    expect(play.cards()).toHaveLength(4);
    expect(play.wholeWords()).toHaveLength(0);
    const third = play.answer(true);
    const wrong = [play.answer(false), play.answer(false)];
    play.waitUntil(isOver);
    expect(answers()).toEqual([
      ['onQuestionPassed', first],
      ['onQuestionFailed', slip],
      ['onQuestionPassed', third],
      ...wrong.map((answer) => ['onQuestionFailed', answer]),
      ['onActivityCompleted', undefined],
    ]);
    expect(second).not.toBe(slip);
  },
);

test('halves are dragged down or tapped; another one sends the first home, and Check comes with both', async () => {
  play = await playJigsaw({ props: propsOf(FIVE) });
  const { start, end } = play.pair(true);
  play.run(1); // they have popped up
  const place = (id: string) => ({ ...play.component(id, 'position').state });
  const home = place(start.id);
  const isCheckShown = () => {
    play.run(0.3);
    const tag = play.engine
      .getIDsOfFilteredEntities(['uiComponent', 'uiContainer'])
      .find((id) => play.component(id, 'uiComponent').state.tag === 'checkBtn');
    return play.component(tag ?? '', 'visible').state.visible;
  };

  play.drag(start.id, { x: 700, y: 400 });
  play.run(0.5);
  expect(place(start.id)).toMatchObject({ x: home.x, y: home.y });
  play.drag(start.id, { x: 900, y: 700 }); // anywhere below
  play.tap(end.id);
  expect(isCheckShown()).toBe(true);
  const other = play.cards().find(({ half, id }) => half === 'start' && id !== start.id);
  play.tap(other?.id ?? '');
  play.run(0.5);
  expect(place(start.id)).toMatchObject({ x: home.x, y: home.y });
  play.tap(other?.id ?? ''); // out of its place again
  expect(isCheckShown()).toBe(false);
  play.tap(start.id);
  play.check();
  play.run(0.1);
  expect(answers()).toEqual([['onQuestionPassed', start.letters + end.letters]]);
});

test('it can be played by keyboard', async () => {
  play = await playJigsaw({ props: propsOf(['night', 'cloud']) });
  const { start, end } = play.pair(true);
  for (const { letters } of [start, end]) play.enter(letters);
  play.run(0.3);
  play.enter('Check');
  expect(answers()).toEqual([['onQuestionPassed', start.letters + end.letters]]);
});

test('who does nothing hears the word again, and every fourth time what it begins or ends with', async () => {
  play = await playJigsaw({ props: propsOf(FIVE) });
  const { start } = play.pair(true);
  play.run(45);
  expect(play.spoken.slice(-3)).toEqual([
    'extraVocal_promptWhatDoes',
    expect.stringContaining('/words/'),
    'extraVocal_promptStartWith',
  ]);
  play.tap(start.id);
  play.run(45);
  expect(play.spoken).toContain('extraVocal_promptEndWith');
});

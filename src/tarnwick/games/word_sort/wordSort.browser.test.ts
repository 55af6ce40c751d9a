import { afterEach, expect, test } from 'vitest';
import { activityProps } from '../common/activity/fixtures';
import { REQUIRED_EXTRAS } from './assets';
import { playWordSort } from './fixtures';
import { deal } from './questions';

let play: Awaited<ReturnType<typeof playWordSort>>;
afterEach(() => play?.leave());

const AT_THE_RIGHT = { x: 900, y: 400 };
const AT_THE_LEFT = { x: 400, y: 700 };
const TEN = ['ant', 'Bee', "can't", 'cat', 'dog', 'eel', 'fox', 'goat', 'hen', 'ibis'];
const propsOf = (words: readonly string[], questionIndex = 0) =>
  activityProps({ words, questionIndex, extras: REQUIRED_EXTRAS });

const answers = () =>
  play.host.calls
    .filter(({ name }) => /^on(QuestionPassed|QuestionFailed|ActivityCompleted)/.test(name))
    .map(({ name, payload }) => [name, (payload as { answers?: string } | undefined)?.answers]);
const isOver = () => play.host.names().includes('onActivityReachedEnd');

test.each([
  { words: 1, boards: [1] },
  { words: 9, boards: [9] },
  { words: 10, boards: [5, 5] },
  { words: 30, boards: [8, 8, 8, 6] },
  { words: 73, boards: [9, 9, 9, 9, 9, 9, 9, 9, 1] },
])('$words words lie on boards of $boards', ({ words, boards }) => {
  const names = Array.from({ length: words }, (_, i) => `word${i}`);
  const dealt = deal(propsOf(names).wordGameContent, 7);
  expect(boards.map((_, board) => dealt.filter((word) => word.board === board).length)).toEqual(boards);
});

test.each([{ isPausedAlways: false }, { isPausedAlways: true }])(
  'ten words are two boards; resumed on the second, its first words lie in order already (%o)',
  async (options) => {
    play = await playWordSort({ props: propsOf(TEN, 7), ...options });
    const before = [];
    play.waitUntil(() => play.open().length === 3);
    expect(play.sorted()).toHaveLength(2);
    while (play.open().length > 0) {
      before.push(play.word());
      play.tap(play.cardWith(true).id);
      play.run(1);
    }
    expect(before).toHaveLength(3);
    expect(play.sorted()).toEqual(
      [...play.sorted()].sort((a, b) => (a.toLowerCase() < b.toLowerCase() ? -1 : 1)),
    );
    play.waitUntil(isOver);
    expect(answers()).toEqual([
      ...before.map((word) => ['onQuestionPassed', word]),
      ['onActivityCompleted', undefined],
    ]);
  },
);

test('from board to board: by tap and by drag, one after the other while the last still flies', async () => {
  play = await playWordSort({ props: propsOf(TEN) });
  for (let count = 0; count < TEN.length; count += 1) {
    const { id } = play.cardWith(true);
    if (count % 2) play.drag(id, AT_THE_RIGHT);
    else play.tap(id);
  }
  play.waitUntil(isOver);
  expect(answers().map(([name]) => name)).toEqual([
    ...TEN.map(() => 'onQuestionPassed'),
    'onActivityCompleted',
  ]);
});

test('a wrong card comes back; after the second one the right card goes by itself', async () => {
  play = await playWordSort({ props: propsOf(TEN) });
  const word = play.word();
  const one = play.cardWith(false);
  const home = { ...play.component(one.id, 'position').state };
  play.drag(one.id, AT_THE_RIGHT);
  expect(play.open()).toEqual([]);
  play.waitUntil(() => play.open().length === 5);
  expect(play.component(one.id, 'position').state.x).toBeCloseTo(home.x);
  expect(play.word()).toBe(word);
  const two = play.cardWith(false);
  play.run(19);
  play.tap(two.id);
  play.waitUntil(() => play.word() !== word);
  expect(play.spoken).toEqual([]); // no prompt speaks while it is red
  play.run(1);
  expect(play.sorted()).toEqual([word]);
  expect(answers()).toEqual([
    ['onQuestionFailed', one.word],
    ['onQuestionFailed', two.word],
  ]);
});

test('a card let go at the left flies home and counts for nothing', async () => {
  play = await playWordSort({ props: propsOf(TEN) });
  const { id } = play.cardWith(true);
  const home = { ...play.component(id, 'position').state };
  play.drag(id, AT_THE_LEFT);
  play.run(1);
  expect(play.component(id, 'position').state).toMatchObject({ x: home.x, y: home.y });
  expect(play.component(id, 'scale').state).toMatchObject({ x: 1, y: 1 });
  expect(answers()).toEqual([]);
});

test('it can be played by keyboard, and prompts in turn', async () => {
  play = await playWordSort({ props: propsOf(['ant', 'bee', 'cat']) });
  play.cardWith(true);
  play.run(65);
  const [first, next, after] = ['promptFirstWord', 'promptNextWord', 'promptAfterWord'].map(
    (name) => `extraVocal_${name}`,
  );
  expect(new Set(play.spoken)).toEqual(new Set([first]));
  play.enter('ant');
  play.run(45);
  expect(play.spoken.slice(-4)).toEqual(['/words/ant.mp3', next, after, '/words/ant.mp3']);
  for (const word of ['bee', 'cat']) play.enter(word);
  play.waitUntil(isOver);
});

test('words that differ in capitals or in a blank at the edge serve for each other, and the longest stays on its card', async () => {
  play = await playWordSort({ props: propsOf(['cat', 'Cat', 'cat ', 'a'.repeat(45)]) });
  play.cardWith(true);
  play.run(0.1);
  for (const { id } of play.open())
    expect(play.component(`${id}_word`, 'display').state.width).toBeLessThan(480);
  while (play.open().length > 0) {
    play.tap(play.cardWith(true).id);
    play.run(1);
  }
  play.waitUntil(isOver);
  expect(answers().filter(([name]) => name === 'onQuestionPassed')).toHaveLength(4);
});

import { afterEach, expect, test } from 'vitest';
import { activityProps, word } from '../common/activity/fixtures';
import { SPARKLE } from './assets';
import { cellsFor } from './board';
import { playMemoryGame } from './fixtures';

let play: Awaited<ReturnType<typeof playMemoryGame>>;
afterEach(() => play?.leave());

const answers = () =>
  play.host.calls
    .filter(({ name }) => /^on(Question|ActivityCompleted)/.test(name))
    .map(({ name, payload }) => [name, payload]);
const isOver = () => play.host.names().includes('onActivityReachedEnd');
const found = (question: number, name: string) => [
  'onQuestionPassed',
  { question, id: `id-${name}`, name, answers: name },
];

test.each([
  { cards: 4, rows: [4], why: 'one row' },
  { cards: 6, rows: [3, 3], why: 'even rows' },
  { cards: 10, rows: [3, 4, 3], why: 'the longer one in the middle' },
  { cards: 14, rows: [3, 4, 4, 3], why: 'likewise' },
  { cards: 16, rows: [4, 4, 4, 4], why: 'a full board' },
])('$cards cards lie in rows of $rows: $why', ({ cards, rows }) => {
  const cells = cellsFor(cards, { virtualWidth: 1280, virtualHeight: 768 });
  expect(rows.map((_, row) => cells.filter((cell) => cell.row === row).length)).toEqual(rows);
  for (const row of rows.keys()) {
    const places = cells.filter((cell) => cell.row === row).map(({ x }) => x);
    expect(Math.min(...places) + Math.max(...places) + 194).toBe(1280);
  }
});

test.each([{ isPausedAlways: false }, { isPausedAlways: true }])(
  'nine words are two boards, found in any order, and begun anew wherever the student left (%o)',
  async (options) => {
    const words = ['ant', 'bee', "can't", 'Dad', 'eel', 'fox', 'gnu', 'hen', 'ibis'];
    play = await playMemoryGame({ props: activityProps({ words, questionIndex: 5 }), ...options });
    const order = words.map((_, index) => {
      if (index === 3) play.turnTwo(false);
      play.waitToChoose();
      expect(play.open()).toHaveLength(2 * (index < 5 ? 5 - index : 9 - index));
      return play.turnTwo(true)[0].word;
    });
    play.waitUntil(isOver);
    expect([...order].sort()).toEqual([...words].sort());
    expect(answers()).toEqual([
      ...order.map((name, index) => found(index + 1, name)),
      ['onActivityCompleted', { score: 'myScore' }],
    ]);
  },
);

test('two cards that do not match turn back after a second; until then no other card turns', async () => {
  play = await playMemoryGame({ props: activityProps({ words: ['ant', 'bee', 'cat'] }) });
  const two = play.turnTwo(false);
  const sides = () => play.cards().filter(({ side }) => side === 'up').length;
  play.run(0.9);
  for (const { id } of play.cards()) play.tap(id);
  expect(sides()).toBe(2);
  play.run(0.2);
  expect(sides()).toBe(0);
  for (let taps = 0; taps < 3; taps += 1) play.tap(two[0].id);
  expect(sides()).toBe(1);
  expect(answers()).toEqual([]);
});

test('a card shows its picture or says its word, each time it turns; a word with neither stands there twice', async () => {
  const picture = { ...word('ant'), image: { source: '/assets/word_pictures/ant.webp' } };
  const mute = { ...word('cat'), audio: null };
  play = await playMemoryGame({ props: activityProps({ words: [picture, 'bee', mute] }) });
  play.waitToChoose();
  const partsOf = (name: string, part: string) =>
    play.cards().filter(({ id, word }) => word === name && play.engine.hasEntity(`${id}_front_${part}`));
  expect(['ant', 'bee', 'cat'].map((name) => partsOf(name, 'word').length)).toEqual([1, 1, 2]);
  const [speaking] = partsOf('bee', 'picture');
  const [silent] = partsOf('ant', 'picture');
  for (let times = 0; times < 2; times += 1) {
    for (const card of [speaking, silent]) play.tap(card?.id ?? '');
    play.run(1.5);
  }
  expect(play.spoken).toEqual(['/words/bee.mp3', '/words/bee.mp3']);
});

test('only a pair of which neither card had been seen is a lucky guess', async () => {
  play = await playMemoryGame({ props: activityProps({ words: ['ant', 'bee', 'cat'] }) });
  const sparkles = () => play.singleton('soundEffect').hasSoundBitWithAssetKey(SPARKLE);
  play.turnTwo(false);
  play.run(1.5);
  play.turnTwo(true); // with the first card of the wrong pair
  play.run(0.1);
  expect(sparkles()).toBe(false);
  play.turnTwo(true);
  play.run(0.1);
  play.turnTwo(true);
  play.run(0.1);
  expect(sparkles()).toBe(true);
});

test('a word that stands there twice, and the longest: any two of its cards are a pair', async () => {
  const longest = 'a'.repeat(60);
  play = await playMemoryGame({ props: activityProps({ words: ['sea', 'sea', longest] }) });
  play.waitToChoose();
  const [written] = play.cards().filter(({ word, clip }) => word === longest && !clip);
  expect(play.component(`${written?.id}_front_word`, 'display').state.width).toBeLessThan(183);
  for (let pairs = 0; pairs < 3; pairs += 1) play.turnTwo(true);
  play.waitUntil(isOver);
  expect(play.host.payloadsOf('onQuestionPassed')).toHaveLength(3);
});

test('it can be played by keyboard, and no name gives a card away', async () => {
  play = await playMemoryGame({ props: activityProps({ words: ['ant', 'bee', 'cat'] }) });
  const nameOf = ({ id }: { id: string }) => play.component(id, 'keyChoice').state.name;
  const two = play.findTwo(true);
  play.run(0.5);
  expect(play.choices().slice(0, 2)).toEqual(['Row 1, card 1', 'Row 1, card 2']);
  play.enter(nameOf(two[0]));
  expect(play.focused()).toBe(nameOf(two[0]));
  play.enter(nameOf(two[1]));
  expect(answers()).toEqual([found(1, two[0].word)]);
});

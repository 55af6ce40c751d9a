import { afterEach, expect, test } from 'vitest';
import { activityProps, word } from '../common/activity/fixtures';
import { REQUIRED_EXTRAS } from './assets';
import { playSentenceJumble } from './fixtures';
import { deal, piecesOf } from './sentences';
import { lettersOf } from './words';

let play: Awaited<ReturnType<typeof playSentenceJumble>>;
afterEach(() => play?.leave());

const BELOW = { x: 640, y: 650 };
const propsOf = (sentences: readonly string[], questionIndex = 0) =>
  activityProps({
    words: sentences.map((sentence, i) => word(`word${i}`, sentence)),
    questionIndex,
    extras: REQUIRED_EXTRAS,
  });
const answers = () =>
  play.host.calls
    .filter(({ name }) => /^on(QuestionPassed|QuestionFailed|ActivityCompleted)/.test(name))
    .map(({ name, payload }) => [name, (payload as { answers?: string } | undefined)?.answers]);
const isOver = () => play.host.names().includes('onActivityReachedEnd');

test.each([
  { text: 'I ran.', pieces: ['I', 'ran.'], why: 'signs stay with their words' },
  { text: 'Stop - now!', pieces: ['Stop -', 'now!'], why: 'a lone dash is no piece' },
  { text: 'I  ran ', pieces: ['I', 'ran'], why: 'nor is a double blank' },
  { text: '- Yes, sir', pieces: ['- Yes,', 'sir'], why: 'a sign before the first word goes with it' },
])('"$text" has the pieces $pieces: $why', ({ text, pieces }) => {
  expect(piecesOf({ id: '', text, words: [] }).map(({ full }) => full)).toEqual(pieces);
});

test('words of other sentences lie among them, but none that is like one of its own', () => {
  const content = propsOf(['The cat saw the dog.', 'A DOG ran.', 'Cat and cow sat.']).wordGameContent;
  for (const { pieces, bank } of deal(content, 7)) {
    expect(bank).toHaveLength(pieces.length + 3);
    const others = bank.filter((piece) => !pieces.includes(piece)).map(({ clean }) => clean.toLowerCase());
    expect(new Set([...others, ...pieces.map(({ clean }) => clean.toLowerCase())]).size).toBe(
      others.length + new Set(pieces.map(({ clean }) => clean.toLowerCase())).size,
    );
  }
  expect(deal(propsOf(['All alone.']).wordGameContent, 7)[0]?.bank).toHaveLength(2);
});

test.each([{ isPausedAlways: false }, { isPausedAlways: true }])(
  'a whole sentence is celebrated, and the next board comes (%o)',
  async (options) => {
    play = await playSentenceJumble({ props: propsOf(['I ran fast.', 'We swim.']), ...options });
    const first = play.questions.getSentence().pieces;
    for (let count = 0; count < first.length; count += 1) {
      const { id } = play.wordThat(true);
      if (count % 2) play.tap(id);
      else play.drag(id, BELOW);
    }
    const isCelebrated = () => play.engine.getIDsOfFilteredEntities('killOnParticleComplete').length > 1;
    play.waitUntil(() => play.built() === first.map(({ full }) => full).join(' ') && isCelebrated());
    play.run(1.8); // the green light has gone over all words
    const placed = play.words().filter(({ index }) => index >= 0);
    const colours = placed.map(({ id }) => play.component(lettersOf(id), 'tint').state.hex);
    expect(new Set(colours).size).toBe(1); // none keeps the green of its own mark
    play.waitUntil(() => play.questions.state.questionIndex === 1);
    expect(play.built()).toBe('');
    while (!isOver()) {
      if (play.open().length > 0) play.tap(play.wordThat(true).id);
      play.run(0.1);
    }
    expect(answers().map(([name]) => name)).toEqual([
      'onQuestionPassed',
      'onQuestionPassed',
      'onActivityCompleted',
    ]);
  },
);

test('after two wrong words the right one flies in by itself; the host hears nothing after the end', async () => {
  play = await playSentenceJumble({ props: propsOf(['I ran.', 'We swim.'], 1) });
  const [start, end] = play.questions.getSentence().pieces;
  const wrong = [];
  for (const piece of [start, end])
    for (let tries = 0; tries < 2; tries += 1) {
      play.waitUntil(() => play.expected() === piece?.clean);
      const { id, clean } = play.wordThat(false);
      const home = { ...play.component(id, 'position').state };
      play.drag(id, BELOW);
      wrong.push(clean);
      play.run(2.5);
      expect(play.component(id, 'position').state.x).toBeCloseTo(home.x, 0);
      if (tries > 0 && piece === start) expect(play.built()).toBe(start?.full);
    }
  play.waitUntil(isOver);
  expect(answers()).toEqual([
    ...wrong.slice(0, 3).map((answer) => ['onQuestionFailed', answer]),
    ['onActivityCompleted', undefined],
  ]);
});

test('two equal words serve for each other, each with the signs of its place', async () => {
  play = await playSentenceJumble({ props: propsOf(['No cat likes a cat.']) });
  const { pieces } = play.questions.getSentence();
  for (const piece of pieces) {
    play.wordThat(true);
    const equal = play.open().filter(({ clean }) => clean === piece.clean);
    play.tap(equal[piece.full === 'cat' ? equal.length - 1 : 0]?.id ?? '');
    play.run(1);
  }
  expect(play.built()).toBe('No cat likes a cat.');
  expect(answers()[0]?.[0]).toBe('onQuestionPassed');
});

test('a word let go above flies home; by keyboard words are chosen, too', async () => {
  play = await playSentenceJumble({ props: propsOf(['I ran.', 'We swim.']) });
  const { id } = play.wordThat(true);
  play.run(1);
  const home = { ...play.component(id, 'position').state };
  play.drag(id, { x: 900, y: 300 });
  play.run(1);
  expect(play.component(id, 'position').state.x).toBeCloseTo(home.x, 0);
  expect(play.built()).toBe('');
  play.enter(play.expected() ?? '');
  play.run(1);
  expect(play.built()).toBe(play.questions.getSentence().pieces[0]?.full);
});

test('the longest sentence stays in its boxes', async () => {
  const long = Array.from({ length: 70 }, (_, i) => `wonderful${i}`).join(' ');
  play = await playSentenceJumble({ props: propsOf([`${long}.`]) });
  play.wordThat(true);
  play.run(2);
  for (const { id } of play.words()) {
    const { x, y, width, height } = play.component(lettersOf(id), 'display').state;
    expect(x + width).toBeLessThan(1124);
    expect(y + height).toBeLessThan(446);
  }
});

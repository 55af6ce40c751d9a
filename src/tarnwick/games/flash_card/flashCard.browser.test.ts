import { afterEach, describe, expect, test } from 'vitest';
import { activityProps, word } from '../common/activity/fixtures';
import { typedAnswerTags as tags } from '../common/typed_answer';
import { playWithPauses } from '../common/typed_answer/fixtures';
import { playFlashCard } from './fixtures';

let play: Awaited<ReturnType<typeof playFlashCard>>;
afterEach(() => play?.leave());

const toldSince = (name: string) => {
  const { calls } = play.host;
  return calls.slice(calls.findIndex((call) => call.name === name));
};

test('a game from start to end tells the host everything in order', async () => {
  play = await playFlashCard(activityProps({ words: ['cat', 'Dog'] }));
  play.skipIntro();
  play.run(0.1);
  const first = play.word();
  const second = first === 'cat' ? 'Dog' : 'cat';
  play.answer(` ${first.toUpperCase()} `);
  play.answer('dgo');
  play.run(5);

  expect(toldSince('onActivityReady')).toEqual([
    { name: 'onActivityReady' },
    { name: 'onActivityStarted', payload: { seed: 7 } },
    { name: 'onQuestionStarted', payload: { question: 1, id: `id-${first}`, name: first } },
    {
      name: 'onQuestionPassed',
      payload: { question: 1, id: `id-${first}`, name: first, answers: first.toUpperCase() },
    },
    { name: 'onQuestionStarted', payload: { question: 2, id: `id-${second}`, name: second } },
    { name: 'onQuestionFailed', payload: { question: 2, id: `id-${second}`, name: second, answers: 'dgo' } },
    { name: 'onActivityCompleted', payload: { score: 'myScore' } },
    { name: 'onActivityReachedEnd' },
  ]);
});

test('a long word can be typed, and its correction stays in its panel', async () => {
  const word = 'supercalifragilisticexpialidocious';
  play = await playFlashCard(activityProps({ words: [word] }));
  play.skipIntro();
  play.waitToWrite();
  expect(document.querySelector('input')?.maxLength).toBeGreaterThan(word.length);
  play.run(0.5);
  play.type(`${word}sss`);
  play.run(0.1);
  play.key('Enter');
  play.run(1);
  const endOf = (id: string) => {
    const { x, width } = play.component(id, 'display').state;
    return x + width;
  };
  for (const [text, panel] of [
    [`${tags.enteredText}_text`, `${tags.inputBacking}_rightEnd`],
    [`${tags.feedback}_text`, `${tags.feedback}_rightEnd`],
  ] as const)
    expect(endOf(text), text).toBeLessThan(endOf(panel));
});

describe('pauses change nothing', () => {
  test('after every frame', async () => {
    const unpaused = await playWithPauses(playFlashCard, ['cat', 'dog'], () => false);
    expect(unpaused.heard.told.at(-1)).toEqual({ name: 'onActivityReachedEnd' });
    const paused = await playWithPauses(playFlashCard, ['cat', 'dog'], () => true);
    expect(paused.heard).toEqual(unpaused.heard);
  });

  test('now and then, at any moment', async () => {
    const words = Array.from({ length: 20 }, (_, number) => `word ${number}`);
    const unpaused = await playWithPauses(playFlashCard, words, () => false);
    const distance = unpaused.frames / 40;
    const moments = Array.from({ length: 40 }, (_, i) => Math.ceil((i + Math.random()) * distance));
    const paused = await playWithPauses(playFlashCard, words, (frame) => moments.includes(frame));
    expect(paused.heard, `paused after the frames ${moments}`).toEqual(unpaused.heard);
  });
});

test('the word is spoken before it is covered, and again with its sentence for a child who waits', async () => {
  play = await playFlashCard(activityProps({ words: ['ship'] }));
  play.skipIntro();
  play.waitToWrite();
  play.run(10.2);
  expect(play.spoken).toEqual([
    '/words/ship.mp3',
    '/words/ship.mp3',
    'extraVocal_asIn',
    '/sentences/I.mp3',
    '/sentences/like.mp3',
    '/sentences/ship..mp3',
  ]);
});

describe('a resumed activity', () => {
  test.each([
    { questionIndex: 1, question: 2, why: 'goes on where it stopped' },
    { questionIndex: 9, question: 3, why: 'past the end it asks the last word' },
    { questionIndex: null, question: 1, why: 'a host that knows no place starts at the first' },
  ])('$questionIndex: $why', async ({ questionIndex, question }) => {
    const words = ['one', 'two', 'three'];
    play = await playFlashCard(activityProps({ words, questionIndex }));
    play.skipIntro();
    play.run(0.1);
    expect(play.host.payloadsOf('onQuestionStarted')).toEqual([expect.objectContaining({ question })]);
    expect(play.fetched.filter((url) => url.startsWith('/words/'))).toHaveLength(words.length - question + 1);
  });
});

test.each([
  { why: 'no sentence', one: { ...word('sun'), exampleSentence: null } },
  {
    why: 'a silent word in the sentence',
    one: {
      ...word('sun'),
      exampleSentence: { id: 's', text: 'The sun', words: [{ id: 'x', name: 'The', audio: null }] },
    },
  },
])('with $why the word is heard alone', async ({ one }) => {
  play = await playFlashCard(activityProps({ words: [one] }));
  play.skipIntro();
  play.waitToWrite();
  play.run(10.2);
  expect(play.spoken).toEqual(['/words/sun.mp3', '/words/sun.mp3']);
});

test.each([
  [activityProps({ words: [] }), 'Can not set current question'],
  [activityProps({ words: ['a'], extraVocals: [] }), 'Missing asset for: intro'],
  [
    { ...activityProps({ words: ['a'] }), activityMetadata: { title: '' } },
    'activity title has not been passed in!',
  ],
])('content that cannot be played fails the launch', async (props, complaint) => {
  await expect(playFlashCard(props)).rejects.toThrow(complaint);
});

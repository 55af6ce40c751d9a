import { afterEach, expect, test } from 'vitest';
import { activityProps } from '../common/activity/fixtures';
import { createPauses } from '../common/word_choice/fixtures';
import { playStaticWords } from './fixtures';

let play: Awaited<ReturnType<typeof playStaticWords>>;
afterEach(() => play?.leave());

const TWELVE = ['ant', 'bee', 'cat', 'dog', 'eel', 'fox', 'gnu', 'hen', 'ibis', 'jay', 'koi', 'lynx'];
const ELEVEN = TWELVE.slice(0, 11);

test('twelve words with slips: every wrong tap is heard once, a pass only without a slip', async () => {
  play = await playStaticWords(activityProps({ words: TWELVE }));
  play.chooseAll({ 1: 1, 6: 2, 7: 1, 12: 1 });
  expect(play.answers()).toEqual([
    '1 failed',
    ...['2 passed', '3 passed', '4 passed', '5 passed'],
    ...['6 failed', '6 failed', '7 failed'],
    ...['8 passed', '9 passed', '10 passed', '11 passed'],
    '12 failed',
  ]);
  expect(play.host.names().slice(-2)).toEqual(['onActivityCompleted', 'onActivityReachedEnd']);
});

test('a pause while the first board walks off holds them all, and the next board comes after it', async () => {
  play = await playStaticWords(activityProps({ words: ELEVEN }));
  play.waitToChoose();
  const first = play.choices().map(({ id }) => id);
  expect(first).toHaveLength(6);
  for (let found = 0; found < 6; found += 1) play.choose(true);
  play.waitUntil(() => play.game.state.crabState === 'waitForBoardCleanupComplete');
  play.run(0.1);
  const places = () => first.map((id) => play.component(id, 'position').state.x);
  play.tap('pauseBtn');
  play.run(0.1);
  const held = places();
  play.run(3);
  expect(places()).toEqual(held);
  play.tap('pauseMenuContinueBtn');
  play.waitToChoose();
  expect(play.choices().map(({ word }) => word)).toEqual(
    expect.arrayContaining(play.questions.getWordsForThisBoard().map(({ name }) => name)),
  );
  expect(play.choices()).toHaveLength(5);
  expect(first.some((id) => play.engine.hasEntity(id))).toBe(false);
  play.chooseAll();
  expect(play.answers()).toHaveLength(11);
});

test('paused after every frame, it is the same game', async () => {
  const pauses = createPauses();
  const props = activityProps({ words: ELEVEN, questionIndex: 4 });
  play = await playStaticWords(props, { frameRate: 15, afterFrame: pauses.afterFrame });
  pauses.begin(play);
  play.chooseAll({ 6: 1 });
  expect(play.answers()).toEqual([
    '5 passed',
    '6 failed',
    '7 passed',
    '8 passed',
    '9 passed',
    '10 passed',
    '11 passed',
  ]);
  expect(play.host.names().at(-1)).toBe('onActivityReachedEnd');
});

test('a word that has been found stays on the beach, and is wrong from then on', async () => {
  play = await playStaticWords(activityProps({ words: ELEVEN, questionIndex: 0 }));
  const found = play.choose(true);
  play.waitToChoose();
  play.tap(play.choices().find(({ word }) => word === found)?.id ?? '');
  play.run(0.1);
  expect(play.host.payloadsOf('onQuestionFailed')).toEqual([
    expect.objectContaining({ question: 2, answers: found }),
  ]);
});

test('a wrong tap cuts the word short, and the speaker can be asked for it', async () => {
  play = await playStaticWords(activityProps({ words: ['ant', 'bee', 'cat'] }), { soundSeconds: 3 });
  play.choose(false);
  play.waitToChoose();
  const { length } = play.spoken;
  play.enter('Listen');
  expect(play.spoken.slice(length)).toEqual([`/words/${play.word()}.mp3`]);
});

test('it can be played by keyboard, and the word heard again', async () => {
  play = await playStaticWords(activityProps({ words: ['ant', 'bee', 'cat'] }));
  play.waitToChoose();
  play.run(1);
  const word = play.word();
  play.spoken.length = 0;
  play.enter('Listen');
  expect(play.spoken).toEqual([`/words/${word}.mp3`]);
  play.enter(word);
  expect(play.answers()).toEqual(['1 passed']);
  play.run(2);
  expect(play.focused()).toBe(word);
});

test.each([
  { words: ['whale'], why: 'a single word' },
  { words: ['fish', 'fish', 'Fish', "can't"], why: 'the same word twice, capitals, an apostrophe' },
  { words: ['a', 'x'.repeat(40)], why: 'a word that no card is made for' },
])('it bears $why', async ({ words }) => {
  play = await playStaticWords(activityProps({ words }));
  play.chooseAll();
  expect(play.answers()).toEqual(words.map((_, index) => `${index + 1} passed`));
  expect(play.host.names().at(-1)).toBe('onActivityReachedEnd');
});

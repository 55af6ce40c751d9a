import { afterEach, expect, test } from 'vitest';
import { createPauses } from '../common/word_choice/fixtures';
import { playAlphabeticalOrder, propsFor } from './fixtures';

let play: Awaited<ReturnType<typeof playAlphabeticalOrder>>;
afterEach(() => play?.leave());

const TWELVE = ['lynx', 'bee', 'cat', 'dog', 'eel', 'fox', 'gnu', 'hen', 'ibis', 'jay', 'koi', 'ant'];
const asked = () =>
  play.host.payloadsOf('onQuestionStarted').map((payload) => (payload as { name: string }).name);
const idOf = (name: string) => play.choices().find(({ word }) => word === name)?.id ?? '';

test('twelve words with slips: every wrong tap is heard once, a pass only without a slip', async () => {
  play = await playAlphabeticalOrder(propsFor(TWELVE));
  play.chooseAll({ 2: 1, 4: 3, 8: 1 });
  expect(play.answers()).toEqual([
    ...['1 passed', '2 failed', '3 passed'],
    ...['4 failed', '4 failed', '4 failed'],
    ...['5 passed', '6 passed', '7 passed', '8 failed'],
    ...['9 passed', '10 passed', '11 passed', '12 passed'],
  ]);
  expect(asked().slice(0, 6)).toEqual(asked().slice(0, 6).sort());
  expect(asked().slice(6)).toEqual(asked().slice(6).sort());
  expect(play.host.names().slice(-2)).toEqual(['onActivityCompleted', 'onActivityReachedEnd']);
});

test('paused after every frame, it is the same game; it goes on in the middle of a board', async () => {
  const pauses = createPauses();
  play = await playAlphabeticalOrder(propsFor(['cat', 'ant', 'bee'], { questionIndex: 1 }), {
    frameRate: 15,
    afterFrame: pauses.afterFrame,
  });
  pauses.begin(play);
  play.waitToChoose();
  expect(play.choices().map(({ word }) => word)).toEqual(['bee', 'cat']);
  play.chooseAll({ 3: 0 });
  expect(play.answers()).toEqual(['2 passed', '3 passed']);
  expect(play.host.names().at(-1)).toBe('onActivityReachedEnd');
});

test('a child who waits is told what to look for', async () => {
  play = await playAlphabeticalOrder(propsFor(['cat', 'ant', 'bee'], { questionIndex: 1 }));
  play.waitToChoose();
  play.run(61);
  expect(play.spoken).toEqual([
    'extraVocal_promptNextWord',
    ...['extraVocal_promptAfterWord', '/words/ant.mp3'],
    'extraVocal_promptNextWord',
  ]);
  play.leave();
  play = await playAlphabeticalOrder(propsFor(['cat', 'ant', 'bee']), { soundSeconds: 3 });
  play.waitToChoose();
  play.run(41); // counted from the beginning of the first
  expect(play.spoken).toEqual(['extraVocal_promptFirstWord', 'extraVocal_promptFirstWord']);
});

test('a thrown parachute flies on, stays on the stage and slows down; throwing is no answer', async () => {
  play = await playAlphabeticalOrder(propsFor(['cat', 'ant', 'bee']));
  play.waitToChoose();
  const id = idOf('bee');
  const { position, movement } = {
    position: play.component(id, 'position'),
    movement: play.component(id, 'movement'),
  };
  position.move({ x: 500, y: 300 });
  play.run(0.05);
  play.drag(id, { x: 900, y: 400 });
  const { x } = position.state;
  play.run(0.2);
  expect(position.state.x).toBeGreaterThan(x + 50);
  for (let tenths = 0; tenths < 100; tenths += 1) {
    play.run(0.1);
    const { x, y } = position.state;
    expect(x >= 0 && x <= 1280 - 233 && y >= 0 && y <= 768 - 183).toBe(true);
  }
  expect(Math.hypot(movement.state.xVeloc, movement.state.yVeloc)).toBeLessThan(2.2);
  expect(play.answers()).toEqual([]);
});

test('by keyboard: the focus stays with its word, and Enter chooses it', async () => {
  play = await playAlphabeticalOrder(propsFor(['cat', 'ant', 'bee']));
  play.waitToChoose();
  play.run(0.1);
  play.focus('ant');
  play.run(20);
  expect(play.focused()).toBe('ant');
  play.enter('ant');
  expect(play.answers()).toEqual(['1 passed']);
});

test.each([
  { words: ['whale'], why: 'a single word' },
  { words: ['fish', 'fish', 'Fish', "can't"], why: 'the same word twice, capitals, an apostrophe' },
])('it bears $why', async ({ words }) => {
  play = await playAlphabeticalOrder(propsFor(words));
  play.chooseAll();
  expect(play.answers()).toEqual(words.map((_, index) => `${index + 1} passed`));
  expect(play.host.names().at(-1)).toBe('onActivityReachedEnd');
});

test('a word that no parachute can carry fails the launch, not the game', async () => {
  const long = 'x'.repeat(31);
  await expect(playAlphabeticalOrder(propsFor(['ant', 'bee', long]))).rejects.toThrow(
    `Max word length for this game is 30 chars. Word: '${long}'`,
  );
});

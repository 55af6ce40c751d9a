import { afterEach, expect, test } from 'vitest';
import { activityProps, word } from '../common/activity/fixtures';
import { playWordInSentence } from './fixtures';

let play: Awaited<ReturnType<typeof playWordInSentence>>;
afterEach(() => play?.leave());

const BESIDE = { x: 640, y: 250 };
const props = (questionIndex = 0) =>
  activityProps({
    words: [word('fish', 'The bear has a fish.'), word('moon', 'We flew to the moon and back.')],
    questionIndex,
  });
const told = () =>
  play.host.calls.map(({ name, payload }) => [name, (payload as { answers?: string } | undefined)?.answers]);

test.each([{ isPausedAlways: false }, { isPausedAlways: true }])(
  'dropped beside, then in its place, and read aloud (paused after every frame: $isPausedAlways)',
  async ({ isPausedAlways }) => {
    play = await playWordInSentence({ props: props(1), isPausedAlways });
    play.waitForCard();
    const last = play.word();
    const place = play.pieces().find(({ piece }) => piece.startsWith(last))?.piece ?? '';
    play.drop(BESIDE);
    play.drop(BESIDE);
    play.drop(place);
    play.spoken.length = 0;
    play.waitUntil(() => play.host.names().includes('onExit'));
    expect(told()).toEqual([
      ['onPreloaderReady', undefined],
      ['onActivityReady', undefined],
      ['onActivityStarted', undefined],
      ['onQuestionStarted', undefined],
      ['onQuestionFailed', 'MissedDropTarget'],
      ['onQuestionFailed', 'MissedDropTarget'],
      ['onQuestionPassed', last],
      ['onActivityCompleted', undefined],
      ['onExit', undefined],
    ]);
    const sentence = last === 'fish' ? 'The bear has a fish.' : 'We flew to the moon and back.';
    expect(play.spoken).toEqual(sentence.split(' ').map((piece) => `/sentences/${piece}.mp3`));
  },
  30_000,
);

test('the card is taken in the very frame in which it pulses, and goes home from beside the sentence', async () => {
  play = await playWordInSentence({ props: props() });
  play.waitForCard();
  play.run(1);
  const home = { ...play.placeOfCard() };
  play.press(play.CARD);
  play.game.state.vocalState = 'hearWord';
  play.moveTo(BESIDE);
  play.moveTo(BESIDE);
  expect(play.placeOfCard()).not.toMatchObject(home);
  play.release(BESIDE);
  play.run(0.1);
  expect(play.placeOfCard()).toMatchObject(home);
  expect(play.host.names().at(-1)).toBe('onQuestionFailed');
});

test('by keyboard the card is put back without an answer, then in its place, and the reading is skipped', async () => {
  play = await playWordInSentence({ props: props() });
  play.waitForCard();
  play.run(2);
  const first = play.word();
  const place = play.pieces().find(({ piece }) => piece.startsWith(first))?.piece ?? '';
  play.enter(first);
  expect(play.choices()).toEqual([place]);
  play.key('Escape');
  play.run(0.1);
  expect(play.host.names().at(-1)).toBe('onQuestionStarted');
  play.enter(first);
  play.run(1); // it has been heard
  play.enter(place);
  expect(play.host.names().at(-1)).toBe('onQuestionPassed');
  play.run(0.1);
  expect(play.game.state.promptState).toBe('sleep'); // the card is gone
  play.waitUntil(() => play.choices().includes('Skip'));
  play.spoken.length = 0;
  play.enter('Skip');
  play.waitForCard();
  expect(play.word()).not.toBe(first);
  expect(play.spoken).toEqual([`/words/${play.word()}.mp3`]);
});

test('a word without a sentence is left out, and one that its sentence lacks goes anywhere in it', async () => {
  const words = [word('ice cream', 'It melts in the sun.'), { ...word('bee'), exampleSentence: null }];
  play = await playWordInSentence({ props: activityProps({ words }) });
  play.drop('melts');
  expect(told().slice(-2)).toEqual([
    ['onQuestionPassed', 'ice cream'],
    ['onActivityCompleted', undefined],
  ]);
});

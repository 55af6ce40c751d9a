import { afterEach, expect, test } from 'vitest';
import { VOCAL_ON_ITS_WAY } from '../../core/assets/assetDescriptors';
import { activityProps } from '../common/activity/fixtures';
import { MOUTH, playFeeding } from './fixtures';

let play: Awaited<ReturnType<typeof playFeeding>>;
afterEach(() => play?.leave());

const BESIDE = { x: 1150, y: 250 };
const words = ['ant', "can't", 'cat', 'Dog'];

const calls = () =>
  play.host.calls
    .filter(({ name }) => /^on(Question|ActivityCompleted|ActivityReachedEnd)/.test(name))
    .map(({ name, payload }) => [name, (payload as { answers?: string } | undefined)?.answers]);

test.each([{ isPausedAlways: false }, { isPausedAlways: true }])(
  'right at once, right after a slip, and shown after two: the host hears each answer (%o)',
  async (options) => {
    play = await playFeeding(activityProps({ words, questionIndex: 1 }), options);
    const first = play.tapCard(true);
    const slip = play.dragCard(false);
    const second = play.dragCard(true);
    const one = play.tapCard(false);
    expect(play.cards()).toEqual([]); // nothing can be fed while it eats
    const two = play.tapCard(false);
    expect(new Set([first, second, play.word()]).size).toBe(3);
    expect(one).not.toBe(two);
    play.waitUntil(() => play.host.names().includes('onActivityReachedEnd'));
    expect(calls()).toEqual([
      ['onQuestionStarted', undefined],
      ['onQuestionPassed', first],
      ['onQuestionStarted', undefined],
      ['onQuestionFailed', slip],
      ['onQuestionStarted', undefined],
      ['onQuestionFailed', one],
      ['onQuestionFailed', two],
      ['onActivityCompleted', undefined],
      ['onActivityReachedEnd', undefined],
    ]);
  },
);

test('the mouth opens for a card that comes near, and a card let go elsewhere flies home', async () => {
  play = await playFeeding(activityProps({ words }));
  const { id } = play.cardWith(true);
  const place = () => play.component(id, 'position').state;
  const home = { ...place() };
  play.press(id);
  play.moveTo(BESIDE);
  play.run(0.1);
  expect(play.move()).toBe('breathe');
  play.moveTo(MOUTH);
  play.run(0.3);
  expect(play.move()).toBe('open');
  play.moveTo(BESIDE);
  play.run(0.1);
  expect(play.move()).toBe('close');
  play.moveTo(MOUTH); // a mouth that is half shut opens again
  play.run(2);
  expect(play.move()).toBe('open');
  play.moveTo(BESIDE);
  play.release(BESIDE);
  play.run(2);
  expect(play.move()).toBe('breathe');
  expect(place()).toMatchObject({ x: home.x, y: home.y });
  expect(calls()).toHaveLength(1);
});

test('a finger that the system takes away feeds nothing', async () => {
  play = await playFeeding(activityProps({ words }));
  play.press(play.cardWith(true).id);
  play.moveTo(MOUTH);
  play.run(0.1);
  const cancelled = new PointerEvent('pointercancel', { pointerId: 1, bubbles: true });
  play.tarnwick.meta.canvasDiv?.dispatchEvent(cancelled);
  play.run(1);
  expect(play.cards()).toHaveLength(4);
  expect(calls()).toHaveLength(1);
});

test('the second word, too, swells while it is heard, however late its clip comes', async () => {
  play = await playFeeding(activityProps({ words }));
  play.tapCard(true);
  const { vocal } = play.singleton('assets').state;
  const clips = { ...vocal };
  for (const clip of Object.keys(clips)) vocal[clip] = VOCAL_ON_ITS_WAY;
  play.waitUntil(() => play.engine.getIDsOfFilteredEntities('fwmBubbleText').length > 0);
  const [word = ''] = play.engine.getIDsOfFilteredEntities('fwmBubbleText');
  const size = () => play.component(word, 'scale').state.x;
  play.run(1);
  expect(size()).toBe(1);
  Object.assign(vocal, clips);
  play.run(0.5);
  expect(size()).toBeGreaterThan(1.1);
});

test('it can be played by keyboard', async () => {
  play = await playFeeding(activityProps({ words }));
  play.waitForCards();
  play.run(0.1);
  const word = play.word();
  expect(play.choices()).toEqual(expect.arrayContaining(words));
  play.enter(word);
  expect(calls().at(-1)).toEqual(['onQuestionPassed', word]);
});

test('left alone it repeats its wish, falls asleep and snores, until somebody takes a card', async () => {
  play = await playFeeding(activityProps({ words }));
  play.waitForCards();
  const { length } = play.spoken;
  play.run(22);
  expect(play.spoken.slice(length)).toEqual([`/words/${play.word()}.mp3`, `/words/${play.word()}.mp3`]);
  play.run(50);
  expect(play.move()).toBe('snore');
  const snore = () => play.singleton('soundEffect').get('snore');
  expect(snore()).toMatchObject({ volume: 0.4, loopForever: true });
  play.press(play.cardWith(true).id);
  play.moveTo(BESIDE);
  play.run(0.1);
  expect(play.move()).toBe('breathe');
  expect(snore()).toBeUndefined();
});

test.each([
  { words: ['ant'], shown: 1 },
  { words: ['ant', 'incomprehensible'], shown: 2 },
  { words: [' ant ', 'ant', 'bee'], shown: 2 },
])('$words: $shown cards, and it ends', async ({ words, shown }) => {
  play = await playFeeding(activityProps({ words }));
  for (const _ of words) {
    play.waitForCards();
    expect(play.cards()).toHaveLength(shown);
    play.tapCard(true);
  }
  play.waitUntil(() => play.host.names().includes('onActivityReachedEnd'));
  expect(play.host.names().filter((name) => name === 'onQuestionPassed')).toHaveLength(words.length);
});

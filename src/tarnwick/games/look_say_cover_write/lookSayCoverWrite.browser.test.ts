import { afterEach, expect, test } from 'vitest';
import { activityProps } from '../common/activity/fixtures';
import { playWithPauses } from '../common/typed_answer/fixtures';
import { playLookSayCoverWrite } from './fixtures';

let play: Awaited<ReturnType<typeof playLookSayCoverWrite>>;
afterEach(() => play?.leave());

/** What it began last; other moves may follow by themselves. */
const move = () => play.component('lampFish', 'spine').getAnimNamesForTrack()[0];

test('the fish does what the child is to do, and the host hears how it went', async () => {
  play = await playLookSayCoverWrite(
    activityProps({ words: ['cat', 'dog', 'sea'], questionIndex: 1, numCorrect: 1 }),
  );
  const seen: (string | undefined)[] = [];
  play.skipIntro();
  play.waitUntil(() => {
    if (move() !== seen.at(-1)) seen.push(move());
    return seen.at(-1) === 'uncover';
  });
  expect(seen).toEqual(['idle', 'look', 'say', 'cover', 'uncover']);

  const second = play.word();
  play.mark(second);
  play.run(0.5);
  expect(move()).toBe('right');
  play.key('Enter');
  play.run(0.1);
  const third = play.word();
  play.mark('x');
  play.run(0.1);
  play.key('Enter'); // twice, as children press: what was wrong still shows
  play.run(0.4);
  expect(move()).toBe('wrong');
  play.key('Enter');
  play.run(3);

  const question = (number: number, name: string) => ({ question: number, id: `id-${name}`, name });
  const { calls } = play.host;
  expect(calls.slice(calls.findIndex(({ name }) => name === 'onActivityStarted') + 1)).toEqual([
    { name: 'onQuestionStarted', payload: question(2, second) },
    { name: 'onQuestionPassed', payload: { ...question(2, second), answers: second } },
    { name: 'onQuestionStarted', payload: question(3, third) },
    { name: 'onQuestionFailed', payload: { ...question(3, third), answers: 'x' } },
    { name: 'onActivityCompleted', payload: { score: 'myScore' } },
    { name: 'onActivityReachedEnd' },
  ]);
});

test('pauses change nothing', async () => {
  const words = ['cat', 'dog'];
  const unpaused = await playWithPauses(playLookSayCoverWrite, words, () => false);
  expect(unpaused.heard.told.at(-1)).toEqual({ name: 'onActivityReachedEnd' });
  const paused = await playWithPauses(playLookSayCoverWrite, words, () => true);
  expect(paused.heard).toEqual(unpaused.heard);
});

import { afterEach, expect, test } from 'vitest';
import { activityProps, launchActivity } from '../common/activity/fixtures';
import { letterIn, rowOf, spell } from '../common/letter_slots/fixtures';
import wordStones from './index';

const launch = (words: string[], options = {}) =>
  launchActivity(wordStones, 'wbw', { props: activityProps({ words }), soundSeconds: 0.3, ...options });
let play: Awaited<ReturnType<typeof launch>>;
afterEach(() => play?.leave());

const waitForWord = () => {
  play.waitUntil(() => play.game.state.userInputState === 'waitForCheckBtnClick');
  play.run(0.5); // the instruction has gone
};
const told = () =>
  play.host.calls
    .filter(({ name }) => /^onQuestion(Passed|Failed)|^onActivity(Completed|ReachedEnd)/.test(name))
    .map(({ name, payload }) => [name, (payload as { answers?: string } | undefined)?.answers]);
const heights = () =>
  play.engine
    .getIDsOfFilteredEntities('slotLetter')
    .map((id) => Math.round(play.component(id, 'position').state.y));

test.each([{ isPausedAlways: false }, { isPausedAlways: true }])(
  'each word has one try, and above a wrong one stands the right one (%o)',
  async (options) => {
    const words = ['river', "can't", 'ice cream', 'imagination', 'Bob']; // nobody carves a blank
    play = await launch(words, options);
    const expected: unknown[] = [];
    for (let i = 0; i < 4; i += 1) {
      waitForWord();
      const word = play.word();
      const isRight = word !== "can't";
      const answer = isRight ? word : "t'nac";
      if (word === 'imagination') {
        expect(Math.max(...heights().slice(0, 6))).toBeLessThan(Math.min(...heights().slice(6)));
        expect(heights()).toHaveLength(11);
      }
      spell(play, answer);
      play.run(0.1);
      play.key('Enter');
      play.run(0.3);
      expected.push([isRight ? 'onQuestionPassed' : 'onQuestionFailed', answer]);
      expect(play.engine.getIDsOfFilteredEntities('rightWordLetter')).toHaveLength(isRight ? 0 : 5);
      play.waitUntil(() => play.game.state.userInputState === 'waitForContinueBtnClick');
      play.run(0.3); // the button has grown
      play.tap('continueBtn');
    }
    play.waitUntil(() => play.host.names().includes('onActivityReachedEnd'));
    expect(told()).toEqual([
      ...expected,
      ['onActivityCompleted', undefined],
      ['onActivityReachedEnd', undefined],
    ]);
  },
);

test('a stone that is let go above the frogs goes back to where it lay, and a press begins the word anew', async () => {
  play = await launch(['river'], { soundSeconds: 1 });
  waitForWord();
  const stone = letterIn(play, 'v');
  const home = { ...play.component(stone, 'position').state };
  play.drag(stone, { x: 640, y: 400 });
  play.run(0.5);
  expect(rowOf(play)).toBe('..v..');
  play.drag(stone, { x: 900, y: 250 });
  play.run(0.5);
  expect(rowOf(play)).toBe('.....');
  expect(play.component(stone, 'position').state).toMatchObject({ x: home.x, y: home.y });
  const { length } = play.spoken;
  play.tap('speakerBtn');
  play.run(0.1);
  expect(play.spoken[length]).toBe('/words/river.mp3');
});

test('Enter right after the last tap: that stone stands in line with the others', async () => {
  play = await launch(['vine']);
  waitForWord();
  spell(play, 'vin');
  play.tap(letterIn(play, 'e'));
  play.key('Enter');
  play.run(1);
  expect(new Set(heights()).size).toBe(1);
});

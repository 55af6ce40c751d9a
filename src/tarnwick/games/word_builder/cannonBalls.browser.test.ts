import { afterEach, expect, test } from 'vitest';
import { activityProps } from '../common/activity/fixtures';
import { playCannonBalls } from './fixtures';

let play: Awaited<ReturnType<typeof playCannonBalls>>;
afterEach(() => play?.leave());

const calls = () =>
  play.host.calls
    .filter(({ name }) => /^onQuestion(Passed|Failed)|^onActivity(Completed|ReachedEnd)/.test(name))
    .map(({ name, payload }) => [name, (payload as { answers?: string } | undefined)?.answers]);

test.each([{ isPausedAlways: false }, { isPausedAlways: true }])(
  'ten words: each has one try, and after a right one the next ship comes (%o)',
  async (options) => {
    const words = [
      'ant',
      'bee',
      'cats',
      "can't",
      'Monday',
      'lantern',
      'whisper',
      'treasure',
      'mountain',
      'lighthouse',
    ];
    play = await playCannonBalls(activityProps({ words }), options);
    play.tap('skipBtn');
    const expected: unknown[] = [];
    const ships: string[] = [];
    for (const [i] of words.entries()) {
      const isRight = i % 3 !== 1;
      const answer = play.answer(isRight);
      ships.push(play.ship());
      expected.push([isRight ? 'onQuestionPassed' : 'onQuestionFailed', answer]);
      if (i === words.length - 1) expected.push(['onActivityCompleted', undefined]);
      expect(calls()).toEqual(expected);
      play.waitForResult();
      play.tap('continueBtn');
    }
    expect(ships.map((skin) => skin.at(-1)).join('')).toBe('1223445112');
    play.waitUntil(() => play.host.names().includes('onActivityReachedEnd'));
    expect(calls()).toEqual([...expected, ['onActivityReachedEnd', undefined]]);
  },
);

test('balls go into the row by taps and by hand, give way there, and come back', async () => {
  play = await playCannonBalls(activityProps({ words: ['crate'] }));
  play.tap('skipBtn');
  play.waitForWord();
  const ball = (letter: string) => play.ball(letter);
  const slot = (place: number) => ({ x: 440 + 100 * place, y: 625 });
  play.put('ca');
  play.run(0.5);
  expect(play.row()).toBe('ca...');
  play.drag(ball('t'), slot(0));
  expect(play.row()).toBe('tca..');
  play.drag(ball('r'), slot(4));
  play.run(0.5);
  play.tap(ball('c'));
  expect(play.row()).toBe('t.a.r');
  play.drag(ball('a'), { x: 640, y: 300 });
  expect(play.row()).toBe('t...r');
  play.run(0.5);
  play.tap('checkBtn'); // not yet
  play.tap('clearBtn');
  play.run(0.5);
  expect(play.row()).toBe('.....');
  const places = [...'crate'].map((letter) => play.component(ball(letter), 'position').state);
  expect(new Set(places.map(({ x, y }) => `${x} ${y}`)).size).toBe(5);
  expect(calls()).toEqual([]);
});

test.each([0.05, 0.15, 0.3])(
  'a second tap %d seconds after the first takes no ball back, nor the one that has rolled into its place',
  async (pause) => {
    play = await playCannonBalls(activityProps({ words: ['cat'] }));
    play.tap('skipBtn');
    play.waitForWord();
    const { x, y } = play.component('letter_0', 'position').state;
    const finger = { x: x + 50, y: y + 50 };
    play.tap(finger);
    play.run(pause);
    play.tap(finger);
    play.run(0.5);
    expect(play.row()).toMatch(/^[cat]\.\.$/);
    play.tap(finger);
    expect(play.row()).toMatch(/^[cat]{2}\.$/);
  },
);

test('nor does a second tap that had to wait behind a long frame', async () => {
  play = await playCannonBalls(activityProps({ words: ['cat'] }));
  play.tap('skipBtn');
  play.waitForWord();
  play.tap('letter_0');
  play.engine.update(0.5);
  play.tap('letter_0');
  play.run(0.5);
  expect(play.row()).toMatch(/^[cat]\.\.$/);
});

test('it can be played by keyboard', async () => {
  play = await playCannonBalls(activityProps({ words: ['cat'] }));
  play.enter('Skip');
  play.waitForWord();
  for (const letter of 'cat') play.enter(letter);
  play.enter('Check');
  expect(calls()[0]).toEqual(['onQuestionPassed', 'cat']);
  play.run(0.2);
  play.enter('Skip');
  play.waitForResult();
  play.enter('Continue');
  play.waitUntil(() => play.host.names().includes('onActivityReachedEnd'));
});

test.each([
  { words: [' a '], asked: 1, why: 'one letter, and blanks that nobody sees' },
  { words: ['Mom', 'oo', 'oo'], asked: 3, why: 'a capital, no other order, the same word twice' },
  { words: ['incomprehensibilities', 'uncharacteristically'], asked: 1, why: '20 letters have room' },
  { words: ['incomprehensibilities'], asked: 0, why: 'nothing is left to ask' },
  { words: ['ant', 'incomprehensibilities'], questionIndex: 1, asked: 0, why: 'what is left has no room' },
])('$words: $why', async ({ words, asked, questionIndex = 0 }) => {
  play = await playCannonBalls(activityProps({ words, questionIndex }));
  if (asked > 0) play.tap('skipBtn');
  for (let word = 0; word < asked; word += 1) {
    play.answer(true);
    play.waitForResult();
    play.tap('continueBtn');
  }
  play.waitUntil(() => play.host.names().includes('onActivityReachedEnd'));
  expect(calls().map(([name]) => name)).toEqual([
    ...Array(asked).fill('onQuestionPassed'),
    'onActivityCompleted',
    'onActivityReachedEnd',
  ]);
});

test('shots that take long are waited for, and only then the ship goes', async () => {
  play = await playCannonBalls(activityProps({ words: ['cat'] }));
  play.tap('skipBtn');
  play.answer(true);
  const shots = () => play.engine.getIDsOfFilteredEntities('wbShot');
  play.waitUntil(() => shots().length > 0);
  for (const id of shots()) play.component(id, 'spine').setTimeScale(0.25);
  play.run(10);
  expect(shots()).toHaveLength(5);
  expect(play.game.state.userInputState).toBe('sleep');
  const tub = play.component('wbPenguinShipSpine', 'visible').state;
  expect(tub.visible).toBe(false);
  play.waitUntil(() => tub.visible);
  expect(play.component('wbOceanTargetSpine', 'spine').getAnimNamesForTrack(3)).toEqual(['ship_sink']);
  play.waitForResult();
});

const MOVES = {
  intro_sequence: { track: 2, frames: 6.4 * 60 },
  pegs_spot_target: { track: 1, frames: 4.4 * 60 },
};

test.each(Object.keys(MOVES).flatMap((move) => [-1, 0, 1, 2].map((late) => ({ move, late }))))(
  'Skip, $late frames after the end of $move: the activity starts once, and the first word comes',
  async ({ move, late }) => {
    play = await playCannonBalls(activityProps({ words: ['cat', 'ant'] }));
    const { track, frames } = MOVES[move as keyof typeof MOVES];
    while (!play.component('wbPenguinShipSpine', 'spine').getAnimNamesForTrack(track).includes(move))
      play.run(1 / 60);
    play.run((frames + late) / 60);
    play.tap('skipBtn');
    play.answer(true);
    expect(play.host.names().filter((name) => name === 'onActivityStarted')).toHaveLength(1);
  },
);

import { afterEach, expect, test } from 'vitest';
import { canWith, kitchenProps, kitchenWord, playKitchen } from './fixtures';

let play: Awaited<ReturnType<typeof playKitchen>>;
afterEach(() => play?.leave());

const CAKE = kitchenWord('cake', 'c a_e k', 'i_e g t');
const HOMEMADE = kitchenWord('homemade', 'h o_e m a_e d', 'b i_e');

const told = () => play.told();
const colourOf = (square: number) =>
  `#${play.component(`letterSquare_${square}`, 'tint').state.hex.toString(16).padStart(6, '0')}`;
const lettersOf = (square: number) => play.component(`letterSquare_${square}_text`, 'text').state.text;
const isOpen = (phoneme: string) => play.component(canWith(play, phoneme), 'hitTest').state.enabled;
const GREEN = '#4cb963';
const ORANGE = '#fbac35';
const RED = '#de5454';

test('a word is cooked: right, right at the second try, and shown after two slips', async () => {
  play = await playKitchen(kitchenProps({ words: [CAKE] }));
  play.skipOpening();
  play.cook('c');
  play.cook('i_e');
  play.cook('a_e');
  play.cook('g');
  play.cook('t');
  play.waitUntil(() => play.engine.hasEntity('mergedWord'));
  expect([0, 1, 2, 3].map(lettersOf)).toEqual(['c', 'a', 'k', 'e']);
  expect([0, 1, 2, 3].map(colourOf)).toEqual([GREEN, ORANGE, RED, ORANGE]);
  play.waitUntil(() => play.component('wordMonster', 'character').state.pose.startsWith('eat'));
  expect(play.component('wordMonster', 'character').state.pose).toBe('eatBadWord'); // 3 slips of 6
  play.run(12);
  expect(told()).toEqual([
    'ActivityStarted',
    'QuestionStarted 1',
    'QuestionPassed 1 c',
    'QuestionStarted 2',
    'QuestionFailed 2 i_e',
    'QuestionStarted 3',
    'QuestionFailed 3 g',
    'QuestionFailed 3 t',
    'ActivityCompleted',
    'ActivityReachedEnd',
  ]);
});

test('what is said about a wrong sound names the one before it', async () => {
  play = await playKitchen(kitchenProps({ words: [kitchenWord('frog', 'f r o g', 'u')], questionIndex: 2 }));
  play.skipOpening();
  expect([lettersOf(0), lettersOf(1), colourOf(1)]).toEqual(['f', 'r', GREEN]);
  play.cook('u');
  play.waitToCook();
  expect(play.spoken).toEqual([
    '/words/frog.mp3', // it goes on in the middle, so the word is said
    '/sounds/u.mp3',
    ...['/sounds/u.mp3', 'extraVocal_doesNotComeAfter', '/sounds/r.mp3', 'extraVocal_in', '/words/frog.mp3'],
  ]);
});

test('two silent e in one word: each can be answered, and the e stays', async () => {
  play = await playKitchen(kitchenProps({ words: [HOMEMADE] }));
  play.skipOpening();
  play.cook('h');
  play.cook('o_e');
  play.cook('m');
  play.waitToCook();
  expect(['a_e', 'i_e'].map(isOpen)).toEqual([true, true]);
  play.cook('i_e');
  play.waitToCook();
  expect([lettersOf(5), colourOf(5)]).toEqual(['e', GREEN]);
  play.cook('a_e');
  play.waitToCook();
  expect(['a_e', 'i_e', 'd'].map(isOpen)).toEqual([false, false, true]);
});

test('a can that is tapped says its sound and hops to the stove and back, one dropped elsewhere goes home', async () => {
  play = await playKitchen(kitchenProps({ words: [CAKE] }));
  play.skipOpening();
  const can = canWith(play, 'k');
  const { x, y } = play.component(can, 'position').state;
  play.tap(can);
  play.run(0.2);
  expect(play.component(can, 'position').state.y).toBeLessThan(y - 50);
  play.run(0.4);
  expect(play.component(can, 'position').state).toMatchObject({ x, y });
  play.drag(can, { x: 1000, y: 740 });
  play.run(1);
  expect(play.spoken.at(-1)).toBe('/sounds/k.mp3');
  expect(play.component(can, 'position').state).toMatchObject({ x, y });
  expect(told()).toEqual(['ActivityStarted', 'QuestionStarted 1']);
});

test('by keyboard a can is picked up and put on the stove, on the narrow stage too', async () => {
  play = await playKitchen(kitchenProps({ words: [CAKE] }), { width: 1024 });
  play.skipOpening();
  play.run(1);
  play.enter('c');
  expect(play.choices()).toEqual(['Put it on the stove']);
  expect(play.component(canWith(play, 'c'), 'display').state.x).toBeCloseTo(461.5); // in its middle
  play.enter('Put it on the stove');
  play.run(0.2);
  expect(told().at(-1)).toBe('QuestionPassed 1 c');
});

/** Opens the pause menu for a while. */
function pause() {
  play.tap('pauseBtn');
  play.run(6);
  play.tap('pauseMenuContinueBtn');
}

test('a pause under the opening picture, while the guest is introduced and during a pour: it plays on', async () => {
  play = await playKitchen(kitchenProps({ words: [CAKE] }));
  pause();
  expect(play.engine.hasEntity('openingPicture')).toBe(true);
  play.waitUntil(() => play.engine.hasEntity('introPopup'));
  expect(play.engine.hasEntity('openingPicture')).toBe(false);
  play.waitUntil(() => !play.engine.hasEntity('introPopup'));
  play.run(0.5);
  pause();
  expect(told()).toEqual([]);
  play.waitToCook();
  for (const [phoneme, seconds] of [
    ['c', 0.3],
    ['a_e', 1],
    ['k', 1.8],
  ] as const) {
    play.cook(phoneme);
    play.run(seconds);
    pause();
  }
  play.run(20);
  expect(told().slice(-2)).toEqual(['ActivityCompleted', 'ActivityReachedEnd']);
});

/** What the host hears of a whole game in which every frame is followed by a pause. */
async function playThrough(isHalting: boolean) {
  play = await playKitchen(kitchenProps({ words: [CAKE, kitchenWord('at', 'a t', 'i')] }));
  const run = play.run;
  const halt = () => {
    play.engine.pauseEngine();
    run(1 / 60);
    play.engine.resumeEngine();
  };
  const steps = (seconds: number) => {
    for (let frame = Math.round(seconds * 60); frame > 0; frame -= 1) {
      run(1 / 60);
      if (isHalting) halt();
    }
  };
  const cook = (phoneme: string) => {
    while (!play.isOpen()) steps(0.1);
    play.drag(canWith(play, phoneme), { x: 640, y: 200 });
    steps(0.1);
  };
  play.tap('skipBtn');
  while (!play.isOpen()) steps(0.1);
  const first = play.word();
  const sounds = { cake: ['i_e', 'c', 'a_e', 'k'], at: ['i', 'i', 't'] };
  for (const word of first === 'cake' ? (['cake', 'at'] as const) : (['at', 'cake'] as const))
    for (const phoneme of sounds[word]) cook(phoneme);
  steps(25);
  play.leave();
  return told();
}

test('a game that is paused after every frame ends like any other', async () => {
  const expected = await playThrough(false);
  expect(expected.at(-1)).toBe('ActivityReachedEnd');
  expect(await playThrough(true)).toEqual(expected);
});

test('Skip leads past the opening and past the meal, once, however often it is pressed', async () => {
  play = await playKitchen(kitchenProps({ words: [kitchenWord('a', 'a'), kitchenWord('o', 'o')] }));
  const skip = () => {
    for (let press = 0; press < 3; press += 1) play.tap('skipBtn');
  };
  skip();
  play.cook(play.word());
  play.waitUntil(() => play.component('skipBtn', 'visible').state.visible);
  play.run(1.5);
  skip();
  expect(play.engine.hasEntity('mergedWord')).toBe(false);
  expect(play.component('kitchen', 'position').state.x).toBe(0);
  play.waitToCook();
  expect(told()).toEqual([
    'ActivityStarted',
    'QuestionStarted 1',
    expect.stringMatching(/^QuestionPassed 1/),
    'QuestionStarted 2',
  ]);
});

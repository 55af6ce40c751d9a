import { afterEach, expect, test } from 'vitest';
import { activityProps } from '../common/activity/fixtures';
import { createPauses } from '../common/word_choice/fixtures';
import { playFloatingWords } from './fixtures';

let play: Awaited<ReturnType<typeof playFloatingWords>>;
afterEach(() => play?.leave());

const TWELVE = ['ant', 'bee', 'cat', 'dog', 'eel', 'fox', 'gnu', 'hen', 'ibis', 'jay', 'koi', 'lynx'];
const tablet = { width: 1024 };

test('twelve words with slips: every wrong tap is heard once, a pass only without a slip', async () => {
  play = await playFloatingWords(activityProps({ words: TWELVE }));
  play.chooseAll({ 2: 1, 5: 3, 12: 2 });
  expect(play.answers()).toEqual([
    '1 passed',
    '2 failed',
    '3 passed',
    '4 passed',
    ...['5 failed', '5 failed', '5 failed'],
    ...['6 passed', '7 passed', '8 passed', '9 passed', '10 passed', '11 passed'],
    ...['12 failed', '12 failed'],
  ]);
  expect(play.host.names().slice(-2)).toEqual(['onActivityCompleted', 'onActivityReachedEnd']);
});

test('paused after every frame, it is the same game', async () => {
  const pauses = createPauses();
  const props = activityProps({ words: ['ant', 'bee', 'cat'], questionIndex: 1 });
  play = await playFloatingWords(props, { frameRate: 15, afterFrame: pauses.afterFrame });
  pauses.begin(play);
  play.chooseAll({ 3: 1 });
  expect(play.answers()).toEqual(['2 passed', '3 failed']);
  expect(play.host.names().at(-1)).toBe('onActivityReachedEnd');
});

test('who chose wrong and waits hears the word once more', async () => {
  play = await playFloatingWords(activityProps({ words: ['ant', 'bee', 'cat'] }));
  play.waitToChoose();
  play.choose(false);
  const before = play.spoken.length;
  play.run(30);
  expect(play.spoken.slice(before)).toContain(`/words/${play.word()}.mp3`);
});

test('the speaker says the word again', async () => {
  play = await playFloatingWords(activityProps({ words: ['ant', 'bee', 'cat'] }));
  play.waitToChoose();
  play.waitUntil(() => play.game.state.vocalState === 'sleep');
  const before = play.spoken.length;
  play.tap('speakerBtn');
  play.run(0.1);
  expect(play.spoken.slice(before)).toEqual([`/words/${play.word()}.mp3`]);
});

test('the next word is spoken when the last bubble has burst', async () => {
  play = await playFloatingWords(activityProps({ words: ['ant', 'bee', 'cat'] }));
  play.waitToChoose();
  play.choose(true);
  const before = play.spoken.length;
  play.run(0.3);
  expect(play.spoken).toHaveLength(before);
  play.run(0.5);
  expect(play.spoken.slice(before)).toEqual([`/words/${play.word()}.mp3`]);
});

test('ten words are afloat: the next ones of the list', async () => {
  play = await playFloatingWords(activityProps({ words: TWELVE }));
  const order = play.questions.state.data.map(({ wordObj }) => wordObj.name);
  const afloat = () => play.choices().map(({ word }) => word);
  play.waitToChoose();
  expect(afloat()).toEqual(order.slice(0, 10));
  play.choose(true);
  play.run(1);
  expect(afloat()).toEqual(order.slice(1, 11));
});

test.each([
  { device: 'a tablet', toolbar: { width: 134, height: 60 }, speaker: { width: 86, height: 93 } },
  {
    device: 'a phone',
    isPhone: true,
    toolbar: { width: 248, height: 121 },
    speaker: { width: 114, height: 121 },
  },
])(
  'wherever it drifts on $device, the word that is asked for can be seen and tapped',
  async ({ isPhone = false, toolbar, speaker }) => {
    play = await playFloatingWords(activityProps({ words: TWELVE }), tablet);
    play.tarnwick.meta.isLowResolutionPhone = isPhone;
    play.waitToChoose();
    const asked = play.choices().find(({ word }) => word === play.word())?.id ?? '';
    for (let second = 0; second < 60; second += 1) {
      play.run(1);
      play.moveTo(asked);
      expect(play.component(asked, 'hitTest').state.topMost, `after ${second} s`).toBe(true);
      const { x, y } = play.component(asked, 'position').state;
      expect(x >= 0 && x <= 1024 - 227 && y >= 0 && y <= 768 - 156).toBe(true);
      const isBehindToolbar = x > 1024 - 227 - toolbar.width && y < toolbar.height;
      const isBehindSpeaker = x < speaker.width && y < speaker.height;
      expect(isBehindToolbar || isBehindSpeaker).toBe(false);
    }
  },
);

test('a finger that rests, or slips, on a bubble pops it', async () => {
  play = await playFloatingWords(activityProps({ words: TWELVE }));
  for (const slip of [0, 40]) {
    play.waitToChoose();
    const { id } = play.choices().find(({ word }) => word === play.word()) ?? { id: '' };
    const { x, y } = play.component(id, 'hitTest').state;
    play.press({ x: x + 100, y: y + 80 });
    play.run(1.5);
    play.moveTo({ x: x + 100 + slip, y: y + 80 });
    play.release({ x: x + 100 + slip, y: y + 80 });
    play.run(1);
  }
  expect(play.answers()).toEqual(['1 passed', '2 passed']);
});

test('whoever taps the right bubble twice answers once', async () => {
  play = await playFloatingWords(activityProps({ words: TWELVE }));
  play.waitToChoose();
  const [asked, other] = ['asked', 'other'].map(
    (which) => play.choices().find(({ word }) => (word === play.word()) === (which === 'asked'))?.id ?? '',
  ) as [string, string];
  play.component(other, 'position').move(play.component(asked, 'position').state); // right behind it
  play.run(0.05);
  const spot = {
    x: play.component(asked, 'hitTest').state.x + 110,
    y: play.component(asked, 'hitTest').state.y + 80,
  };
  for (let tap = 0; tap < 4; tap += 1) {
    play.tap(spot);
    play.run(0.08);
  }
  expect(play.answers()).toEqual(['1 passed']);
});

test('a double tap on a wrong bubble is one slip', async () => {
  play = await playFloatingWords(activityProps({ words: TWELVE }));
  play.waitToChoose();
  const wrong = play.choices().find(({ word }) => word !== play.word())?.id ?? '';
  play.tap(wrong);
  play.run(0.1);
  play.tap(wrong);
  play.run(1);
  expect(play.answers()).toEqual(['1 failed']);
});

test('the keyboard stays with its word while it drifts, and pops it', async () => {
  play = await playFloatingWords(activityProps({ words: TWELVE }));
  play.waitToChoose();
  play.run(0.1);
  const word = play.word();
  play.focus(word);
  play.run(30);
  expect(play.focused()).toBe(word);
  play.enter(word);
  expect(play.answers()).toEqual(['1 passed']);
  play.run(1);
  expect(play.choices().map((choice) => choice.word)).toContain(play.focused());
});

test.each([
  { words: ['whale'], why: 'a single word' },
  { words: ['fish', 'fish', 'Fish', "can't"], why: 'the same word twice, capitals, an apostrophe' },
  { words: ['a', 'x'.repeat(40)], why: 'a word that no bubble is made for' },
])('it bears $why', async ({ words }) => {
  play = await playFloatingWords(activityProps({ words }));
  play.chooseAll();
  expect(play.answers()).toEqual(words.map((_, index) => `${index + 1} passed`));
  expect(play.host.names().at(-1)).toBe('onActivityReachedEnd');
});

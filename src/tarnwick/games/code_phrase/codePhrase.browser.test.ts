import { afterEach, expect, test } from 'vitest';
import { code_phrase } from '#art';
import { activityProps, word } from '../common/activity/fixtures';
import { playCodePhrase, spyProps } from './fixtures';

let play: Awaited<ReturnType<typeof playCodePhrase>>;
afterEach(() => play?.leave());

const skinOf = (id: string) => play.component(id, 'spine').state.skinName;
const elementOf = (id: string) => document.getElementById(id) as HTMLElement;
const isShown = (id: string) => play.component(id, 'display').state.visible;
/** How far the lights of the panel are lit. */
const lit = () =>
  [0, 1, 2, 3, 4].filter((level) => play.component(`answerPanel_trust${level}_left`, 'alpha').state.alpha)
    .length - 1;

test('eight right phrases lead through four places, past four guards', async () => {
  play = await playCodePhrase(spyProps(9));
  play.skipIntro();
  const met: string[] = [];
  for (let question = 1; question <= 8; question += 1) {
    play.waitToWrite();
    expect(lit()).toBe(question % 2 ? 2 : 3);
    met.push(`${skinOf('backgroundID')} ${skinOf('backgroundGateID')} ${skinOf('adversaryID')}`);
    play.writeRight();
  }
  expect([...new Set(met)]).toEqual([
    'BG_1 BG_1 adversary_1',
    'BG_2 BG_2 adversary_2',
    'BG_3 BG_3 adversary_4',
    'BG_4 BG_4 adversary_3',
  ]);
  play.writeWrong();
  play.run(6);
  expect(play.told().filter((each) => each.startsWith('QuestionPassed'))).toHaveLength(8);
  expect(play.told().slice(-4)).toEqual([
    'QuestionStarted 9',
    `QuestionFailed 9 ${play.phrase().slice(0, -1)}`,
    'ActivityCompleted',
    'ActivityReachedEnd',
  ]);
});

test('let in by the last phrase: the game ends in full view', async () => {
  play = await playCodePhrase(spyProps(2));
  play.skipIntro();
  play.writeRight();
  play.writeRight();
  play.waitUntil(() => play.told().at(-1) === 'ActivityReachedEnd');
  expect(play.engine.hasEntity('backgroundID')).toBe(true);
  expect(play.component('black', 'alpha').state.alpha).toBe(0);
});

test('two wrong phrases: caught, and it is over', async () => {
  play = await playCodePhrase(spyProps(5));
  play.skipIntro();
  play.writeWrong();
  play.waitToWrite();
  expect(lit()).toBe(1);
  play.write('x');
  expect(lit()).toBe(0);
  expect(play.told()).toEqual([
    'ActivityStarted',
    'QuestionStarted 1',
    expect.stringMatching(/^QuestionFailed 1/),
    'QuestionStarted 2',
    'QuestionFailed 2 x',
    'ActivityCompleted',
  ]);
  play.tap('continueBtn');
  play.run(0.1);
  const heard = Object.values(play.singleton('soundEffect').state.soundBits).map(({ assetKey }) => assetKey);
  expect(heard).toContain('sfxLoseGameSting');
  play.run(1);
  expect(play.component('spyID', 'character').state.pose).toBe('lose_exit');
  play.run(5);
  expect(play.told().slice(6)).toEqual(['ActivityReachedEnd']);
});

test('a phrase without its full stop: the right one is shown, with the full stop marked, until Continue', async () => {
  play = await playCodePhrase(activityProps({ words: [word('cat', 'The cat sleeps.'), 'dog'], seed: 1 }));
  play.skipIntro();
  play.waitToWrite();
  while (!play.phrase().startsWith('The')) play.writeWrong();
  play.write('  The  cat sleeps ');
  const expected = elementOf('expectedPhrase_text');
  expect([expected.textContent, expected.querySelector('span')?.textContent]).toEqual([
    'The cat sleeps.',
    '.',
  ]);
  expect(elementOf('writtenPhrase_text').textContent).toBe('The cat sleeps');
  play.run(30);
  expect(isShown('expectedPhrase')).toBe(true);
  play.key('Enter');
  play.run(0.1);
  expect(isShown('expectedPhrase')).toBe(false);
});

test('the second half of a double press on Check does not take the right phrase away', async () => {
  play = await playCodePhrase(spyProps(2));
  play.skipIntro();
  play.waitToWrite();
  play.run(0.2);
  play.type('x');
  play.run(0.1);
  play.key('Enter');
  play.run(0.1);
  play.key('Enter');
  play.run(1);
  expect(isShown('expectedPhrase')).toBe(true);
});

test('who has heard enough praise taps anywhere, and the next question follows', async () => {
  play = await playCodePhrase(spyProps(2), { soundSeconds: 3 });
  play.skipIntro();
  play.writeRight();
  expect(play.told().at(-1)).toMatch(/^QuestionPassed 1/);
  play.tap({ x: 640, y: 500 });
  play.run(0.1);
  expect(play.told().at(-1)).toBe('QuestionStarted 2');
});

test.each([0, 1, 2, 3, 4])(
  'the speaker pressed %i frames after a won level begins to leave: the next one comes',
  async (frames) => {
    play = await playCodePhrase(spyProps(3), { soundSeconds: 1 });
    play.skipIntro();
    play.writeRight();
    play.writeRight();
    play.key('Enter'); // seen enough
    play.run(frames / 60);
    play.tap('speakerBtn');
    play.run(2.2);
    expect(play.engine.hasEntity('vanID')).toBe(false);
    expect(play.singleton('vocalSound').state.vocalBits).toEqual([]);
    play.waitToWrite();
    expect(skinOf('adversaryID')).toBe('adversary_2');
  },
);

test('paused just before the introduction, it plays on', async () => {
  play = await playCodePhrase(spyProps(1));
  play.waitUntil(() => play.game.state.level === 0);
  play.run(1);
  play.pause();
  expect(play.engine.hasEntity('introPopup')).toBe(false);
  play.skipIntro();
  play.writeRight();
  play.run(6);
  expect(play.told().at(-1)).toBe('ActivityReachedEnd');
});

test.each([0, 1, 2, 3, 4, 5])(
  "the pause menu opened %i frames after the van's announcement: the field opens all the same",
  async (frames) => {
    play = await playCodePhrase(spyProps(1));
    play.skipIntro();
    play.waitUntil(() => play.game.state.dialogueState === 'phrasePrefix');
    while (play.singleton('soundEffect').hasSoundBitWithTag('dialogueTag')) play.run(1 / 60);
    play.run(frames / 60);
    play.pause();
    play.run(0.2);
    expect(isShown('inputText_text')).toBe(true);
    play.writeRight();
    expect(play.told().at(-1)).toBe('ActivityCompleted');
  },
);

test('a game that is paused after every frame ends like one that is not', async () => {
  async function heard(isPausedAlways: boolean) {
    play = await playCodePhrase(spyProps(4), { isPausedAlways, frameRate: 60 });
    play.skipIntro();
    play.writeRight();
    play.writeRight();
    play.writeWrong();
    play.writeWrong();
    play.run(6);
    play.leave();
    return { told: play.host.calls, spoken: play.spoken };
  }
  const unpaused = await heard(false);
  expect(unpaused.told.at(-1)).toEqual({ name: 'onActivityReachedEnd' });
  expect(await heard(true)).toEqual(unpaused);
});

test('without a single sound of its own the game goes on', async () => {
  const files = Object.fromEntries(Object.values(code_phrase.sounds).map((address) => [address, null]));
  play = await playCodePhrase(spyProps(1), { files });
  play.skipIntro();
  play.run(1.5);
  expect(play.game.state.userInputState).toBe('waitForCheckBtnClick');
  play.writeRight();
  play.run(6);
  expect(play.told().at(-1)).toBe('ActivityReachedEnd');
});

test.each([1280, 1024])('on a stage of %i every phrase fits its boxes', async (width) => {
  for (const length of [51, 120, 220, 400]) {
    const phrase = `${'The bridge was closed, therefore we took the ferry. '.repeat(8).slice(0, length - 1)}.`;
    play = await playCodePhrase(activityProps({ words: [word('one', phrase), 'two'] }), { width });
    play.skipIntro();
    play.waitToWrite();
    if (play.phrase() !== phrase) play.writeWrong();
    play.waitToWrite();
    play.run(0.2);
    play.type(phrase.slice(0, -1));
    play.run(0.1);
    const field = elementOf('inputText_text');
    expect(field.scrollHeight).toBeLessThanOrEqual(field.clientHeight);
    play.key('Enter');
    play.run(0.5);
    for (const id of ['writtenPhrase_text', 'expectedPhrase_text']) {
      const { offsetWidth, offsetHeight } = elementOf(id);
      expect(offsetWidth).toBeLessThanOrEqual(840);
      expect(offsetHeight).toBeLessThanOrEqual(118);
    }
  }
});

test('only phrases that can be heard are asked, from where it was left', async () => {
  const silent = word('silent', 'Nobody speaks.');
  for (const each of silent.exampleSentence?.words ?? []) Object.assign(each, { audio: null });
  const words = [silent, word('none', ''), 'ant', 'bee'];
  play = await playCodePhrase(activityProps({ words, questionIndex: 1, numCorrect: 1 }));
  play.skipIntro();
  play.writeRight();
  play.run(8);
  expect(play.told()).toEqual([
    'ActivityStarted',
    'QuestionStarted 2',
    `QuestionPassed 2 ${play.phrase()}`,
    'ActivityCompleted',
    'ActivityReachedEnd',
  ]);
});

test('the phrase is said again on a press, and after 15 seconds without a letter', async () => {
  play = await playCodePhrase(spyProps(1));
  play.skipIntro();
  play.waitToWrite();
  const [, ...phrase] = play.spoken; // after the introduction
  const hasSaidIt = (times: number) =>
    expect(play.spoken.slice(1)).toEqual(Array.from({ length: times }, () => phrase).flat());
  play.run(3);
  play.tap('speakerBtn');
  play.run(3);
  hasSaidIt(2);
  play.run(10);
  play.type('T');
  play.run(14);
  hasSaidIt(2);
  play.run(2);
  hasSaidIt(3);
});

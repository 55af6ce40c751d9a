import { afterEach, expect, test } from 'vitest';
import { activityProps } from '../common/activity/fixtures';
import { typedAnswerTags as tags } from '../common/typed_answer';
import { playWithPauses } from '../common/typed_answer/fixtures';
import { playSpellingRocket } from './fixtures';

let play: Awaited<ReturnType<typeof playSpellingRocket>>;
afterEach(() => play?.leave());

const moves = (who: 'avatar' | 'enemy') => play.component(who, 'spine').getAnimNamesForTrack();
const places = () =>
  play.engine.getIDsOfFilteredEntities('cameraShake').map((id) => {
    const { x, y } = play.component(id, 'position').state;
    return { id, x, y };
  });

test('while Rocket looks over the edge of a popup, he does not stand on the bridge, too', async () => {
  play = await playSpellingRocket(activityProps({ words: ['cat'] }));
  const isSeen = () => play.component('enemy', 'visible').state.visible;
  play.run(2 / 60);
  expect(isSeen()).toBe(false);
  play.skipIntro();
  play.run(0.2);
  expect(isSeen()).toBe(true);
});

test('a duel from start to end: each answer strikes one side, and the host hears it all in order', async () => {
  play = await playSpellingRocket(activityProps({ words: ['cat', "don't"] }));
  play.skipIntro();
  play.run(0.1);
  const first = play.word();
  const second = first === 'cat' ? "don't" : 'cat';

  play.mark(` ${first.toUpperCase()} `);
  play.run(0.1);
  expect([moves('avatar')[0], moves('enemy')[0]]).toEqual([expect.stringMatching(/^Attack/), 'Idle']);
  play.run(1);
  expect(moves('enemy')).toEqual(['Hit', 'Idle']);
  play.tap(tags.continueBtn);

  play.mark('dgo');
  play.run(0.1);
  expect(moves('enemy')).toEqual(['Attack', 'Idle']);
  play.run(1);
  expect(moves('avatar')[0]).toMatch(/^Hit/);
  play.tap(tags.continueBtn);
  play.run(6);

  const { calls } = play.host;
  const question = (number: number, name: string) => ({ question: number, id: `id-${name}`, name });
  expect(calls.slice(calls.findIndex(({ name }) => name === 'onActivityReady'))).toEqual([
    { name: 'onActivityReady' },
    { name: 'onActivityStarted', payload: { seed: 7 } },
    { name: 'onQuestionStarted', payload: question(1, first) },
    { name: 'onQuestionPassed', payload: { ...question(1, first), answers: first.toUpperCase() } },
    { name: 'onQuestionStarted', payload: question(2, second) },
    { name: 'onQuestionFailed', payload: { ...question(2, second), answers: 'dgo' } },
    { name: 'onActivityCompleted', payload: { score: 'myScore' } },
    { name: 'onActivityReachedEnd' },
  ]);
});

test.each([
  { before: 0, right: 3, avatar: /Victory/, rocket: 'Loss', why: 'all right' },
  { before: 0, right: 2, avatar: /Angry/, rocket: 'Angry', why: 'two of three' },
  { before: 0, right: 1, avatar: /Loss/, rocket: 'Happy', why: 'one of three' },
  { before: 2, right: 1, avatar: /Victory/, rocket: 'Loss', why: 'two were right before a break' },
  {
    before: 2,
    right: 0,
    avatar: /Angry/,
    rocket: 'Angry',
    why: 'two were right before a break, the last is not',
  },
])('the end of the duel: $rocket for Rocket when $why', async ({ before, right, avatar, rocket }) => {
  const words = ['one', 'two', 'three'];
  play = await playSpellingRocket(activityProps({ words, questionIndex: before, numCorrect: before }));
  const still = places();
  play.skipIntro();
  for (let left = words.length - before; left > 0; left -= 1) play.answer(left <= right ? play.word() : 'x');
  play.run(1);
  expect(moves('avatar')[0]).toMatch(avatar);
  expect(moves('enemy')[0]).toBe(rocket);
  expect(play.engine.entityApi.hasEntity('rock_0')).toBe(rocket === 'Happy');
  play.run(6);
  expect(places()).toEqual(still); // however often it shook
  expect(play.host.names().at(-1)).toBe('onActivityReachedEnd');
});

test('who goes on at once spares the other side the blow', async () => {
  play = await playSpellingRocket(activityProps({ words: ['one', 'two'] }));
  play.skipIntro();
  play.mark(play.word());
  play.run(0.3);
  play.tap(tags.continueBtn);
  play.run(2);
  expect(moves('enemy')).toEqual(['Idle']);
});

test('a right answer ends the sentence, a wrong one lets it be heard; the speaker says it again', async () => {
  play = await playSpellingRocket(activityProps({ words: ['one', 'two'] }), { soundSeconds: 5 });
  const clipsLeft = () => play.singleton('vocalSound').state.vocalBits.length;
  play.skipIntro();
  play.mark(play.word());
  play.run(0.2);
  expect(clipsLeft()).toBe(0);
  play.tap(tags.speakerBtn);
  play.run(0.2);
  expect(clipsLeft()).toBe(5); // the word, "as in" and its sentence
  play.tap(tags.continueBtn);
  play.mark('x');
  play.run(0.2);
  expect(clipsLeft()).toBe(5);
});

test('a row of wide letters is written smaller, to end before the mark', async () => {
  play = await playSpellingRocket(activityProps({ words: ['one', 'two'] }));
  const boxOf = (id: string) => play.component(id, 'display').state;
  play.skipIntro();
  play.answer('m'.repeat(20));
  play.run(0.1);
  const answer = boxOf(`${tags.enteredText}_text`);
  expect(answer.x + answer.width).toBeLessThan(boxOf(tags.wrongIcon).x);
});

test('pauses change nothing', async () => {
  const words = ['cat', 'dog'];
  const unpaused = await playWithPauses(playSpellingRocket, words, () => false);
  expect(unpaused.heard.told.at(-1)).toEqual({ name: 'onActivityReachedEnd' });
  const paused = await playWithPauses(playSpellingRocket, words, () => true);
  expect(paused.heard).toEqual(unpaused.heard);
});

import { afterEach, expect, test } from 'vitest';
import { cdp, server } from 'vitest/browser';
import { activityProps } from '../common/activity/fixtures';
import { playVaverizaChoice } from './fixtures';

let play: Awaited<ReturnType<typeof playVaverizaChoice>>;
afterEach(() => play?.leave());

const answers = () =>
  play.host.calls
    .filter(({ name }) => /^on(Question(Passed|Failed)|ActivityCompleted)$/.test(name))
    .map(({ name, payload }) => [name, (payload as { answers?: string }).answers]);

test('right at once, right after a slip, and shown after two: the host hears each answer', async () => {
  play = await playVaverizaChoice(activityProps({ words: ['ant', 'bee', 'cat'], questionIndex: 0 }));
  const first = play.choose(true);
  play.run(4);
  const slip = play.choose(false);
  play.choose(true);
  play.run(4);
  const one = play.choose(false);
  const two = play.choose(false);
  play.run(0.1);
  expect(answers()).toEqual([
    ['onQuestionPassed', first],
    ['onQuestionFailed', slip],
    ['onQuestionFailed', one],
    ['onQuestionFailed', two],
    ['onActivityCompleted', undefined],
  ]);
  play.run(15);
  expect(play.host.names().at(-1)).toBe('onActivityReachedEnd');
});

test('clouds rush by with the scenery, and only drift when it is paused on its way', async () => {
  play = await playVaverizaChoice(activityProps({ words: ['ant', 'bee', 'cat'] }));
  const [cloud = ''] = play.engine.getIDsOfFilteredEntities('sceneryCloud');
  const distance = () => {
    const { x } = play.component(cloud, 'position').state;
    play.run(1 / 60);
    return Math.abs(play.component(cloud, 'position').state.x - x);
  };
  play.choose(true);
  play.waitUntil(() => distance() > 5);
  play.engine.pauseEngine();
  expect(distance()).toBeLessThan(1);
});

test('it can be played by keyboard: the cards, a pause and what follows it', async () => {
  play = await playVaverizaChoice(activityProps({ words: ['ant', 'bee', 'cat', 'dog'] }));
  play.waitToChoose();
  play.run(1);
  expect(play.choices().toSorted()).toEqual([
    'Listen',
    'Pause',
    'Turn the sounds off',
    'ant',
    'bee',
    'cat',
    'dog',
  ]);
  play.enter('Pause');
  expect(play.choices()).toEqual(['Exit Activity', 'Continue']);
  play.enter('Continue');
  expect(play.focused()).toBe('Pause');
  const word = play.word();
  play.enter(word);
  expect(answers()).toEqual([['onQuestionPassed', word]]);
  play.waitToChoose();
  play.run(0.2);
  expect(play.cards().map((card) => card.word)).toContain(play.focused());
});

const inChromium = test.runIf(server.browser === 'chromium'); // no other lets a test hold a key for so long
inChromium('the focus keeps its place when a button changes, and a key held down is one press', async () => {
  play = await playVaverizaChoice(activityProps({ words: ['ant', 'bee', 'cat', 'dog'] }));
  const hold = { type: 'keyDown', key: 'Enter', text: '\r' } as const;
  const press = async (name: string, options = {}) => {
    play.focus(name);
    await cdp().send('Input.dispatchKeyEvent', { ...hold, ...options });
    play.run(0.5);
    return play.focused();
  };
  play.waitToChoose();
  play.run(1);
  expect(await press('Turn the sounds off')).toBe('Turn the sounds on');
  await press('Pause');
  expect(await press('Continue')).toBe('Pause');
  expect(await press('Pause', { autoRepeat: true })).toBe('Pause');
});

test('a double click on Continue after a pause chooses nobody who stands behind it', async () => {
  play = await playVaverizaChoice(activityProps({ words: ['ant', 'bee', 'cat', 'dog'] }));
  play.waitToChoose();
  play.tap('pauseBtn');
  play.run(0.1);
  const { x, y } = play.component('pauseMenuContinueBtn', 'hitTest').state;
  for (let click = 0; click < 2; click += 1) {
    play.tap({ x: x + 20, y: y + 20 });
    play.run(0.2);
  }
  expect(play.cards()).toHaveLength(4);
});

test('a list of two words fills two holes only', async () => {
  play = await playVaverizaChoice(activityProps({ words: ['ant', 'bee'] }));
  play.waitToChoose();
  expect(
    play
      .cards()
      .map(({ word }) => word)
      .sort(),
  ).toEqual(['ant', 'bee']);
});

test('a word stays on its card, however long it is', async () => {
  play = await playVaverizaChoice(activityProps({ words: ['a', 'incomprehensible'] }));
  play.waitToChoose();
  play.run(0.1);
  const words = play.engine.getIDsOfFilteredEntities('smcText');
  const widths = words.map((id) => play.component(id, 'display').state.width);
  expect(Math.max(...widths)).toBeLessThan(220);
});

test('a wrong Vaveriza goes home, the others wait for another try', async () => {
  play = await playVaverizaChoice(activityProps({ words: ['ant', 'bee', 'cat', 'dog', 'eel'] }));
  const slip = play.choose(false);
  play.run(3);
  expect(play.cards()).toHaveLength(3);
  expect(play.cards().map(({ word }) => word)).not.toContain(slip);
});

test('when the right card is shown, nobody stays to sniff instead of going home', async () => {
  play = await playVaverizaChoice(activityProps({ words: ['ant', 'bee', 'cat', 'dog'] }));
  play.choose(false);
  play.choose(false);
  const left = () => play.engine.getIDsOfFilteredEntities('smcVaveriza');
  play.waitUntil(() => left().some((id) => play.component(id, 'vaveriza').state.exitAnimStarted));
  for (const id of left()) play.component(id, 'loiter').state.completedDelay = 60;
  play.run(1.5);
  expect(left().map((id) => play.component(id, 'smcVaveriza').state.word)).toEqual([play.word()]);
});

test('the word is heard when the Vaverizas wait, and not before, whoever presses the greyed speaker', async () => {
  play = await playVaverizaChoice(activityProps({ words: ['ant', 'bee'] }));
  play.run(0.5); // the instruction has been heard and the scenery slides in
  play.tap('speakerBtn');
  play.run(0.1);
  expect(play.spoken).toEqual([]);
  play.waitToChoose();
  expect(play.spoken).toEqual([`/words/${play.word()}.mp3`]);
});

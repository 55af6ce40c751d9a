import { afterEach, describe, expect, test } from 'vitest';
import type { ActivityProps } from '../../student/activityProps';
import type { TestOptions } from '../../testing';
import { activityProps, word } from '../common/activity/fixtures';
import { batchOf, THE_END, takeTest } from './fixtures';
import { createDiagnostic } from './index';
import { UNDERWATER_THEME } from './themes';

let play: Awaited<ReturnType<typeof takeTest>>;
afterEach(() => play?.leave());

async function start(words: string[], options: Partial<TestOptions<ActivityProps>> = {}) {
  play = await takeTest(activityProps({ words }), options);
  if (words.length > 0) play.skipIntro();
}

test('a test that grows while it is taken, from start to end', async () => {
  await start(['cat', "Don't"]);
  play.send(batchOf('sea'));
  await play.answer(' CAT ');
  await play.answer('Don’t. '); // as a tablet writes it, with a full stop for two blanks
  await play.answer('see');
  play.run(1);
  expect(play.isWaiting()).toBe(true);
  play.send(batchOf('sun'));
  await play.answer('son');
  play.send(THE_END);
  play.run(3);

  const told = (name: string, answers: string) => ({ id: `id-${name}`, name, answers });
  const started = (name: string) => ({ name: 'onQuestionStarted', payload: { id: `id-${name}`, name } });
  expect(play.host.calls.slice(1)).toEqual([
    { name: 'onActivityReady' },
    { name: 'onActivityStarted', payload: { seed: null } },
    started('cat'),
    { name: 'onQuestionPassed', payload: told('cat', 'CAT') },
    started("Don't"),
    { name: 'onQuestionPassed', payload: told("Don't", 'Don’t.') },
    started('sea'),
    { name: 'onQuestionFailed', payload: told('sea', 'see') },
    started('sun'),
    { name: 'onQuestionFailed', payload: told('sun', 'son') },
    { name: 'onActivityReachedEnd' },
  ]);
});

test('who listens again by keyboard can write at once, however often Enter was pressed', async () => {
  await start(['cat', 'dog']);
  play.run(1);
  for (let press = 0; press < 3; press++) play.enter('Listen');
  expect(document.activeElement?.ariaLabel).toBe('Listen');
  play.key('c');
  expect(play.hasEmptyField()).toBe(true);
  await play.answer('cat');
  expect(play.told()).toEqual(['right cat: cat']);
});

test('words that arrive together, also behind another tab, are asked once and in order', async () => {
  await start(['cat']);
  play.hide();
  play.send(batchOf('sea', 'sun'), batchOf('sun', 'bee'), batchOf('ant'));
  play.show();
  for (const name of ['cat', 'sea', 'sun', 'bee', 'ant']) await play.answer(name);
  play.run(1);
  expect(play.told()).toEqual(['cat', 'sea', 'sun', 'bee', 'ant'].map((name) => `right ${name}: ${name}`));
  expect(play.isWaiting()).toBe(true);
});

test('answered words that come again are answered again, as they were', async () => {
  await start(['cat', 'dog', 'hen']);
  await play.answer('cat');
  await play.answer('dgo');
  play.send(batchOf('dog', 'cat', 'hen', 'sea'));
  play.run(0.1);
  expect(play.told().slice(2)).toEqual(['right cat: cat', 'wrong dog: dgo']);
  await play.answer('hen');
  await play.answer('sea');
  expect(play.asked()).toEqual(['cat', 'dog', 'hen', 'sea']);
});

describe('the end', () => {
  test('comes after the word on the screen', async () => {
    await start(['cat', 'dog', 'hen']);
    play.send(THE_END);
    await play.answer('cat');
    play.run(3);
    expect(play.asked()).toEqual(['cat']);
    expect(play.host.names().at(-1)).toBe('onActivityReachedEnd');
  });

  test('comes to a student who waits, even if more words are still on their way', async () => {
    await start(['cat']);
    await play.answer('cat');
    play.run(1);
    play.send(batchOf('sea'), THE_END);
    play.run(5);
    expect(play.asked()).toEqual(['cat']);
    expect(play.host.names().at(-1)).toBe('onActivityReachedEnd');
  });

  test('comes at once where there is nothing to ask', async () => {
    play = await takeTest({ ...activityProps({ words: [] }), extraVocals: [] });
    play.run(3);
    expect(play.host.names()).toEqual(['onPreloaderReady', 'onActivityReady', 'onActivityReachedEnd']);
  });
});

describe('a clip that fails', () => {
  const clip = '/words/sea.mp3';

  test('is loaded again, and the word is asked', async () => {
    const files: Record<string, null> = { [clip]: null };
    await start(['cat'], { files });
    play.send(batchOf('sea'));
    await play.until(() => play.fetched.includes(clip));
    delete files[clip];
    await play.answer('cat');
    await play.answer('sea');
    expect(play.fetched.filter((address) => address === clip)).toHaveLength(2);
  });

  test('of the sentence alone is left out', async () => {
    await start(['cat'], { files: { '/sentences/love.mp3': null } });
    const sea = word('sea');
    const love = { id: 'id-love', name: 'love', audio: { source: '/sentences/love.mp3' } };
    play.send({
      wordGameContent: { words: [{ ...sea, exampleSentence: { id: 's', text: 'love sea', words: [love] } }] },
    });
    await play.answer('cat');
    await play.answer('sea');
    play.run(3);
    expect(play.told()).toEqual(['right cat: cat', 'right sea: sea']);
  });

  test('for good is told to the page', async () => {
    await start(['cat'], { files: { [clip]: null } });
    play.send(batchOf('sea'));
    await play.answer('cat');
    await play.until(() => {
      play.run(0.5); // half a minute of pauses lies between the tries
      return play.host.names().includes('onFailed');
    });
    expect(play.host.payloadsOf('onFailed')).toEqual([
      { reason: 'AssetsMissing', payload: JSON.stringify([clip]) },
    ]);
  });
});

test('however often Enter is pressed, and whatever is typed between two words, each word gets its own answer', async () => {
  const words = Array.from({ length: 12 }, (_, number) => `word${number}`);
  await start(words);
  for (const [place, name] of words.entries()) {
    await play.until(() => play.asked().length === place + 1 && play.hasEmptyField());
    play.type(name);
    for (let press = 0; press < 3; press += 1) play.key('Enter');
    await play.until(() => play.told().length > place);
    for (let letter = 0; letter < 4; letter += 1) play.type('x');
  }
  expect(play.told()).toEqual(words.map((name) => `right ${name}: ${name}`));
});

test('a pause after every frame changes nothing, and whoever then leaves has given the last answer', async () => {
  const run = async (isPaused: boolean) => {
    let canPause = false;
    const afterFrame = () => {
      if (!canPause) return;
      canPause = false;
      play.engine.pauseEngine();
      play.run(0.1);
      play.engine.resumeEngine();
      canPause = true;
    };
    await start(['cat', 'dog'], { afterFrame, frameRate: 15 });
    canPause = isPaused;
    play.send(batchOf('sea'));
    for (const answer of ['cat', 'dgo', 'sea']) await play.answer(answer);
    play.run(1);
    play.send(batchOf('sun'));
    await play.answer('sun');
    play.send(THE_END);
    play.run(4);
    play.leave();
    return play.host.calls;
  };
  const unpaused = await run(false);
  expect(unpaused.at(-1)).toEqual({ name: 'onActivityReachedEnd' });
  expect(await run(true)).toEqual(unpaused);
});

test('the friend in the sea listens and writes, too, and nobody can read from her whether a word was right', async () => {
  const deedsAfter = async (answer: string) => {
    play = await takeTest(activityProps({ words: ['cat', 'dog'] }), {}, createDiagnostic(UNDERWATER_THEME));
    play.skipIntro();
    await play.answer(answer);
    const deeds: string[] = [];
    for (let tenth = 0; tenth < 60; tenth += 1) {
      play.run(0.1);
      const deed = play.component('friend', 'spine').state.tracks[0]?.[0]?.anim ?? '';
      if (deed !== deeds.at(-1)) deeds.push(deed);
    }
    play.leave();
    return deeds;
  };
  const deeds = await deedsAfter('cat');
  expect(deeds).toEqual(['Listen', 'WriteIdle']);
  expect(await deedsAfter('kat')).toEqual(deeds);
});

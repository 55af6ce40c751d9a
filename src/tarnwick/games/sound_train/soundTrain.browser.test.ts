import { afterEach, expect, test } from 'vitest';
import { wagonOf } from './carts';
import { openCarts, playTrain, trainProps } from './fixtures';

let play: Awaited<ReturnType<typeof playTrain>>;
afterEach(() => play?.leave());

const props = trainProps({
  stations: [['begins s: sun map dog', 'begins m: moon cat bus'], ['ends t: cat dog bus']],
});

const calls = () =>
  play.host.calls
    .filter(({ name }) => /^on(Question|ActivityCompleted|ActivityReachedEnd)/.test(name))
    .map(({ name, payload }) => {
      const { question, answers } = (payload ?? {}) as { question?: number; answers?: string };
      return [name, question, answers].filter((part) => part !== undefined).join(' ');
    });
const hasEnded = () => play.host.names().includes('onActivityReachedEnd');

test.each([{ isPausedAlways: false }, { isPausedAlways: true }])(
  'two stations, with answers right, right at last and shown (%o)',
  async ({ isPausedAlways }) => {
    play = await playTrain(props, { isPausedAlways });
    play.skipOpening();
    play.load(true);
    expect(openCarts(play)).toEqual([]);
    play.waitForCarts();
    expect(play.loads()).toEqual(['sun', undefined]);
    const slip = play.load(false);
    play.load(true);
    play.waitUntil(() => play.game.state.speed > 0);
    expect(play.loads()).toEqual(['sun', 'moon']);
    play.waitForTruck();
    expect(play.loads()).toEqual([undefined, undefined]);
    play.waitForCarts();
    expect(play.loads()).toEqual([undefined]);

    const [one, two] = [play.load(false), play.load(false)];
    expect(openCarts(play)).toEqual([]);
    play.waitUntil(() => play.game.state.speed > 0);
    expect(play.loads()).toEqual(['cat']);
    play.waitForTruck();
    play.waitUntil(hasEnded);
    expect(calls()).toEqual([
      'onQuestionStarted 1',
      'onQuestionPassed 1 sun',
      'onQuestionStarted 2',
      `onQuestionFailed 2 ${slip}`,
      'onQuestionStarted 3',
      `onQuestionFailed 3 ${one}`,
      `onQuestionFailed 3 ${two}`,
      'onActivityCompleted',
      'onActivityReachedEnd',
    ]);
  },
  60_000,
);

test('a second slip counts in the very frame in which the talk about the first one ends', async () => {
  play = await playTrain(trainProps({ stations: [['begins s: sun map dog']] }));
  play.skipOpening();
  play.load(false);
  const place = play.component(play.place(), 'hitTest').state;
  const over = { x: place.x + 90, y: place.y + 120 };
  play.press(play.cartWith(false).id);
  for (const y of [380, 420, over.y, over.y]) play.moveTo({ x: over.x, y });
  while (play.game.state.vocalState !== 'playlistComplete') play.run(1 / 60);
  play.release(over);
  play.waitForTruck();
  play.waitUntil(hasEnded);
  expect(calls().map((call) => call.split(' ')[0])).toEqual([
    'onQuestionStarted',
    'onQuestionFailed',
    'onQuestionFailed',
    'onActivityCompleted',
    'onActivityReachedEnd',
  ]);
});

test('resumed at the second question, the train is loaded as it was', async () => {
  play = await playTrain({ ...props, questionIndex: 1 });
  play.skipOpening();
  expect(calls()).toEqual(['onQuestionStarted 2']);
  expect(play.loads()).toEqual(['sun', undefined]);
  play.load(true);
  play.waitUntil(() => play.spoken.includes('/words/sun.mp3')); // unloaded with the others
  expect(play.loads()).toEqual([undefined, 'moon']);
});

test('a sign asks, a tap lets a cart speak, and a wrong one is talked about', async () => {
  play = await playTrain(trainProps({ stations: [['ends t: cat dog bus', 'contains a: hat pig hen']] }));
  play.skipOpening();
  play.run(2.5);
  expect(play.spoken).toEqual(['extraVocal_questionEndsWith', '/sounds/t.mp3']);
  const { id, word } = play.cartWith(false);
  play.tap(id);
  play.run(0.5);
  play.load(false);
  play.run(3);
  expect(play.spoken.slice(2)).toEqual([
    word?.audio.source,
    word?.audio.source,
    'extraVocal_feedbackEndsWith',
    word?.audio.phonemeSource,
    'extraVocal_feedbackFindEndsWith',
    '/sounds/t.mp3',
  ]);
  play.load(true);
  play.waitForCarts();
  const before = play.spoken.length;
  const hasty = play.cartWith(true);
  play.tap(hasty.id); // who knows what to do is not asked
  play.run(9);
  expect(play.spoken.slice(before)).toEqual([hasty.word?.audio.source]);
  play.run(20);
  expect(play.spoken.slice(before + 1)).toEqual(['/sounds/a.mp3', '/sounds/a.mp3']);
});

test('a wrong cart that is tried again at once does not stay red', async () => {
  play = await playTrain(props);
  play.skipOpening();
  const { id } = play.cartWith(false);
  play.load(false);
  play.load(false);
  play.run(1.3);
  expect(play.component(wagonOf(id), 'tint').state.hex).toBe(0xffffff);
});

test('let go beside the train, a cart rolls home; anywhere on the train, it takes the next empty place', async () => {
  play = await playTrain(props);
  play.skipOpening();
  const { id } = play.cartWith(true);
  const home = { ...play.component(id, 'position').state };
  play.drag(id, { x: 1000, y: 440 });
  play.run(0.5);
  expect(play.component(id, 'position').state).toMatchObject({ x: home.x, y: home.y });
  play.drag(id, 'trainEngine');
  play.waitForCarts();
  expect(play.loads()).toEqual(['sun', undefined]);
  const [loaded = ''] = play.engine.getIDsOfFilteredEntities('stBottomCart');
  play.drag(play.cartWith(true).id, loaded);
  play.run(0.5);
  expect(play.loads()).toEqual(['sun', 'moon']);
});

test('held, the engine goes fast until it is let go, and it says so', async () => {
  play = await playTrain(trainProps({ stations: [['begins s: sun map dog']] }));
  play.skipOpening();
  play.press('trainEngine');
  play.run(1);
  expect(play.game.state.speed).toBe(0);
  play.release('trainEngine');
  play.load(true);
  play.waitUntil(() => play.game.state.speed > 8);
  expect(play.singleton('soundEffect').get('chug')?.rate).toBe(0.5);
  play.press('trainEngine');
  play.run(0.5);
  expect(play.game.state.speed).toBeGreaterThan(20);
  expect(play.singleton('soundEffect').get('chug')?.rate).toBeGreaterThan(0.8);
  play.release('trainEngine');
  play.run(1.5);
  expect(play.game.state.speed).toBeLessThan(12);
  play.waitUntil(() => play.game.state.deliveryState !== 'sleep');
  expect(play.singleton('soundEffect').get('chug')).toBeUndefined();
});

test('what stands beside the line has one surprise', async () => {
  play = await playTrain(trainProps({ stations: [['begins s: sun map dog']] }));
  play.skipOpening();
  play.load(true);
  const isInSight = (id: string) => {
    const { x } = play.component(id, 'display').state;
    return x > 200 && x < 1000;
  };
  const seen = () => play.engine.getIDsOfFilteredEntities('stProp').find(isInSight) ?? '';
  play.waitUntil(() => seen() !== '');
  const move = () => play.component(prop, 'spine').getAnimNamesForTrack().join();
  const prop = seen();
  expect(move()).toBe('idle');
  const { x, y } = play.component(prop, 'display').state;
  const there = { x, y: y - 250 };
  play.tap(there);
  const surprise = move();
  expect(surprise).not.toBe('idle');
  play.run(0.2);
  const sounds = Object.keys(play.singleton('soundEffect').state.soundBits);
  play.tap(there);
  expect(move()).toBe(surprise);
  expect(Object.keys(play.singleton('soundEffect').state.soundBits)).toEqual(sounds);
});

test('it can be played by keyboard', async () => {
  play = await playTrain(props);
  play.enter('Skip');
  play.waitForCarts();
  play.enter('sun');
  play.run(0.2);
  expect(new Set(play.choices())).toEqual(new Set(['Put it in cart 1', 'Put it in cart 2']));
  play.enter('Put it in cart 1');
  play.run(0.5);
  expect(calls().at(-1)).toBe('onQuestionPassed 1 sun');
});

test.each([
  { stations: [['middle s: sun map']], complaint: 'Switch not found - phoneme.location middle' },
  { stations: [[]], complaint: 'There is a station without questions' },
  { stations: [['begins s: ']], complaint: 'No word has the sound "s"' },
  { stations: [['ends s: bus map']], extras: [], complaint: 'Missing asset for: intro' },
])('$complaint', async ({ complaint, ...request }) => {
  const broken = { ...trainProps({ stations: [] }), ...trainProps(request as never) };
  await expect(playTrain(broken)).rejects.toThrow(complaint);
});

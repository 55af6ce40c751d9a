import { afterEach, expect, test } from 'vitest';
import { wordOf } from '../../characters/vaveriza';
import { VAVERIZA_CARD } from '../../characters/vaveriza/assets';
import { CARD_DIPS } from '../../characters/vaveriza/frames';
import { playWhackAMunk, whackProps } from './fixtures';

let play: Awaited<ReturnType<typeof playWhackAMunk>>;
afterEach(() => play?.leave());

const TWO_LEVELS = whackProps({ sound: 'sh', mirrored: 'sh' }, { sound: 'ng' });
const CALLS = ['onPreloaderReady', 'onActivityReady', 'onActivityStarted', 'onActivityCompleted', 'onExit'];
const hasEnded = () => play.host.names().includes('onExit');
const isBoardOut = () => play.engine.entityApi.hasEntity('gameOverBackdrop');
const verdict = () => play.component('gameOverBackdrop_text', 'text').state.text;

test.each([{ isPausedAlways: false }, { isPausedAlways: true }])(
  'all levels, from the first, to the board with its hearts (paused after every frame: $isPausedAlways)',
  async ({ isPausedAlways }) => {
    play = await playWhackAMunk({ props: TWO_LEVELS, isPausedAlways });
    for (let found = 0; found < 3; found += 1) play.whack(true);
    expect(play.questions.getPercentDone()).toBe(50);
    play.run(0.1);
    const sounds = Object.values(play.singleton('soundEffect').state.soundBits);
    expect(sounds.map(({ assetKey }) => assetKey)).not.toContain('wrong01'); // the level is won
    play.waitForLevel();
    play.whack(false);
    for (let found = 0; found < 3; found += 1) play.whack(true);
    play.waitUntil(isBoardOut);
    expect(play.vaverizas()).toEqual([]);
    play.run(0.2);
    expect(verdict()).toBe('Game Complete!');
    play.waitUntil(hasEnded);
    expect(play.host.names()).toEqual(CALLS);
    const said = play.spoken.filter((key) => !key.startsWith('/'));
    const kinds = ['intro', 'instruct', 'streak', 'instruct', 'wrong', 'streak'];
    expect(said.map((key) => key.replace(/^extra[vV]ocal_/, '').replace(/_?\d+$/, ''))).toEqual(kinds);
  },
  60_000,
);

test('three slips end the game, when nobody is out any more, and nothing costs twice', async () => {
  play = await playWhackAMunk({ props: TWO_LEVELS });
  while (!play.questions.isOutOfLives()) {
    play.run(0.1);
    const card = play.vaverizas().find(({ isOpen, isCorrect }) => isOpen && !isCorrect);
    if (!card) continue;
    play.tap(card.id);
    const slips = play.questions.getNumWrongAttempts();
    play.tap(card.id); // its card has burst
    expect(play.questions.getNumWrongAttempts()).toBe(slips);
  }
  play.waitUntil(isBoardOut);
  expect(play.vaverizas()).toEqual([]);
  play.run(0.2);
  expect(verdict()).toBe('Game Over!');
  play.waitUntil(hasEnded);
  expect(play.host.names()).toEqual(CALLS);
});

test('a hand that slips as it strikes hits all the same', async () => {
  play = await playWhackAMunk({ props: TWO_LEVELS });
  play.waitForCard(true);
  const { id } = play.vaverizas().find(({ isOpen, isCorrect }) => isOpen && isCorrect) ?? { id: '' };
  const { x, y } = play.component(id, 'hitTest').state;
  play.press({ x: x + 100, y: y + 200 });
  play.moveTo({ x: x + 130, y: y + 200 });
  play.release({ x: x + 130, y: y + 200 });
  play.run(0.1);
  expect(play.questions.state.numFound).toBe(1);
});

test('a right card that goes home unseen costs a life, any other does not', async () => {
  play = await playWhackAMunk({ props: TWO_LEVELS });
  play.waitForCard(true);
  play.run(3.9); // others have come, and gone
  expect(play.questions.state.lives).toBe(3);
  play.run(1);
  expect(play.questions.state.lives).toBe(2);
  expect(play.questions.state.correctAnswerIsActive).toBe(false);
});

test('a pause in the opening picture holds it, and the game plays on after it', async () => {
  play = await playWhackAMunk({ props: TWO_LEVELS });
  const scale = () => play.component('openingPicture', 'scale').state.x;
  play.tap('pauseBtn');
  play.run(0.1);
  const before = scale();
  play.run(5);
  expect(scale()).toBe(before);
  expect(play.host.names()).not.toContain('onActivityStarted');
  play.enter('Continue');
  play.run(0.5);
  expect(scale()).toBeLessThan(before);
  play.whack(true);
  expect(play.questions.state.numFound).toBe(1);
});

test('a letter with a tail stands higher, so that its card does not cut it off', async () => {
  play = await playWhackAMunk({ props: whackProps({ sound: 'p', wrong: ['b'] }) });
  const heightOf = (isRight: boolean) => {
    play.waitForCard(isRight);
    const card = play.vaverizas().find(({ isOpen, isCorrect }) => isOpen && isCorrect === isRight);
    return play.component(wordOf(card?.id ?? ''), 'vaverizaWord').state.homeY;
  };
  expect(heightOf(true)).toBeLessThan(heightOf(false) - 10);
});

test('a word goes down with its card, also where frames are few', async () => {
  play = await playWhackAMunk({ props: TWO_LEVELS, frameRate: 20 });
  play.waitForCard(false);
  const { id } = play.vaverizas().find(({ isOpen, isCorrect }) => isOpen && !isCorrect) ?? { id: '' };
  const readable = Object.keys(CARD_DIPS).map((frame) => VAVERIZA_CARD[Number(frame)]);
  const seen = new Set<boolean>();
  while (play.engine.entityApi.hasEntity(id)) {
    const card = play.component(`${id}_card_entity`, 'texture').state.texture;
    const isWritten = play.component(wordOf(id), 'display').state.visible;
    expect(isWritten, card).toBe(readable.includes(card));
    seen.add(isWritten);
    play.run(1 / 20);
  }
  expect(seen).toEqual(new Set([true, false]));
});

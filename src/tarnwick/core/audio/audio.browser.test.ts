import { Howler } from 'howler';
import { afterEach, beforeAll, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { soundFile } from '../../testing/smallFiles';
import { NON_CRITICAL_FILE_PLACEHOLDER, VOCAL_ON_ITS_WAY } from '../assets/assetDescriptors';
import assets from '../components/assets';
import soundEffect from '../components/soundEffect';
import vocalSound from '../components/vocalSound';
import type { Context } from '../context';
import { definePackage } from '../definePackage';
import { create as createEngine, type Engine } from '../registry';
import { create as soundEffectSystem } from './soundEffectSystem';
import { create as vocalSoundSystem } from './vocalSoundSystem';

const sound = definePackage({
  systems: [soundEffectSystem, vocalSoundSystem],
  components: [assets, soundEffect, vocalSound],
  singletons: ['assets', 'soundEffect', 'vocalSound'],
});

async function dataAddress(seconds: number) {
  const file = await fetch(await soundFile(seconds));
  const bytes = new Uint8Array(await file.arrayBuffer());
  return `data:audio/mpeg;base64,${btoa(String.fromCharCode(...bytes))}`;
}

let files: { short: string; long: string; missing: string; broken: string };
let ear: AnalyserNode;
beforeAll(async () => {
  files = {
    short: await dataAddress(0.1),
    long: await dataAddress(3),
    missing: NON_CRITICAL_FILE_PLACEHOLDER,
    broken: 'data:audio/mpeg;base64,AAAA',
  };
});

/** Whether anything can be heard. */
function isHeard() {
  const samples = new Float32Array(ear.fftSize);
  ear.getFloatTimeDomainData(samples);
  return samples.some((sample) => Math.abs(sample) > 0.005);
}

let engine: Engine;
let effects: Components['soundEffect'];
let speech: Components['vocalSound'];
beforeEach(() => {
  engine = createEngine();
  sound.register({ engine } as Context);
  const { state } = engine.getSingleton('assets');
  Object.assign(state.sfx, files);
  Object.assign(state.vocal, files);
  effects = engine.getSingleton('soundEffect');
  speech = engine.getSingleton('vocalSound');
});
afterEach(async () => {
  engine.resetEngine();
  await vi.waitFor(() => expect(isHeard()).toBe(false), 10_000);
});

const FRAME = 1 / 60;
const until = (isReached: () => unknown) =>
  vi.waitFor(
    () => {
      engine.update(FRAME);
      expect(isReached()).toBeTruthy();
    },
    { interval: 5, timeout: 10_000 },
  );
/** Frames for a while of real time. */
async function listen(seconds: number) {
  const end = performance.now() + seconds * 1000;
  let wasHeard = false;
  while (performance.now() < end) {
    engine.update(FRAME);
    await new Promise((resolve) => setTimeout(resolve, 10));
    wasHeard ||= isHeard();
  }
  return wasHeard;
}

/** As on a page that nobody has touched: other tests may have clicked in this window, which the browser remembers. */
function holdSoundsUntilTouched() {
  const touched = new Promise((resolve) =>
    document.addEventListener('pointerdown', resolve, { once: true, capture: true }),
  );
  class WaitingContext extends AudioContext {
    constructor() {
      super();
      this.suspend();
    }
    override get state() {
      return 'suspended' as const;
    }
    override async resume() {
      await touched;
      Reflect.deleteProperty(WaitingContext.prototype, 'state');
      return super.resume();
    }
  }
  vi.stubGlobal('AudioContext', WaitingContext);
}

test('speech waits for the first touch of the page, then starts by itself', async () => {
  holdSoundsUntilTouched();
  speech.add('short');
  await until(() => Howler.masterGain);
  ear = new AnalyserNode(Howler.ctx);
  Howler.masterGain.connect(ear);
  expect(await listen(0.3)).toBe(false);
  expect(speech.state.hasPlaylistFinished).toBe(false);
  await userEvent.click(document.body);
  await until(() => speech.state.hasPlaylistFinished);
});

test('the touch that wakes the sounds may end their view too', async () => {
  type Waking = { _onresume: unknown[]; _emit(event: 'resume'): void };
  const player = Howler as unknown as { state: string; _howls: Waking[] };
  player.state = 'suspending'; // sounds wait, as before the first touch
  effects.add({ assetKey: 'long' });
  await until(() => player._howls.some((sound) => sound._onresume.length > 0));
  player.state = 'running';
  for (const sound of player._howls) sound._emit('resume');
  engine.resetEngine();
  expect(await listen(0.2)).toBe(false);
  expect(player._howls).toEqual([]);
});

test('speech is heard after the tablet has halted the player, as when headphones are pulled out', async () => {
  await Howler.ctx.suspend();
  speech.add('long');
  await until(isHeard);
});

test('speech goes on where the player never wakes, as in Firefox without a loudspeaker', async () => {
  await userEvent.click(document.body);
  const player = Howler as unknown as { state: string };
  onTestFinished(() => {
    vi.restoreAllMocks();
    player.state = 'running';
  });
  player.state = 'suspended';
  vi.spyOn(Howler.ctx, 'resume').mockReturnValue(new Promise(() => {}));
  speech.add('short');
  speech.add('short');
  await until(() => speech.state.hasPlaylistFinished);
});

test('sounds without end go on when the player wakes late, as after a call on a tablet', async () => {
  await userEvent.click(document.body);
  type Waking = { _emit(event: 'resume'): void };
  const player = Howler as unknown as { state: string; _howls: Waking[] };
  player.state = 'suspended';
  const sleep = vi.spyOn(Howler.ctx, 'resume').mockReturnValue(new Promise(() => {}));
  onTestFinished(() => {
    sleep.mockRestore();
    player.state = 'running';
  });
  effects.add({ assetKey: 'short', instanceName: 'wind', loopForever: true });
  await until(() => effects.get('wind')?.hasErrored);
  player.state = 'running';
  for (const sound of player._howls) sound._emit('resume');
  await until(() => (effects.get('wind')?.completedLoops ?? 0) > 2);
});

test('speech that is on its way is waited for, and so is what follows it', async () => {
  const { vocal } = engine.getSingleton('assets').state;
  vocal.late = VOCAL_ON_ITS_WAY;
  speech.add('late');
  speech.add('short');
  expect(await listen(0.3)).toBe(false);
  expect(speech.getPlaylistAssetKeys()).toEqual(['late', 'short']);
  vocal.late = files.short;
  await until(() => speech.state.hasPlaylistFinished);
});

test('speech that is cut short as it ends does not silence what follows', async () => {
  type Ending = { _emit(event: 'end'): void };
  const player = Howler as unknown as { _howls: Ending[] };
  speech.add('long');
  await until(speech.isPlaying);
  for (const sound of player._howls) sound._emit('end'); // the player tells of it a moment later
  speech.clearPlaylist();
  speech.add('short');
  engine.update(FRAME);
  await until(() => speech.state.hasPlaylistFinished);
});

test('a sound plays as often as asked, then is gone', async () => {
  effects.add({ assetKey: 'short', requiredLoops: 3, instanceName: 'drum' });
  const drum = effects.get('drum');
  await until(isHeard);
  await until(() => drum?.hasCompleted);
  expect(drum?.completedLoops).toBe(3);
  engine.update(FRAME);
  expect(effects.get('drum')).toBeUndefined();
});

test('the same sound again, while the first still plays, is heard once more and not twice', async () => {
  type Playing = { _sounds: { _paused: boolean }[] };
  const player = Howler as unknown as { _howls: Playing[] };
  for (const instanceName of ['first', 'second']) {
    effects.add({ assetKey: 'long', instanceName });
    await until(() => effects.get(instanceName)?.hasStarted);
  }
  await listen(0.1);
  const plays = player._howls.flatMap(({ _sounds }) => _sounds.filter(({ _paused }) => !_paused));
  expect(plays).toHaveLength(2);
});

test('a delay counts frame time', async () => {
  effects.add({ assetKey: 'short', delay: 0.5, instanceName: 'late' });
  const isWaiting = () => {
    engine.update(0.25);
    return effects.get('late')?.needsToPlay;
  };
  expect([isWaiting(), isWaiting(), isWaiting()]).toEqual([true, true, false]);
});

test('all sound halts while the engine is paused and goes on from there', async () => {
  effects.add({ assetKey: 'long', instanceName: 'music' });
  speech.add('long');
  await until(() => effects.get('music')?.hasStarted && speech.isPlaying());
  engine.pauseEngine();
  await listen(0.1);
  expect(await listen(0.2)).toBe(false);
  engine.resumeEngine();
  await until(isHeard);
  expect(effects.get('music')?.completedLoops).toBe(0);
});

test('a sound asked for just before a pause stays silent until the engine goes on', async () => {
  effects.add({ assetKey: 'long' });
  engine.update(FRAME);
  engine.pauseEngine();
  expect(await listen(0.3)).toBe(false);
  engine.resumeEngine();
  await until(isHeard);
});

test('muting silences at once, whatever fades in; unmuting brings back what plays, however loud', async () => {
  effects.add({ assetKey: 'long', instanceName: 'music', volume: 1.5 });
  await until(isHeard);
  effects.state.areSoundEffectsMuted = true;
  await listen(0.1);
  effects.fadeVolume('music', 1, 0.1);
  expect(await listen(0.2)).toBe(false);
  effects.state.areSoundEffectsMuted = false;
  await until(isHeard);
});

test('a reset of the engine ends every sound', async () => {
  effects.add({ assetKey: 'long', loopForever: true });
  speech.add('long');
  await until(isHeard);
  engine.resetEngine();
  await vi.waitFor(() => expect(isHeard()).toBe(false), 10_000);
});

test('nobody waits for the beginning of an effect that cannot be heard', () => {
  effects.add({ assetKey: 'missing', delay: 1, tag: 'dialogue' });
  engine.update(FRAME);
  engine.update(FRAME);
  expect(effects.hasSoundBitWithTag('dialogue')).toBe(false);
});

test.each(['missing', 'broken'])('a %s effect ends unheard and frees its name', async (assetKey) => {
  effects.add({ assetKey, instanceName: 'line', tag: 'dialogue' });
  await until(() => !effects.hasSoundBitWithTag('dialogue'));
  effects.add({ assetKey, instanceName: 'line', loopForever: true });
  engine.update(FRAME);
  effects.deleteSound('line');
  engine.update(FRAME);
  expect(effects.get('line')).toBeUndefined();
});

test('vocals follow one another without overlap; one that fails counts as ended', async () => {
  for (const key of ['short', 'broken', 'missing', 'short']) speech.add(key);
  const speaking = new Set<string>();
  await until(() => {
    const started = speech.state.vocalBits.filter(({ hasStarted }) => hasStarted);
    expect(started.length).toBeLessThanOrEqual(1);
    for (const { instanceName } of started) speaking.add(instanceName);
    return speech.state.hasPlaylistFinished;
  });
  expect([...speaking]).toEqual(['vocalBit_0', 'vocalBit_3']);
  expect(speech.isPlaying()).toBe(false);

  speech.add('short');
  expect(speech.state.hasPlaylistFinished).toBe(false);
  await until(() => speech.state.hasPlaylistFinished);
});

test('clearing the playlist cuts the speech short', async () => {
  speech.add('long');
  speech.add('long');
  await until(isHeard);
  speech.clearPlaylist();
  expect(speech.isPlaying()).toBe(false);
  await listen(0.1);
  expect(await listen(0.2)).toBe(false);
});

test.each([
  { request: { volume: -1 }, message: "Volume must be >= 0. assetKey: 'short', volume: -1" },
  { request: { delay: -1 }, message: "Delay must be >= 0. assetKey: 'short', delay: -1" },
  { request: { stereo: 2 }, message: "Stereo must be between -1 and 1. assetKey: 'short', stereo: 2" },
  {
    request: { requiredLoops: -1 },
    message: "RequiredLoops must be >= 0. assetKey: 'short', requiredLoops: -1",
  },
  { request: { instanceName: 'taken' }, message: 'A soundBit already exists with this instanceName: taken' },
])('an impossible request is refused: $message', ({ request, message }) => {
  effects.add({ assetKey: 'short', instanceName: 'taken' });
  expect(() => effects.add({ assetKey: 'short', ...request })).toThrow(message);
});

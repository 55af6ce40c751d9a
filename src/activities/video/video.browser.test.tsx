import '../../../tests/singleClicks';
import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { initialState } from '../common/activityReducer';
import { silentFilm } from './fixtures';
import VideoActivity from './VideoActivity';
import { VideoPlayer } from './VideoPlayer';
import type { VideoEvent } from './videoEvents';

const PATIENCE = { timeout: 20_000 };
const silence = (seconds: number) =>
  URL.createObjectURL(new Blob([silentFilm(seconds)], { type: 'audio/wav' }));

let root: Root;
let told: VideoEvent[];
let hasFailed: boolean;
const onContinue = vi.fn();
beforeEach(() => {
  told = [];
  hasFailed = false;
  root = createRoot(document.body.appendChild(document.createElement('div')));
});
afterEach(() => root.unmount());

async function show(source: string) {
  flushSync(() =>
    root.render(
      <VideoPlayer
        source={source}
        onEvent={(event) => told.push(event)}
        onFailed={() => {
          hasFailed = true;
        }}
        onContinue={onContinue}
      />,
    ),
  );
}
const button = (name: string) => page.getByRole('button', { name });
const film = () => document.querySelector('video') as HTMLVideoElement;
const newlyTold = () => told.splice(0).map(({ kind, message }) => `${kind}: ${message}`);

test('each control tells once what was done, and shows how the film stands', async () => {
  await show(silence(65));
  await expect.element(page.getByText('00:00 / 01:05')).toBeVisible();
  await button('Play').click();
  await expect.element(button('Pause')).toBeVisible();
  expect(told.at(-1)).toMatchObject({ paused: true, currentTime: 0, volume: 1 }); // as it was found
  await button('Pause').click();
  await button('Sound off').click();
  await expect.element(page.getByRole('slider', { name: 'Volume' })).toHaveValue('0');
  await page.getByRole('slider', { name: 'Volume' }).click();
  expect(film()).toMatchObject({ muted: true, volume: 0.5 });
  await button('Sound on').click();
  expect(newlyTold()).toEqual([
    'VideoInitialized: Video Initialized',
    'VideoPlayed: Pressed Play',
    'VideoPaused: Pressed Paused',
    'VideoMuted: Pressed Mute',
    'VideoVolumeChanged: Pressed Mute',
    'VideoMuted: Pressed Mute',
  ]);
  root.render(null);
  await expect.poll(newlyTold, PATIENCE).toEqual(['VideoTerminated: User Cancelled Video']);
});

test('a double click plays the film, and mutes it, as one click does', async () => {
  await show(silence(65));
  await button('Play').dblClick();
  await button('Sound off').dblClick();
  expect(film()).toMatchObject({ paused: false, muted: true });
});

test('where the volume is put back a moment after it was set, no slider ever shows', async () => {
  const volume = Object.getOwnPropertyDescriptor(HTMLMediaElement.prototype, 'volume') as PropertyDescriptor;
  let taken = 1;
  Object.defineProperty(HTMLMediaElement.prototype, 'volume', {
    configurable: true,
    get: () => taken,
    set(value: number) {
      taken = value;
      setTimeout(() => {
        taken = 1;
      });
    },
  });
  onTestFinished(() => void Object.defineProperty(HTMLMediaElement.prototype, 'volume', volume));
  await show(silence(1));
  const slider = page.getByRole('slider', { name: 'Volume' });
  expect(slider.query()).toBeNull();
  await expect.element(button('Sound off')).toBeVisible();
  expect(slider.query()).toBeNull();
});

test('the place in the film is chosen by pointer and by keys, and the film goes on from there', async () => {
  await show(silence(60));
  const place = page.getByRole('slider', { name: 'Place in the film' });
  await expect.element(place).toHaveAttribute('max', '60');
  newlyTold();
  const scrubbed = ['VideoScrubStarted: Started Scrubbing', 'VideoScrubEnded: Ended Scrubbing'];
  await place.click();
  expect(newlyTold()).toEqual(scrubbed);
  expect(film().paused).toBe(false);
  expect(film().currentTime).toBeCloseTo(30, -1);
  await userEvent.keyboard('{ArrowRight>3/}');
  expect(newlyTold()).toEqual(scrubbed);
  expect(film().currentTime).toBeCloseTo(39, -1);
});

test('a film ends once, also when it is seen again, and then leads on', async () => {
  await show(silence(1));
  for (let time = 0; time < 2; time += 1) {
    await button('Play').click();
    await expect.element(button('Continue')).not.toBeInTheDocument();
    await expect.poll(() => film().ended, PATIENCE).toBe(true);
    await expect.element(button('Play')).toBeVisible();
  }
  expect(newlyTold().filter((event) => event === 'VideoEnded: Video Ended')).toHaveLength(1);
  await button('Continue').click();
  expect(onContinue).toHaveBeenCalledOnce();
});

test('who goes on from the end of a film has finished it, and who leaves has not', async () => {
  const [onExit, onGoToMissions] = [vi.fn(), vi.fn()];
  const state = { ...initialState, videoSource: silence(1) };
  flushSync(() => root.render(<VideoActivity userId="" {...{ state, onExit, onGoToMissions }} />));
  await button('Play').click();
  await expect.element(button('Continue'), PATIENCE).toBeVisible();
  await button('Continue').click();
  expect([onExit, onGoToMissions].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  await button('Exit').click();
  expect([onExit, onGoToMissions].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

test('a film that does not load says so, is tried again, and holds nobody up', async () => {
  await show('data:video/mp4,nothing');
  await expect.poll(() => hasFailed, PATIENCE).toBe(true);
  hasFailed = false;
  await button('Try again').click();
  await expect.poll(() => hasFailed, PATIENCE).toBe(true);
  newlyTold();
  onContinue.mockClear();
  await button('Continue').click();
  expect(newlyTold()).toEqual(['VideoEnded: Video Ended']);
  expect(onContinue).toHaveBeenCalledOnce();
});

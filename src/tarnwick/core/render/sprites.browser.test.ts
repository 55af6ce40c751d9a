import { expect, onTestFinished, test, vi } from 'vitest';
import { readPixels } from '../../testing/pixels';
import { startStage } from '../../testing/startStage';
import { pixelDensity } from '../canvas/pixelDensity';
import { createRotation } from '../componentFactories';
import type { AnimationRecord } from '../components/animation';

vi.mock('../canvas/pixelDensity', { spy: true });

const SQUARE =
  '<svg xmlns="http://www.w3.org/2000/svg" width="10" height="10"><path d="M0 0h10v10H0Z" fill="red"/></svg>';

test('a sprite keeps its corner when it grows, a vector image its pivot', async () => {
  const view = startStage();
  view.singleton('assets').state.svgString.square = encodeURIComponent(SQUARE);
  const rotation = createRotation({ pivotX: 5, pivotY: 5 });
  view.engine.entityApi.addComponent(
    view.createSprite({ texture: 'blue', x: 50, y: 40, scale: 2 }),
    rotation,
  );
  view.engine.entityApi.addComponent(
    view.createSvg({ id: 'svg', svgKey: 'square', x: 100, y: 40, scale: 2 }),
    rotation,
  );
  view.frame();
  expect(view.component('svg', 'display').state).toMatchObject({ width: 20, height: 20 });
  await vi.waitFor(async () => {
    const colourAt = await readPixels(view);
    expect([49, 50, 69, 70].map((x) => colourAt(x, 45))).toEqual(['none', '0000ff', '0000ff', 'none']);
    expect([94, 95, 114, 115].map((x) => colourAt(x, 45))).toEqual(['none', 'ff0000', 'ff0000', 'none']);
  }, 10_000);
});

test('a vector image is drawn once for all who show it, and again for another window or screen', () => {
  const view = startStage();
  const { svgString, rasterizedSvgs } = view.singleton('assets').state;
  svgString.square = encodeURIComponent(SQUARE);
  for (const id of ['one', 'two']) view.createSvg({ id, svgKey: 'square' });
  view.frame();
  view.singleton('camera').setActualHeight(300);
  view.frame();
  vi.mocked(pixelDensity).mockReturnValue(2);
  onTestFinished(() => void vi.mocked(pixelDensity).mockReset());
  view.frame();
  const drawings = Object.values(rasterizedSvgs).map(({ source }) => source.pixelWidth);
  expect(drawings).toEqual([10, 30, 60]);
  const { drawnSVGs } = view.singleton('render').state;
  expect(drawnSVGs.one?.texture).toBe(Object.values(rasterizedSvgs).at(-1));
  expect(view.component('two', 'display').state.height).toBe(10);
});

test('a vector image that was lost with the graphics is drawn again', () => {
  const view = startStage();
  const { svgString, rasterizedSvgs } = view.singleton('assets').state;
  svgString.square = encodeURIComponent(SQUARE);
  view.createSvg({ id: 'one', svgKey: 'square' });
  view.frame();
  const canvas = Object.values(rasterizedSvgs)[0]?.source.resource as HTMLCanvasElement;
  const middle = () => [...(canvas.getContext('2d')?.getImageData(5, 5, 1, 1).data ?? [])];
  canvas.getContext('2d')?.reset();
  expect(middle()).toEqual([0, 0, 0, 0]);
  canvas.dispatchEvent(new Event('contextrestored'));
  return vi.waitFor(() => expect(middle()).toEqual([255, 0, 0, 255]));
});

test('tints of every form, and white again without one', () => {
  const view = startStage();
  view.createSprite({ id: 'card', texture: 'white', tint: '#ff8000' });
  const tint = view.component('card', 'tint');
  const drawnTint = () => {
    view.frame();
    return view.singleton('render').state.drawnSprites.card?.tint;
  };
  expect(drawnTint()).toBe(0xff8000);
  tint.setTint('0x00ff00');
  expect(drawnTint()).toBe(0x00ff00);
  Object.assign(tint.state, { h: 240, s: 1, l: 0.5 }); // as a tween does
  expect(drawnTint()).toBe(0x0000ff);
  tint.clearTint();
  expect(drawnTint()).toBe(0xffffff);
  tint.setTint('red');
  expect(drawnTint()).toBe(0xff0000);
  view.engine.entityApi.removeComponent('card', 'tint');
  expect(drawnTint()).toBe(0xffffff);
});

test('a missing picture is told with a hint, and the view goes on', () => {
  const view = startStage();
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { texture } = view.singleton('assets').state;
  texture['tile.png'] = texture.red as NonNullable<typeof texture.red>;
  view.createSprite({ id: 'one', texture: 'tile' });
  view.createSprite({ id: 'two', texture: 'title.png' });
  view.frame();
  const told = errors.mock.calls.map((line) => line.join(' '));
  expect(told[0]).toBe(
    "Texture not found: 'tile' \n'tile.png' has been loaded. Did you mean this instead?\n Needed for entity id: one",
  );
  expect(told[2]).toContain('Check the spelling of your asset.');
  errors.mockRestore();
});

test.each<{ record: AnimationRecord; next?: AnimationRecord; shows: string; why: string }>([
  { record: {}, shows: '12301230', why: 'it loops' },
  { record: { playback: 'playbackYoyo' }, shows: '12321012', why: 'each turning frame shows once' },
  { record: { playback: 'playbackOnce' }, shows: '12333333', why: 'it stops on its last frame' },
  {
    record: { playback: 'playbackOnce', end: 2 },
    next: { start: 1, end: 3 },
    shows: '12123123',
    why: 'the queue follows',
  },
  { record: { start: 3, end: 0, direction: -1 }, shows: '21032103', why: 'it runs backwards' },
  { record: { speed: 0.5 }, shows: '01122330', why: 'half as fast' },
])('frame animation $record: $why', ({ record, next, shows }) => {
  const view = startStage();
  const { texture } = view.singleton('assets').state;
  for (const name of '0123') texture[name] = texture.red as NonNullable<typeof texture.red>;
  view.createSpriteAnim({ id: 'moth', frames: ['0', '1', '2', '3'] });
  const animation = view.component('moth', 'animation');
  animation.play({ speed: 1, ...record });
  if (next) animation.addToQueue(next);
  const shown = Array.from(shows, () => {
    view.frame();
    return view.component('moth', 'texture').state.texture;
  });
  expect(shown.join('')).toBe(shows);
  expect(animation.state.finished).toBe(record.playback === 'playbackOnce' && !next);
});

test('frame animation keeps its pace though real frames come a little early', () => {
  const view = startStage();
  const { texture } = view.singleton('assets').state;
  for (const name of '0123') texture[name] = texture.red as NonNullable<typeof texture.red>;
  view.createSpriteAnim({ id: 'moth', frames: ['0', '1', '2', '3'] });
  view.component('moth', 'animation').play({ speed: 0.5 });
  const shown = Array.from('01122330', () => {
    view.engine.update(0.0166);
    return view.component('moth', 'texture').state.texture;
  });
  expect(shown.join('')).toBe('01122330');
});

test.each<{ record: AnimationRecord; shows: string }>([
  { record: { playback: 'playbackOnce' }, shows: '1344' },
  { record: { playback: 'playbackYoyo' }, shows: '13421013' },
])('drawn twenty times a second, frame animation $record leaves out frames, but never its end', (drawn) => {
  const view = startStage();
  const { texture } = view.singleton('assets').state;
  for (const name of '01234') texture[name] = texture.red as NonNullable<typeof texture.red>;
  view.createSpriteAnim({ id: 'moth', frames: [...'01234'] });
  view.component('moth', 'animation').play({ speed: 0.5, ...drawn.record });
  const shown = Array.from(drawn.shows, () => {
    view.engine.update(1 / 20);
    return view.component('moth', 'texture').state.texture;
  });
  expect(shown.join('')).toBe(drawn.shows);
});

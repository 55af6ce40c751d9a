import { Container, Sprite, Texture } from 'pixi.js';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { plainTexture } from '../../testing/startStage';
import { pixelDensity } from './pixelDensity';
import { type StageRenderer, startRenderer } from './renderer';

vi.mock('./pixelDensity', { spy: true });

let canvas: HTMLCanvasElement;
let renderer: StageRenderer;
let stage: Container;

beforeEach(() => {
  stage = new Container();
  stage.addChild(Object.assign(new Sprite(Texture.WHITE), { width: 200, height: 200 }));
  canvas = document.createElement('canvas');
  renderer = startRenderer(canvas, 100, 50);
});
afterEach(() => renderer.destroy());

/** The canvas keeps its picture only until the browser has shown it. */
function colourAt(x: number, y: number) {
  const copy = Object.assign(document.createElement('canvas'), {
    width: canvas.width,
    height: canvas.height,
  });
  const context = copy.getContext('2d') as CanvasRenderingContext2D;
  context.drawImage(canvas, 0, 0);
  return [...context.getImageData(x, y, 1, 1).data];
}

test('draws once it has started, at the last size it was given', async () => {
  expect(renderer.render(stage)).toBe(false);
  renderer.resize(200, 80);
  await renderer.started;
  expect(renderer.render(stage)).toBe(true);
  const corner = colourAt(canvas.width - 1, canvas.height - 1);
  expect([canvas.clientWidth || canvas.width / devicePixelRatio, corner]).toEqual([
    200,
    [255, 255, 255, 255],
  ]);
});

test('dragged to a finer screen it has as many pixels as that', async () => {
  await renderer.started;
  vi.mocked(pixelDensity).mockReturnValue(1.5);
  onTestFinished(() => void vi.mocked(pixelDensity).mockReset());
  renderer.render(stage);
  expect([canvas.width, canvas.height]).toEqual([150, 75]);
});

test('a canvas cannot serve a second view: its GPU context is gone', () => {
  expect(() => startRenderer(canvas, 100, 50)).toThrow('A canvas serves one view');
});

test('graphics that fail while a view starts are an error, and do not hang the page', async () => {
  await renderer.started;
  let compiled = 0;
  const { prototype } = WebGL2RenderingContext;
  const failing = vi.spyOn(prototype, 'getShaderParameter').mockImplementation(() => {
    compiled += 1;
    if (compiled > 100) throw new Error('It never ends');
    return false;
  });
  onTestFinished(() => failing.mockRestore());
  const second = startRenderer(document.createElement('canvas'), 100, 50);
  await second.started;
  expect(() => second.render(stage)).toThrow('The graphics fail');
});

test('a lost GPU context may come back with all its pictures; one that stays away is an error', async () => {
  await renderer.started;
  for (let i = 0; i < 20; i++) stage.addChild(new Sprite(plainTexture('red'))); // more than 16 were lost for good
  renderer.render(stage);
  const loss = canvas.getContext('webgl2')?.getExtension('WEBGL_lose_context') as WEBGL_lose_context;
  loss.loseContext();
  expect(renderer.render(stage)).toBe(false);
  await new Promise((resolve) => setTimeout(resolve)); // the browser tells of the loss first
  loss.restoreContext();
  await vi.waitFor(() => expect(renderer.render(stage)).toBe(true));
  expect(colourAt(5, 5)).toEqual([255, 0, 0, 255]);
  loss.loseContext();
  expect(() => {
    for (let frame = 0; frame < 600; frame++) renderer.render(stage);
  }).toThrow('The GPU context was lost');
});

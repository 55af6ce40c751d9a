import { Container, Sprite, Texture } from 'pixi.js';
import { benchmark } from '../../../tests/benchmark';
import { takeOverFrames } from '../testing/frames';
import { median, usual } from '../testing/timing';
import { corePackage, createCoreFactory, createMovement, createView } from '.';
import { startRenderer } from './canvas/renderer';

const SPRITES = 1000;
const FRAMES = 400;
const [WIDTH, HEIGHT] = [1280, 768];

const placeOf = (i: number) => ({ x: (i * 37) % WIDTH, y: (i * 59) % HEIGHT });
const speedOf = (i: number) => ({ x: (i % 7) - 3, y: (i % 5) - 2 });

const { requestAnimationFrame } = window; // the view gets frames of our own
const browserFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));

/** The script's share of a frame: what the graphics card does, it does meanwhile. */
async function timeFrames(frame: () => void) {
  const times: number[] = [];
  for (let i = 0; i < FRAMES; i++) {
    await browserFrame();
    const start = performance.now();
    frame();
    times.push(performance.now() - start);
  }
  return usual(times.slice(FRAMES / 2)); // the first ones are still being compiled
}

/** Both canvases are on show in the page: a hidden one costs less to draw on. */
async function timePlainLoop() {
  const canvas = document.createElement('canvas');
  document.body.replaceChildren(canvas);
  const renderer = startRenderer(canvas, WIDTH, HEIGHT);
  await renderer.started;
  const stage = new Container();
  const sprites = Array.from({ length: SPRITES }, (_, i) => {
    const sprite = new Sprite(Texture.WHITE);
    Object.assign(sprite, placeOf(i));
    stage.addChild(sprite);
    return { sprite, speed: speedOf(i) };
  });
  const time = await timeFrames(() => {
    for (const { sprite, speed } of sprites) {
      sprite.x += speed.x;
      sprite.y += speed.y;
    }
    renderer.render(stage);
  });
  renderer.destroy();
  return time;
}

const view = createView<null>({
  packages: [corePackage],
  setUp(context) {
    const { engine } = context;
    const { createSprite } = createCoreFactory(context);
    engine.getSingleton('assets').state.texture.white = Texture.WHITE;
    for (let i = 0; i < SPRITES; i++) {
      const { x, y } = speedOf(i);
      const id = createSprite({ ...placeOf(i), texture: 'white' });
      engine.entityApi.addComponent(id, createMovement({ xVeloc: x, yVeloc: y }));
    }
  },
});

async function timeEngine() {
  const frames = takeOverFrames(60);
  document.body.innerHTML = `
    <div id="bench-tarnwick-container" style="width: ${WIDTH}px; height: ${HEIGHT}px">
      <canvas id="bench-tarnwick-canvas"></canvas><div id="bench-tarnwick-html"></div>
    </div>`;
  const handle = view({ name: 'bench', width: WIDTH, height: HEIGHT, props: null, dispatch: {} });
  const time = await timeFrames(frames.next);
  handle.cleanup();
  frames.next();
  frames.giveBack();
  return time;
}

benchmark(
  'Script of a frame with 1,000 moving sprites, against a plain loop over the same renderer',
  { budget: 2, unit: 'times' },
  async () => {
    const ratios: number[] = [];
    for (let round = 0; round < 5; round++) ratios.push((await timeEngine()) / (await timePlainLoop()));
    return median(ratios);
  },
);

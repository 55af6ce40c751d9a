import { Container, Sprite, Texture } from 'pixi.js';
import { benchmark } from '../../../tests/benchmark';
import { startRenderer } from '../core/canvas/renderer';
import { createCoreFactory, createMovement } from '../core/componentFactories';
import { corePackage } from '../core/corePackage';
import { createView } from '../core/createView';
import { takeOverFrames } from '../testing/frames';
import { median } from '../testing/timing';

const SPRITES = 1000;
const ROUNDS = 9; // after one that compiles the code
const FRAMES = 100; // as many again come before, while a new view settles
const FRAME = 1 / 60; // seconds
const [WIDTH, HEIGHT] = [1280, 768];

const placeOf = (i: number) => ({ x: (i * 37) % WIDTH, y: (i * 59) % HEIGHT });
const speedOf = (i: number) => ({ x: (i % 7) - 3, y: (i % 5) - 2 });

const { requestAnimationFrame } = window; // the view gets frames of our own
const browserFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));

type Contestant = { frame(): void; leave(): void };

async function startPlainLoop(): Promise<Contestant> {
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
  let last = 0;
  return {
    frame() {
      const now = last + FRAME;
      const steps = 60 * (now - last);
      last = now;
      for (const { sprite, speed } of sprites) {
        sprite.x += speed.x * steps;
        sprite.y += speed.y * steps;
      }
      renderer.render(stage);
    },
    leave: renderer.destroy,
  };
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

function startEngine(): Contestant {
  const frames = takeOverFrames(60);
  document.body.innerHTML = `
    <div id="bench-tarnwick-container" style="width: ${WIDTH}px; height: ${HEIGHT}px">
      <canvas id="bench-tarnwick-canvas"></canvas><div id="bench-tarnwick-html"></div>
    </div>`;
  const handle = view({ name: 'bench', width: WIDTH, height: HEIGHT, props: null, dispatch: {} });
  return {
    frame: frames.next,
    leave() {
      handle.cleanup();
      frames.next();
      frames.giveBack();
    },
  };
}

/** The script's share of its frames: what the graphics card does, it does meanwhile. The coarse clock evens out. */
async function time({ frame, leave }: Contestant) {
  let sum = 0;
  for (let i = -FRAMES; i < FRAMES; i++) {
    await browserFrame();
    const start = performance.now();
    frame();
    if (i >= 0) sum += performance.now() - start;
  }
  leave();
  return sum;
}

/** Each is alone on the page and on show, as views are. */
benchmark(
  'Script of a frame with 1,000 moving sprites, against a plain loop over the same renderer',
  { budget: 2, unit: 'times' },
  async () => {
    const ratios: number[] = [];
    for (let round = 0; round <= ROUNDS; round++) {
      const ours = await time(startEngine());
      ratios.push(ours / (await time(await startPlainLoop())));
    }
    return median(ratios.slice(1));
  },
);

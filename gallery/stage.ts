/**
 * One scene alone at the top left of a page: stage.html?scene=<name>&moment=<name>&width=1024. The page's title turns
 * to "ready" when the moment is drawn, so scripts may take its picture too.
 */
import type { SceneModule } from '../src/tarnwick/testing/scene';
import { startScene } from '../src/tarnwick/testing/startScene';
import type { TestView } from '../src/tarnwick/testing/startView';
import { loadScene } from './scenes';
import { skeletonScene } from './skeletonScene';

/** What the gallery around the stage reads and does. */
export type Stage = {
  moments: readonly string[];
  /** Seconds since the game began. */
  time: number;
  calls: TestView['host']['calls'];
  isPlaying: boolean;
  error?: unknown;
  run(seconds: number): void;
};
declare global {
  interface Window {
    stage?: Stage;
  }
}

// The scene's clock takes the place of the browser's, so that time can stand still.
const nextFrame = window.requestAnimationFrame.bind(window);
const LONGEST_FRAME = 0.1; // seconds

const asked = new URLSearchParams(location.search);
const width = Number(asked.get('width') ?? 1280);
const height = Number(asked.get('height') ?? 768);

const load = (): Promise<SceneModule> => {
  const room = asked.get('skeletons');
  return room ? skeletonScene(room, width) : loadScene(asked.get('scene') ?? '');
};

function fail(stage: Stage, error: unknown) {
  stage.error = error;
  stage.isPlaying = false;
  document.title = 'failed';
  console.error(error);
}

/** Shows the scene as it stands, also after a step that failed. */
function follow(stage: Stage, view: TestView) {
  let last: number | undefined;
  const onFrame = (now: number) => {
    const passed = Math.min((now - (last ?? now)) / 1000, LONGEST_FRAME);
    last = now;
    try {
      if (stage.isPlaying) stage.run(passed);
    } catch (error) {
      fail(stage, error);
    }
    if (view.draw() && !stage.error) document.title = 'ready';
    nextFrame(onFrame);
  };
  nextFrame(onFrame);
}

async function show() {
  const stage: Stage = { moments: [], time: 0, calls: [], isPlaying: asked.has('playing'), run: () => {} };
  window.stage = stage;
  try {
    const scene = await load();
    await Promise.all([...document.fonts].map((face) => face.load())); // the page's own: views count on them
    stage.moments = Object.keys(scene.moments);
    const steps = scene.moments[asked.get('moment') ?? stage.moments[0] ?? ''];
    if (!steps) throw new Error(`There is no such moment: only ${stage.moments.join(', ')}`);

    const view = await startScene(scene, { width, height });
    stage.calls = view.host.calls;
    // However long a frame of the real screen took, the scene advances by whole frames.
    let owed = 0;
    stage.run = (seconds) => {
      owed += seconds;
      const frames = Math.floor(owed * 60 + 0.01);
      owed -= frames / 60;
      stage.time += frames / 60;
      view.run(frames / 60);
    };
    follow(stage, view);
    for (const step of steps) step(view);
  } catch (error) {
    fail(stage, error);
  }
}

show();

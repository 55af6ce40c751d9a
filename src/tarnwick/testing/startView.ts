import type { Container } from 'pixi.js';
import type { Context, HostCallbacks, ViewEntry } from '../core/context';
import { viewWatchers } from '../core/createView';
import type { ComponentType } from '../core/declare';
import { type Seed, seededRandom } from '../core/helpers/randomUtils';
import { answerFiles, type Files } from './files';
import { takeOverFrames } from './frames';
import { createHostLog } from './hostLog';
import { pressKey, typeText } from './keyboard';
import { holdRendererBack } from './lateRenderer';
import { createPointer, type Spot } from './pointer';
import { silenceSounds } from './silentSounds';

const LONGEST_LOAD = 20_000; // milliseconds of real time

export type TestOptions<Props> = {
  props: Props;
  name?: string;
  width?: number;
  height?: number;
  /** What the page does on a callback; `null` for one that the page does not have. */
  callbacks?: Record<string, HostCallbacks[string] | null>;
  /** Of `Math.random`. */
  seed?: Seed;
  /** What the service answers, by the end of the address; `null` for a missing file. */
  files?: Files;
  /** Of the screen. */
  frameRate?: number;
  /** How long every sound lasts. */
  soundSeconds?: number;
  /** Follows every frame, also those within a tap or a key press. */
  afterFrame?: () => void;
};

function createElements(name: string, width: number, height: number) {
  const container = document.createElement('div');
  container.id = `${name}-tarnwick-container`;
  container.style.cssText = `position: absolute; left: 0; top: 0; width: ${width}px; height: ${height}px`;
  const canvas = document.createElement('canvas');
  canvas.id = `${name}-tarnwick-canvas`;
  const html = document.createElement('div');
  html.id = `${name}-tarnwick-html`;
  canvas.style.display = 'block';
  html.style.cssText = 'position: relative; height: 0';
  container.append(canvas, html);
  document.body.append(container);
  return container;
}

/** Binds every helper now, so that a test can spy on it. */
function withOwnHelpers<Component extends object>(component: Component) {
  for (const name in component) void component[name];
  return component;
}

/** A test that failed has left its view behind. */
let leaveLast: (() => void) | undefined;

/**
 * Starts a real view for a test. Time passes only when the test says so, nothing is drawn until a picture is
 * asked for, and every callback of the page is noted in `host`.
 */
export function startView<Props>(entry: ViewEntry<Props>, options: TestOptions<Props>) {
  const {
    name = 'test',
    width = 1280,
    height = 768,
    props,
    callbacks,
    seed = 1,
    files,
    soundSeconds = 1,
    frameRate = 60,
    afterFrame,
  } = options;
  leaveLast?.();
  const FRAME = 1 / frameRate; // seconds
  const { random } = Math;
  Math.random = seededRandom(seed);
  const frames = takeOverFrames(frameRate);
  const answers = answerFiles(files);
  const sounds = silenceSounds(soundSeconds);
  const host = createHostLog(callbacks);
  const elements = createElements(name, width, height);

  let context: Context | undefined;
  let stage: Container | undefined;
  let draw: Context['tarnwick']['meta']['render'] = () => false;
  const watch = (started: Context) => {
    context = started;
    const { meta } = started.tarnwick;
    draw = meta.render;
    meta.render = (shown) => {
      stage = shown;
      return true;
    };
  };

  function giveBack() {
    elements.remove();
    sounds.giveBack();
    answers.giveBack();
    frames.giveBack();
    Math.random = random;
    leaveLast = undefined;
  }

  viewWatchers.add(watch);
  const renderer = holdRendererBack();
  let handle: ReturnType<ViewEntry<Props>>;
  try {
    handle = entry({ name, width, height, props, dispatch: host.callbacks });
  } catch (error) {
    giveBack();
    throw error;
  } finally {
    viewWatchers.delete(watch);
    renderer.giveBack();
  }
  if (!context) throw new Error('This entry was not made with createView');
  const { engine, tarnwick } = context;
  const pointer = createPointer(context, frames.now);
  const buttons = () => [...elements.querySelectorAll('button')];

  const view = {
    engine,
    tarnwick,
    host,
    sounds,
    /** Addresses of everything that was fetched. */
    fetched: answers.fetched,

    /** Lets frame time pass, frame by frame. */
    run(seconds: number) {
      for (let frame = Math.round(seconds / FRAME); frame > 0; frame--) {
        sounds.advance(FRAME);
        frames.next();
        afterFrame?.();
      }
    },
    /** Runs frames, and lets files arrive between them, until something holds. */
    async until(holds: () => boolean, what = String(holds)) {
      const end = performance.now() + LONGEST_LOAD;
      while (!holds()) {
        if (performance.now() > end) throw new Error(`Waited in vain until ${what}`);
        view.run(FRAME);
        await new Promise((resolve) => setTimeout(resolve));
      }
    },
    /** Runs until the view's own assets are there and its game begins, pressing the play button if there is one. */
    async launch() {
      const loader = engine.getSingleton('loader').state;
      const { nonEssentialQueue } = engine.getSingleton('assets').state;
      let hasMore = false;
      await view.until(() => {
        hasMore ||= loader.mayLoadNonEssential && nonEssentialQueue.length > 0;
        const isAllThere = loader.regularAssetsLoaded && (!hasMore || loader.nonEssentialAssetsLoaded);
        return isAllThere || host.names().includes('onFailed');
      }, 'the assets are loaded');
      if (loader.criticalFilesThatFailedToLoad.length > 0)
        throw new Error(`Missing: ${loader.criticalFilesThatFailedToLoad.join(', ')}`);
      if (!loader.waitForUserToLaunchView) return view.run(FRAME);
      view.run(2);
      view.tap('preloaderPlayBtn');
      view.run(1);
    },

    component: <T extends ComponentType>(id: string, type: T) =>
      withOwnHelpers(engine.entityApi.getComponent(id, type)),
    singleton: <T extends ComponentType>(type: T) => withOwnHelpers(engine.getSingleton(type)),

    tap(target: string | Spot) {
      const spot = pointer.spotOf(target);
      pointer.tell('move', spot);
      pointer.tell('down', spot);
      pointer.tell('up', spot);
      view.run(FRAME);
    },
    /** Puts the finger down and leaves it there. */
    press(target: string | Spot) {
      const spot = pointer.spotOf(target);
      pointer.tell('move', spot);
      pointer.tell('down', spot);
      view.run(FRAME);
    },
    moveTo(target: string | Spot) {
      pointer.tell('move', pointer.spotOf(target));
      view.run(FRAME);
    },
    release(target: string | Spot) {
      pointer.tell('up', pointer.spotOf(target));
      view.run(FRAME);
    },
    drag(from: string | Spot, to: string | Spot) {
      const [start, end] = [pointer.spotOf(from), pointer.spotOf(to)];
      const between = (part: number) => ({
        x: start.x + (end.x - start.x) * part,
        y: start.y + (end.y - start.y) * part,
      });
      view.press(start);
      for (const part of [0.25, 0.5, 0.75, 1, 1]) view.moveTo(between(part));
      view.release(end);
    },
    key(key: string) {
      pressKey(key);
      view.run(FRAME);
    },
    type(text: string) {
      typeText(text);
      view.run(FRAME);
    },

    /** What Tab leads to, by name. */
    choices: () => buttons().map(({ ariaLabel }) => ariaLabel),
    /** Where the keyboard is. */
    focused: () => document.activeElement?.ariaLabel,
    /** Goes there by Tab. */
    focus(name: string) {
      const button = buttons().find(({ ariaLabel }) => ariaLabel === name);
      if (!button) throw new Error(`The keyboard finds no "${name}" among ${view.choices()}`);
      button.blur(); // it may have the focus already, but only by itself
      button.focus();
      view.run(FRAME);
    },
    /** Goes there and presses Enter. */
    enter(name: string) {
      view.focus(name);
      (document.activeElement as HTMLElement).click();
      view.run(0.1);
    },

    /** The student looks at another tab, and comes back. */
    hide: () => frames.setHidden(true),
    show: () => frames.setHidden(false),
    render: (newer: Props) => handle.render(newer),

    /** Draws the last frame; false while the renderer is not ready. */
    draw() {
      renderer.start();
      return stage !== undefined && draw(stage);
    },
    /** The canvas as a PNG data address, without the page elements over it. */
    async picture() {
      const canvas = tarnwick.meta.canvasDiv as HTMLCanvasElement;
      const end = performance.now() + LONGEST_LOAD;
      while (!view.draw()) {
        if (performance.now() > end) throw new Error('Nothing was drawn');
        await new Promise((resolve) => setTimeout(resolve, 5));
      }
      return canvas.toDataURL();
    },

    leave() {
      handle.cleanup();
      try {
        frames.next();
      } finally {
        giveBack();
      }
    },
  };
  leaveLast = view.leave;
  return view;
}
export type TestView<Props = never> = ReturnType<typeof startView<Props>>;

import { type Container, extensions, GlLimitsSystem, WebGLRenderer } from 'pixi.js';
import 'pixi.js/filters';
import { getLogLevel, INFO, isProd } from '../logger';
import { GpuLimits } from './gpuLimits';
import { pixelDensity } from './pixelDensity';

const MOST_LOST_FRAMES = 180; // browsers give a lost GPU context back within a moment, or never

extensions.remove(GlLimitsSystem);
extensions.add(GpuLimits);

const usedCanvases = new WeakSet<HTMLCanvasElement>();
const living = new Set<WebGLRenderer>();

/** The pools that renderers share hold on to the last view's pictures: they go with the last renderer. */
function destroy(renderer: WebGLRenderer) {
  living.delete(renderer);
  renderer.destroy({ releaseGlobalResources: living.size === 0 });
}

/** The renderer needs some frames to start; until then it draws nothing and remembers the last size. */
export function startRenderer(canvas: HTMLCanvasElement, width: number, height: number) {
  if (usedCanvases.has(canvas)) throw new Error('A canvas serves one view: give the next view a new one');
  usedCanvases.add(canvas);
  Object.assign(canvas, { width, height }); // page texts are laid out below it from the first frame

  const renderer = new WebGLRenderer();
  living.add(renderer);
  let state: 'starting' | 'ready' | 'gone' = 'starting';
  let size = [width, height] as const;
  let failure: unknown;
  let lostFrames = 0;

  const started = renderer
    .init({
      canvas,
      width,
      height,
      resolution: pixelDensity(),
      autoDensity: true,
      backgroundAlpha: 0,
      roundPixels: true,
      manageImports: false, // would fetch its own input and accessibility, which the engine has no use for
      hello: !isProd && (getLogLevel() ?? -1) >= INFO,
    })
    .then(() => {
      if (state === 'gone') return destroy(renderer);
      state = 'ready';
      renderer.resize(...size);
      // It would take the pictures that the lost context had at hand for those of the new one, and draw black boxes.
      canvas.addEventListener('webglcontextrestored', () => {
        renderer.resetState();
        // Else Chrome lets nobody read the stage again, and what carries it on beside it stays black.
        Object.assign(canvas, { width: canvas.width });
      });
    })
    .catch((error) => {
      living.delete(renderer);
      failure = error;
    });

  return {
    started,
    /** Says whether it drew, and throws when there is no hope of a picture. */
    render(stage: Container) {
      if (failure) throw failure;
      if (state !== 'ready') return false;
      // The page may be enlarged meanwhile, or its window dragged to a finer screen.
      if (renderer.resolution !== pixelDensity()) renderer.resize(...size, pixelDensity());
      const isLost = renderer.gl.isContextLost();
      lostFrames = isLost ? lostFrames + 1 : 0;
      if (lostFrames > MOST_LOST_FRAMES) throw new Error('The GPU context was lost');
      if (!isLost) renderer.render(stage);
      return !isLost;
    },
    resize(...to: [width: number, height: number]) {
      size = to;
      if (state === 'ready') renderer.resize(...to);
    },
    destroy() {
      if (state === 'ready') destroy(renderer);
      state = 'gone';
    },
  };
}

export type StageRenderer = ReturnType<typeof startRenderer>;

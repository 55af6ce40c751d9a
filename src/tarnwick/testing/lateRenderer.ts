import { WebGLRenderer } from 'pixi.js';

/** Holds the renderer of the view that starts meanwhile back until somebody wants to see it: most tests never do. */
export function holdRendererBack() {
  const { prototype } = WebGLRenderer;
  const { init } = prototype;
  let start = () => {};
  const isWanted = new Promise<void>((resolve) => {
    start = resolve;
  });
  prototype.init = async function (...options) {
    await isWanted;
    return init.apply(this, options);
  };
  return {
    start,
    giveBack() {
      prototype.init = init;
    },
  };
}

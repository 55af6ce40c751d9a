import { GlLimitsSystem, type WebGLRenderer } from 'pixi.js';

/** Halved so often, every number of conditions has come to nothing. */
const MOST_TRIES = 10;

/**
 * Finds out what the graphics chip can do. The renderer looks for the longest chain of conditions that a shader may have
 * until one compiles: where the graphics have just failed none ever does, and the page would hang for good.
 */
export class GpuLimits extends GlLimitsSystem {
  constructor(private readonly renderer: WebGLRenderer) {
    super(renderer);
  }

  override contextChange() {
    const { gl } = this.renderer;
    const { getShaderParameter } = gl;
    let tries = 0;
    gl.getShaderParameter = (...asked) => {
      tries += 1;
      if (tries > MOST_TRIES) throw new Error('The graphics fail while they start');
      return getShaderParameter.apply(gl, asked);
    };
    try {
      super.contextChange();
    } finally {
      Reflect.deleteProperty(gl, 'getShaderParameter');
    }
  }
}

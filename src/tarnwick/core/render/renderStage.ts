import type { Container } from 'pixi.js';
import type { Context } from '../context';
import { defineSystem } from '../declare';

/** Nothing is drawn before this frame: by then what a view sets up in its first frame is in place. */
export const FRAMES_BEFORE_FIRST_RENDER = 3;

export const create = ({ tarnwick }: Context) =>
  defineSystem({
    id: 'renderStage',
    singleton: [{ name: 'camera', component: 'camera' }],
    entities: [],
    state: { frame: 0, stage: null as Container | null },
    system({ camera, state }) {
      state.frame++;
      const { stage } = camera.state;
      state.stage = stage;
      if (stage && state.frame >= FRAMES_BEFORE_FIRST_RENDER) tarnwick.meta.render(stage);
    },
    destroy({ state }) {
      // The renderer's cache of measured texts would keep every text, and with it the whole view.
      state.stage?.destroy({ children: true });
      tarnwick.meta.destroy();
    },
  });

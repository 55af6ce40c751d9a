import { Container } from 'pixi.js';
import type { Context } from '../context';
import { defineSystem } from '../declare';

/** Owns the stage and keeps its scale and place. */
export const create = ({ tarnwick: { meta } }: Context) =>
  defineSystem({
    id: 'camera',
    entities: [],
    singleton: [{ name: 'camera', component: 'camera' }],
    system({ camera }) {
      const { state } = camera;
      if (meta.resizeHappened) {
        meta.resizeHappened = false;
        camera.setActualWidth(meta.actualWidth);
        camera.setActualHeight(meta.actualHeight);
      }
      state.stageHasBeenUpdated = state.needsToUpdateStage;
      if (!state.needsToUpdateStage) return;
      state.needsToUpdateStage = false;
      state.stage ??= new Container();
      state.stage.scale.set(state.xScale, state.yScale);
      state.stage.position.set(state.actualX - state.virtualX, state.actualY - state.virtualY);
      state.stage.visible = state.visible;
    },
  });

import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';

export const create = ({ engine }: Context) =>
  defineSystem({
    id: 'killOnStageExit',
    singleton: [{ name: 'camera', component: 'camera' }],
    entities: [{ name: 'leaving', components: ['display', 'killOnStageExit'] }],
    system({ camera, leaving }) {
      const { virtualWidth, virtualHeight } = camera.state;
      for (const { id, display, killOnStageExit } of leaving) {
        const { x, y, width, height } = display.state;
        const { killOnLeftExit, killOnRightExit, killOnTopExit, killOnBottomExit } = killOnStageExit.state;
        const hasLeft =
          (killOnLeftExit && x <= -width) ||
          (killOnRightExit && x >= virtualWidth + width) ||
          (killOnTopExit && y <= -height) ||
          (killOnBottomExit && y >= virtualHeight + height);
        if (hasLeft) engine.entityApi.destroy(id);
      }
    },
  });

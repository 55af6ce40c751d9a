import { defineSystem } from '../../../core/declare';

export const create = () =>
  defineSystem({
    id: 'dock',
    singleton: [{ name: 'camera', component: 'camera' }],
    entities: [{ name: 'docked', components: ['display', 'position', 'dock'] }],
    system({ camera, docked }) {
      const { virtualWidth, virtualHeight } = camera.state;
      for (const { display, position, dock } of docked) {
        const { fromLeft, fromRight, fromTop, fromBottom } = dock.state;
        if (fromLeft) position.state.x = fromLeft;
        if (fromRight) position.state.x = virtualWidth - display.state.width - fromRight;
        if (fromTop) position.state.y = fromTop;
        if (fromBottom) position.state.y = virtualHeight - display.state.height - fromBottom;
      }
    },
  });

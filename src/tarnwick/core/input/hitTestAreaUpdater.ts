import { TYPE_RECT, TYPE_SPINE } from '../components/hitTestTypes';
import { defineSystem } from '../declare';

/** Keeps every hit area where its entity is drawn. */
export const create = () =>
  defineSystem({
    id: 'hitTestAreaUpdater',
    entities: [{ name: 'entities', components: ['display', 'hitTest', 'scale'] }],
    system({ entities }) {
      for (const { display, hitTest, scale } of entities) {
        const [area, drawn] = [hitTest.state, display.state];
        const isFixed = area.type === TYPE_RECT;
        area.hitTestWidth = isFixed ? area.rectWidth : drawn.width;
        area.hitTestHeight = isFixed ? area.rectHeight : drawn.height;
        if (area.type === TYPE_SPINE) {
          area.offsetX = -drawn.width / 2 + area.spineOffsetX * scale.state.x;
          area.offsetY = -drawn.height / 2 + area.spineOffsetY * scale.state.y;
        }
        area.layer = drawn.layer;
        area.x = drawn.x;
        area.y = drawn.y;
      }
    },
  });

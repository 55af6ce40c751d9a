import { defineSystem } from '../declare';

/** Copies an entity's own components into its display. */
export const create = () =>
  defineSystem({
    id: 'display',
    entities: [
      {
        name: 'displayed',
        components: ['display'],
        optional: ['position', 'alpha', 'scale', 'rotation', 'visible', 'layer'],
      },
    ],
    system({ displayed }) {
      for (const { display, position, alpha, scale, rotation, visible, layer } of displayed) {
        const { state } = display;
        if (position) {
          state.x = position.state.x;
          state.y = position.state.y;
        }
        if (scale) {
          state.scaleX = scale.state.x;
          state.scaleY = scale.state.y;
        }
        if (rotation) {
          state.rotation = rotation.state.rotation;
          state.pivotX = rotation.state.pivotX;
          state.pivotY = rotation.state.pivotY;
        }
        if (alpha) state.alpha = alpha.state.alpha;
        if (visible) state.visible = visible.state.visible;
        if (layer) state.layer = layer.state.layer;
      }
    },
  });

import { defineSystem } from '../../../core/declare';

/** What has flown over all others lies down among them when it is there. */
export const landing = () =>
  defineSystem({
    id: 'piece_landing',
    entities: [{ name: 'pieces', components: ['piece', 'drag', 'tween', 'layer'] }],
    system({ pieces }) {
      for (const { piece, drag, tween, layer } of pieces) {
        if (!piece.state.isLanding) continue;
        const isThere = !tween.hasTweenForComp('position');
        if (isThere && !drag.state.dragging) layer.state.layer = piece.state.homeLayer;
        piece.state.isLanding = !isThere && !drag.state.dragging;
      }
    },
  });

import type { Context } from '../../../core/context';
import { defineSystem, type EntityView } from '../../../core/declare';

type Area = EntityView<'hitTest'>;

/** Where a piece lies when its middle is that of the place. */
function spotOn({ hitTest: { state: place } }: Area, { hitTest: { state: piece } }: Area) {
  const x = place.x + place.offsetX + (place.hitTestWidth - piece.hitTestWidth) / 2;
  const y = place.y + place.offsetY + (place.hitTestHeight - piece.hitTestHeight) / 2;
  return { x: x - piece.offsetX, y: y - piece.offsetY };
}

/** Pieces may hang in something that has moved; their places count from there. */
function cornerAround({ entityApi }: Context['engine'], id: string) {
  const parent = entityApi.hasComponent(id, 'child') && entityApi.getComponent(id, 'child').state.parent;
  return parent ? entityApi.getComponent(parent, 'display').state : { x: 0, y: 0 };
}

/**
 * Enter picks a piece up that needs a place, and the places become the choices: the piece lies over the one with the
 * focus, Enter leaves it there, and Escape, or the pointer, puts it back. A game sees a drag like any other.
 */
export const keyboardDrag = ({ engine }: Context) =>
  defineSystem({
    id: 'piece_keyboard_drag',
    singleton: [{ name: 'pointer', component: 'pointerInput' }],
    entities: [
      { name: 'pieces', components: ['piece', 'keyChoice', 'drag', 'hitTest', 'position'] },
      { name: 'places', components: ['piecePlace', 'keyChoice', 'hitTest'] },
    ],
    state: { held: '', chosenPlace: '' },
    system({ state, isPaused, pointer, pieces, places }) {
      if (isPaused) return;
      const open = places.filter(({ hitTest }) => hitTest.state.enabled);
      const held = pieces.find(({ id }) => id === state.held);
      for (const { piece } of pieces) piece.state.wasPutBack = false;
      if (held) {
        const isLeft =
          state.chosenPlace !== '' ||
          held.keyChoice.state.isPressed ||
          pointer.state.mouse.down ||
          !held.hitTest.state.enabled;
        Object.assign(held.drag.state, { dragging: !isLeft, released: isLeft });
        const chosen = open.find(({ keyChoice }) => keyChoice.state.isPressed);
        const over = chosen ?? open.find(({ keyChoice }) => keyChoice.state.hasFocus);
        if (isLeft) {
          for (const { id, hitTest } of places) hitTest.state.hit = id === state.chosenPlace;
          held.piece.state.wasPutBack = !state.chosenPlace;
          Object.assign(state, { held: '', chosenPlace: '' });
        } else if (over) {
          const [spot, corner] = [spotOn(over, held), cornerAround(engine, held.id)];
          held.position.move({ x: spot.x - corner.x, y: spot.y - corner.y });
          state.chosenPlace = chosen?.id ?? ''; // it is left there when it has been drawn there
        }
      } else {
        const lifted = pieces.find(
          ({ piece, keyChoice }) => piece.state.needsPlace && keyChoice.state.isPressed,
        );
        state.held = open.length > 0 ? (lifted?.id ?? '') : '';
        if (state.held && lifted)
          Object.assign(lifted.drag.state, { dragging: true, justStartedDragging: true });
      }
      for (const { id, keyChoice } of pieces) keyChoice.state.takesEscape = id === state.held;
      for (const { keyChoice } of places) keyChoice.state.offer = state.held ? 'alone' : 'never';
    },
  });

import { defineComponent, defineTag, type Instance, type Tag } from '../../../core/declare';

/** Something to tap or to drag: where it lies at rest. */
const piece = defineComponent({
  type: 'piece',
  state: {
    homeX: 0,
    homeY: 0,
    homeLayer: 0,
    isLanding: false,
    /** A tap is no answer: it has to be put on a place. */
    needsPlace: false,
    /** By keyboard, in the frame in which it is let go: it was left on no place. */
    wasPutBack: false,
  },
});

/** Where a piece can be put. */
const piecePlace = defineTag('piecePlace');

export const components = [piece, piecePlace];

declare global {
  interface Components {
    piece: Instance<typeof piece>;
    piecePlace: Tag;
  }
}

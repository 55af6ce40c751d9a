import { defineComponent, type Instance } from '../declare';

/**
 * What is on screen of an entity in this frame, in stage units: made of its own components and its parent's
 * display. All renderers read it and write back the size of what they drew.
 */
const display = defineComponent({
  type: 'display',
  state: {
    x: 0,
    y: 0,
    scaleX: 1,
    scaleY: 1,
    alpha: 1,
    rotation: 0, // radians
    pivotX: 0,
    pivotY: 0,
    visible: true,
    layer: 0,
    displayListIndex: 0,
    width: 0, // page texts: page pixels
    height: 0,
  },
});
export default display;

declare global {
  interface Components {
    display: Instance<typeof display>;
  }
}

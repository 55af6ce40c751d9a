import { defineComponent, type Instance } from '../declare';

/** Marks the rectangles that show hit areas. */
const debugGuide = defineComponent({ type: 'debugGuide', state: {} });
export default debugGuide;

declare global {
  interface Components {
    debugGuide: Instance<typeof debugGuide>;
  }
}

export { STEP_SECONDS } from './boxCalculations';
export {
  type ContactStart,
  createCollidable,
  createPhysics,
  type Impact,
  type MotionType,
  type Shape,
} from './components';
export { physicsPackage } from './physicsPackage';
export { BOX_2D_TO_PX, toPixels } from './units';

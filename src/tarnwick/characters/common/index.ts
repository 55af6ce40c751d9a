export * from './characterFactory';
export * as characterPoses from './characterPoses';
export { charactersPackage } from './charactersPackage';
export { createEventWatcher } from './eventWatcher';
export { createPoseActor } from './poseActor';

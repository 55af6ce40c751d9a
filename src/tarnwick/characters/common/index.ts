export * from './characterFactory';
export * as characterPoses from './characterPoses';
export { charactersPackage } from './charactersPackage';

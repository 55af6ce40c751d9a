// What views call when they name their assets.
export { type AnimationOf, artOf, type RoomArt, type Sheet, type Skeleton, type TextureOf } from './art';
export * from './assetDescriptors';
export * from './coreAssets';
export * from './fonts';
export type { Atlas, SkeletonJson } from './loaded';

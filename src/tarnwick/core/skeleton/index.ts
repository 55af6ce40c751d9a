export type { AnimationEvent } from './animation';
export type { SkeletonFile } from './file';
export { Puppet } from './puppet';
export { readSkeleton, type SkeletonData } from './skeletonData';
export type { PuppetReport } from './track';

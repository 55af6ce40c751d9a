export type { AnimationEvent } from './animation';
export type { SkeletonFile } from './file';
export { Puppet, type PuppetReport } from './puppet';
export { readSkeleton, type SkeletonData } from './skeletonData';

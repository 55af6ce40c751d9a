import { Container } from 'pixi.js';
import type { AnimationEvent } from './animation';
import type { SkeletonData } from './skeletonData';

/** What a puppet tells while it plays. */
export type PuppetReport = {
  start(track: number, animation: string): void;
  complete(track: number, animation: string): void;
  event(event: AnimationEvent): void;
};

export class Puppet extends Container {
  constructor(
    readonly data: SkeletonData,
    readonly report: PuppetReport,
  ) {
    super();
  }
}

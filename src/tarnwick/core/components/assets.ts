import type { Texture } from 'pixi.js';
import { type AssetDescriptor, NON_CRITICAL_FILE_PLACEHOLDER, TYPE_SFX } from '../assets/assetDescriptors';
import type { Atlas, SkeletonJson } from '../assets/loaded';
import { defineComponent, type Instance } from '../declare';

type OneOrMore = AssetDescriptor | readonly AssetDescriptor[];

const assets = defineComponent({
  type: 'assets',
  state: {
    prepreloaderQueue: [] as AssetDescriptor[], // the loading screen's own art
    queue: [] as AssetDescriptor[], // what a view needs before it starts
    nonEssentialQueue: [] as AssetDescriptor[], // what it can start without
    backgroundQueue: [] as AssetDescriptor[], // what it fetches later, at any time

    // What has been loaded, by asset key.
    vocal: {} as Record<string, string>, // MP3 data addresses, or NON_CRITICAL_FILE_PLACEHOLDER
    sfx: {} as Record<string, string>, // the same
    texture: {} as Record<string, Texture>, // images, frames of sheets, pages of skeletons
    spine: {} as Record<string, SkeletonJson>,
    atlas: {} as Record<string, Atlas>,
    svgString: {} as Record<string, string>, // URI-component-encoded
    rasterizedSvgs: {} as Record<string, Texture>, // filled by the vector-image renderer
    txt: {} as Record<string, string>,
  },
  helpers: {
    add(state, items: OneOrMore) {
      state.queue.push(...[items].flat());
    },
    addToPrepreloaderQueue(state, items: OneOrMore) {
      state.prepreloaderQueue.push(...[items].flat());
    },
    /** Sounds among them are silent until they come. */
    addToNonEssentialQueue(state, items: OneOrMore) {
      for (const item of [items].flat()) {
        state.nonEssentialQueue.push(item);
        if (item.metadata.type === TYPE_SFX) state.sfx[item.name] ??= NON_CRITICAL_FILE_PLACEHOLDER;
      }
    },
    addToBackgroundQueue(state, items: OneOrMore) {
      state.backgroundQueue.push(...[items].flat());
    },
    areThereAssetsInThePrepreloaderQueue: (state) => state.prepreloaderQueue.length > 0,
    areThereAssetsInTheRegularQueue: (state) => state.queue.length > 0,
    areThereAssetsInTheNonEssentialQueue: (state) => state.nonEssentialQueue.length > 0,
    areThereAssetsInTheBackgroundQueue: (state) => state.backgroundQueue.length > 0,
    clearBackgroundQueue(state) {
      state.backgroundQueue = [];
    },
  },
});
export default assets;

declare global {
  interface Components {
    assets: Instance<typeof assets>;
  }
}

import type { Texture } from 'pixi.js';
import {
  type AssetDescriptor,
  NON_CRITICAL_FILE_PLACEHOLDER,
  TYPE_SFX,
  TYPE_SPRITE,
  TYPE_VOCAL,
  VOCAL_ON_ITS_WAY,
} from '../assets/assetDescriptors';
import type { Atlas, SkeletonJson } from '../assets/loaded';
import { defineComponent, type Instance } from '../declare';

type OneOrMore = AssetDescriptor | readonly AssetDescriptor[];

/** A picture that is on its way has its key, and nothing there yet. */
type Textures = Record<string, Texture | undefined>;

type Later = {
  nonEssentialQueue: AssetDescriptor[];
  vocal: Record<string, string>;
  sfx: Record<string, string>;
  texture: Textures;
};
function addToNonEssentialQueue(
  { nonEssentialQueue, vocal, sfx, texture }: Later,
  items: readonly AssetDescriptor[],
) {
  nonEssentialQueue.push(...items);
  for (const { name, metadata } of items)
    if (metadata.type === TYPE_SFX) sfx[name] ??= NON_CRITICAL_FILE_PLACEHOLDER;
    else if (metadata.type === TYPE_VOCAL) vocal[name] ??= VOCAL_ON_ITS_WAY;
    else if (metadata.type === TYPE_SPRITE) texture[name] ??= undefined;
}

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
    texture: {} as Textures, // images, frames of sheets, pages of skeletons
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
    /** Until they come effects are silent, pictures empty, and speech waits. */
    addToNonEssentialQueue: (state, items: OneOrMore) => addToNonEssentialQueue(state, [items].flat()),
    /** The view starts without the effects among them. */
    addWithLateEffects(state, items: readonly AssetDescriptor[]) {
      const isEffect = ({ metadata }: AssetDescriptor) => metadata.type === TYPE_SFX;
      state.queue.push(...items.filter((item) => !isEffect(item)));
      addToNonEssentialQueue(state, items.filter(isEffect));
    },
    /** The view begins with something that was to come later. */
    needAtOnce(state, name: string) {
      const place = state.nonEssentialQueue.findIndex((item) => item.name === name);
      if (place >= 0) state.queue.push(...state.nonEssentialQueue.splice(place, 1));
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

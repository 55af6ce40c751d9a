import { defineSystem } from '../../../core/declare';
import { itemImage } from '../assets';
import { completeOutfit, texturesOf } from '../outfit';

export const create = () =>
  defineSystem({
    id: 'avatar_outfit_parser',
    entities: [],
    singleton: [{ name: 'outfitManager', component: 'outfitManager' }],
    system({ outfitManager }) {
      for (const bit of Object.values(outfitManager.state.outfitBits)) {
        if (!bit.needsToBeParsed) continue;
        bit.needsToBeParsed = false;
        bit.completeOutfit = completeOutfit(bit.items, bit.skin);
        bit.imagesToLoad = texturesOf(bit.completeOutfit).map(itemImage);
        bit.needsToBeLoaded = true;
      }
    },
  });

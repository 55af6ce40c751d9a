import { defineSystem } from '../../../core/declare';
import type { OutfitBit } from '../outfit';

export const create = () =>
  defineSystem({
    id: 'avatarItemLoader',
    singleton: [
      { name: 'outfitManager', component: 'outfitManager' },
      { name: 'assets', component: 'assets' },
      { name: 'loader', component: 'loader' },
    ],
    entities: [{ name: 'avatars', components: ['avatar'] }],
    system({ outfitManager, assets, loader, avatars }) {
      const outfits = Object.entries(outfitManager.state.outfitBits);
      const isThere = (name: string) => Object.hasOwn(assets.state.texture, name);
      /** Each image once, without those that are there. */
      const missingOf = (bits: OutfitBit[]) => {
        const wanted = bits.flatMap(({ imagesToLoad }) => imagesToLoad ?? []);
        return [...new Map(wanted.map((each) => [each.name, each])).values()].filter(
          ({ name }) => !isThere(name),
        );
      };

      const bits = outfits.map(([, bit]) => bit);
      const asking = bits.filter(({ needsToBeLoaded }) => needsToBeLoaded);
      for (const bit of asking)
        Object.assign(bit, { needsToBeLoaded: false, isWaitingForAssets: true, hasLoaded: false });

      const isQueued = new Set(assets.state.queue.map(({ name }) => name));
      const regular = missingOf(asking.filter(({ needsToLoadInBackground }) => !needsToLoadInBackground));
      const unqueued = regular.filter(({ name }) => !isQueued.has(name));
      if (unqueued.length > 0) assets.add(unqueued);

      if (asking.some(({ needsToLoadInBackground }) => needsToLoadInBackground)) {
        // The newest clothes load at once; what other avatars still wait for is asked for again behind them.
        const waiting = bits.filter((bit) => bit.needsToLoadInBackground && bit.isWaitingForAssets);
        const background = missingOf(waiting.sort((a, b) => +asking.includes(b) - +asking.includes(a)));
        if (background.length > 0) {
          assets.clearBackgroundQueue();
          loader.resetBackgroundLoader();
          assets.addToBackgroundQueue(background);
        }
      }

      for (const [name, bit] of outfits) {
        if (!bit.isWaitingForAssets || !bit.imagesToLoad?.every((each) => isThere(each.name))) continue;
        Object.assign(bit, { imagesToLoad: null, isWaitingForAssets: false, hasLoaded: true });
        for (const { avatar } of avatars)
          if (avatar.state.avatarName === name) avatar.state.needsToUpdateAppearance = true;
      }
    },
  });

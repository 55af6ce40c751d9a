import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';

/** Takes the loading screen away when the view starts. */
export const create = ({ engine }: Context) =>
  defineSystem({
    id: 'preloader_deletion',
    singleton: [{ name: 'loader', component: 'loader' }],
    entities: [
      { name: 'backgrounds', components: ['preloadBackground'] },
      { name: 'topRings', components: ['preloadTopRing'] },
      { name: 'bottomRings', components: ['preloadBottomRing'] },
      { name: 'planets', components: ['preloadPlanet'] },
      { name: 'labels', components: ['preloadLabel'] },
      { name: 'playBtns', components: ['preloadPlayBtn'] },
    ],
    system({ loader, backgrounds, topRings, bottomRings, planets, labels, playBtns }) {
      if (!loader.state.needsToDeletePreloader) return;
      for (const parts of [backgrounds, topRings, bottomRings, planets, labels, playBtns])
        engine.entityApi.destroyAllEntitiesInList(parts);
      loader.state.needsToDeletePreloader = false;
    },
  });

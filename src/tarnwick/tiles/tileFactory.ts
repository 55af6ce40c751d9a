import { type EntityRequest, getCoreComponents } from '../core/componentFactories';
import type { Context } from '../core/context';
import type { ComponentRequest, StartOf } from '../core/declare';

/** Added to a tile, it makes it sparkle. */
export const createSparklingTile = () => 'sparklingTile' as const;

export function createTileFactory({ engine }: Pick<Context, 'engine'>) {
  const create = ({ id, ...place }: EntityRequest, own: ComponentRequest) =>
    engine.entityApi.create({ id, components: [...getCoreComponents(place), own] });
  return {
    /** Only of a rarity that the view asked for at its start. */
    createTile: ({ rarity, letter, width, ...place }: EntityRequest & StartOf<'tile'>) =>
      create(place, { type: 'tile', init: { rarity, letter, width } }),
    createTileGroup: ({ metadata, ...place }: EntityRequest & { metadata: StartOf<'tileGroup'> }) =>
      create(place, { type: 'tileGroup', init: metadata }),
    createExpandedTile: ({ metadata, ...place }: EntityRequest & { metadata: StartOf<'expandedTile'> }) =>
      create(place, { type: 'expandedTile', init: metadata }),
  };
}

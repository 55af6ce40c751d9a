import { getCoreComponents } from '../core/componentFactories';
import type { Engine } from '../core/registry';
import type { ChestType, ChestTypeRequest } from './chestTypes';

type Place = Parameters<typeof getCoreComponents>[0] & { id?: string; type: ChestType };

export const createChestComponent = (type: ChestType) => ({ type: 'chest' as const, init: type });
export const createAnimatedChestComponent = () => 'animatedChest' as const;
export const createStaticChestComponent = () => 'staticChest' as const;
export const createChestAssetImporter = (requests: ChestTypeRequest | readonly ChestTypeRequest[]) => ({
  type: 'chestAssetImporter' as const,
  init: requests,
});

/** Only chests whose type and form the view asked for at its start. */
export const createChestFactory = ({ engine }: { engine: Engine }) => {
  const create =
    (form: 'animatedChest' | 'staticChest') =>
    ({ id, type, ...place }: Place) =>
      engine.entityApi.create({
        id,
        components: [...getCoreComponents(place), createChestComponent(type), form],
      });
  return { createAnimatedChest: create('animatedChest'), createStaticChest: create('staticChest') };
};

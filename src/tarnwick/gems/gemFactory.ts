import { getCoreComponents } from '../core/componentFactories';
import type { Engine } from '../core/registry';

type Place = Parameters<typeof getCoreComponents>[0] & { id?: string };

export const createSparklingGem = () => 'sparklingGem' as const;

export const createGemFactory = ({ engine }: { engine: Engine }) => ({
  createGem: ({ id, ...place }: Place) =>
    engine.entityApi.create({ id, components: [...getCoreComponents(place), 'gem'] }),
});

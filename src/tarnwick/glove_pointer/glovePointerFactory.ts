import { getCoreComponents } from '../core/componentFactories';
import type { Engine } from '../core/registry';
import type { GloveType } from './glovePointerTypes';

type Request = {
  id?: string;
  layer: number;
  x: number;
  y: number;
  visible?: boolean;
  metadata: { type: GloveType };
};

/** The hand comes to rest at (x, y). A new glove takes the place of any other. */
export const createGlovePointerFactory = ({ engine }: { engine: Engine }) => ({
  createGlovePointer: ({ id, metadata, ...place }: Request) =>
    engine.entityApi.create({
      id,
      components: [...getCoreComponents(place), { type: 'glovePointer', init: metadata }],
    }),
});

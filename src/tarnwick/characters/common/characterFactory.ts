import { getCoreComponents } from '../../core/componentFactories';
import type { Engine } from '../../core/registry';

type Place = Parameters<typeof getCoreComponents>[0] & { id?: string };

/** The caller adds the tag of the kind, and `loiter`, `blink`, `ally` or `enemy` where wanted. */
export const createCharacterFactory = ({ engine }: { engine: Engine }) => ({
  createCharacter: ({ id, ...place }: Place) =>
    engine.entityApi.create({ id, components: [...getCoreComponents(place), 'character'] }),
});

type Delays = { minDelay?: number; maxDelay?: number };
export const createCharacterComponent = () => 'character' as const;
export const createAlly = () => 'ally' as const;
export const createEnemy = () => 'enemy' as const;
export const createHealthBar = () => 'healthBar' as const;
export const createLoiter = (delays: Delays = {}) => ({ type: 'loiter' as const, params: delays });
export const createBlink = (delays: Delays = {}) => ({ type: 'blink' as const, params: delays });

import { type ComponentType, defineSystem } from '../../core/declare';

/** The last system of a kind: a change of pose is acted on in one frame only. */
export const createFinal = (id: string, kind: ComponentType) => () =>
  defineSystem({
    id,
    entities: [{ name: 'characters', components: ['character', kind] }],
    system({ characters }) {
      for (const { character } of characters) character.state.updated = false;
    },
  });

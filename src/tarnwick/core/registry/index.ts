import { createEntityApi } from './entityApi';
import { createRegistry } from './registry';
import { createSystemApi } from './systemApi';

/** The registry with the APIs that packages, systems and games use day to day. */
export function create() {
  const registry = createRegistry();
  return Object.assign(registry, {
    entityApi: createEntityApi(registry, registry.componentApi),
    systemApi: createSystemApi(registry),
  });
}

export type Engine = ReturnType<typeof create>;

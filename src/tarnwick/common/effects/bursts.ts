import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import type { ParticleConfig } from '../../core/particles/config';
import { type BurstKind, TRAIL } from './burstKinds';
import { createKillOnParticleComplete } from './effectFactories';

const LONGEST_FLIGHT = 1.5; // seconds

type Maker = Pick<Context, 'engine'>;
type Size = { width: number; height: number };

/** A kind without a shape of its own comes from all over the place. */
function from({ width, height }: Size, config: ParticleConfig): ParticleConfig {
  if (config.spawnType === 'point') return { ...config, pos: { x: width / 2, y: height / 2 } };
  if (config.spawnType) return config;
  return { ...config, spawnType: 'rect', spawnRect: { x: 0, y: 0, w: width, h: height } };
}

function emit({ engine }: Maker, id: string, size: Size, kinds: readonly BurstKind[]) {
  const particle = engine.entityApi.getComponent(id, 'particle');
  for (const { textures, config } of kinds) particle.add({ assetKeys: textures, config: from(size, config) });
  return particle;
}

type Burst = Size & { x: number; y: number; scale?: number; layer: number; kinds: readonly BurstKind[] };
/** Throws them up from a place of that size; they go by themselves. */
export function burst(context: Maker, { width, height, kinds, ...place }: Burst) {
  const id = createCoreFactory(context).createParticle(place);
  emit(context, id, { width, height }, kinds);
  context.engine.entityApi.addComponent(id, createKillOnParticleComplete(LONGEST_FLIGHT));
}

const trailOf = (owner: string) => `${owner}_trail`;

type Trail = Size & { layer: number; kind?: BurstKind };
/** Follows an entity until `endTrail`, or until the entity goes. */
export function startTrail(context: Maker, owner: string, { layer, kind = TRAIL, ...size }: Trail) {
  const { entityApi } = context.engine;
  const id = trailOf(owner);
  if (entityApi.hasEntity(id)) entityApi.destroy(id);
  createCoreFactory(context).createParticle({ id, layer });
  emit(context, id, size, [kind]).disable(); // until it lies with its owner
  entityApi.addComponent(id, { type: 'trail', params: { owner } });
}

/** What is in the air still glows for a while. */
export function endTrail({ engine: { entityApi } }: Maker, owner: string) {
  const id = trailOf(owner);
  if (!entityApi.hasEntity(id) || !entityApi.hasComponent(id, 'trail')) return;
  entityApi.getComponent(id, 'particle').disable();
  entityApi.removeComponent(id, 'trail');
  entityApi.addComponent(id, createKillOnParticleComplete(LONGEST_FLIGHT));
}

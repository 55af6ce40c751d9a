import { createEventWatcher } from '../../characters/common';
import { type BurstKind, createKillOnParticleComplete } from '../../common/effects';
import type { Point } from '../../common/pointHelpers';
import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { randomNumber } from '../../core/helpers/randomUtils';
import { logWarning } from '../../core/logger';
import type { AnimationEvent } from '../../core/skeleton';
import { CANNONS, ENEMY_FIRE, HIT, MISS, overboard, SINK } from './effectKinds';
import { blowAt, gunsOf, shipAfter } from './ships';

const LONGEST = 3.5; // seconds, until the last of it has gone

/** The penguins' cannons, from the middle of the stage. */
const MUZZLES: readonly Point[] = [
  { x: -165, y: -220 },
  { x: -64, y: -186 },
  { x: 64, y: -138 },
  { x: 234, y: -68 },
  { x: 470, y: 30 },
];
const HERE = { x: 0, y: 0 };
const WATERLINE = { x: 0, y: 120 };

/** `step` is in layers, from the skeleton that asks for it. */
type Effect = { kinds: readonly BurstKind[]; from: Point; step?: number };
type Ship = ReturnType<typeof shipAfter>;

const EFFECTS: Readonly<Record<string, (ship: Ship, number: number) => Effect | undefined>> = {
  miss: () => ({ kinds: MISS, from: HERE }),
  hit(ship, number) {
    const blow = blowAt(ship, number);
    return blow && { kinds: blow.crew ? [...HIT, overboard(blow.crew)] : HIT, from: blow };
  },
  /** Beyond the tub's edge. */
  cannon: (_, number) => ({
    kinds: CANNONS[number - 1] ?? [],
    from: MUZZLES[number - 1] ?? HERE,
    step: -1,
  }),
  shipSink: () => ({ kinds: SINK, from: WATERLINE }),
  incomingFireFlash: (ship) => ({ kinds: ENEMY_FIRE, from: chooseRandomElement(gunsOf(ship)) }),
  incomingFireSplash: () => ({
    kinds: MISS,
    from: { x: randomNumber(-250, 400), y: randomNumber(0, 40) },
  }),
};

function show(context: Context, { id, stringValue, intValue }: AnimationEvent & { id: string }) {
  const { state } = context.engine.getSingleton('wbGameState');
  if (state.isSkipping) return;
  const effect = EFFECTS[stringValue]?.(shipAfter(state.ship), intValue);
  if (!effect) return logWarning('There is no such effect:', stringValue, intValue);
  const { entityApi } = context.engine;
  const { kinds, from, step = 1 } = effect;
  const { x, y } = entityApi.getComponent(id, 'position').state;
  const particles = createCoreFactory(context).createParticle({
    x: x + from.x,
    y: y + from.y,
    layer: entityApi.getComponent(id, 'layer').state.layer + step,
  });
  const { add } = entityApi.getComponent(particles, 'particle');
  for (const { textures, config } of kinds) add({ assetKeys: textures, config });
  entityApi.addComponent(particles, ['wbEffect', createKillOnParticleComplete(LONGEST)]);
}

/** The skeletons say what flies about while they move. */
export const effects = createEventWatcher('wb_effects', 'spine', { vfx: show });

/** Whoever skips does not see the rest of it. */
export function endEffects({ engine }: Pick<Context, 'engine'>) {
  for (const id of engine.getIDsOfFilteredEntities('wbEffect')) engine.entityApi.destroy(id);
}

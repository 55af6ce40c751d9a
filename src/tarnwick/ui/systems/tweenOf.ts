import type { Context } from '../../core/context';

/** The entity's tween, which it gets here if it has none. */
export function tweenOf({ entityApi }: Context['engine'], id: string) {
  if (!entityApi.hasComponent(id, 'tween')) entityApi.addComponent(id, 'tween');
  return entityApi.getComponent(id, 'tween');
}

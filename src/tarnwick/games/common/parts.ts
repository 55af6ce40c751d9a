import { createChild, createCoreFactory } from '../../core';
import type { Context } from '../../core/context';

type Factory = ReturnType<typeof createCoreFactory>;

/** Draws what an entity is made of: each part moves and goes with it, and is known by its id and a name. */
export function createPartsOf({ engine }: Pick<Context, 'engine'>, parent: string) {
  const factory = createCoreFactory({ engine });
  const attach =
    <Request extends object>(create: (request: Request & { id: string }) => string) =>
    (name: string, request: Request) => {
      const part = create({ ...request, id: `${parent}_${name}` });
      engine.entityApi.addComponent(part, createChild(parent));
      return part;
    };
  return {
    svg: attach<Parameters<Factory['createSvg']>[0]>(factory.createSvg),
    sprite: attach<Parameters<Factory['createSprite']>[0]>(factory.createSprite),
    spriteAnim: attach<Parameters<Factory['createSpriteAnim']>[0]>(factory.createSpriteAnim),
    spine: attach<Parameters<Factory['createSpineAnim']>[0]>(factory.createSpineAnim),
    particle: attach<Parameters<Factory['createParticle']>[0]>(factory.createParticle),
    text: attach<Parameters<Factory['createText']>[0]>(factory.createText),
  };
}

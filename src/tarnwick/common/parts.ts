import { createChild, createCoreFactory } from '../core/componentFactories';
import { PLAYBACK_ONCE } from '../core/components/animationConstants';
import type { Context } from '../core/context';

/** Goes with a text's style: without a box of its own it lies round its place, however large it is. */
export const ROUND_ITS_PLACE = { alignH: 'center', alignV: 'center', maxWidth: 0, maxHeight: 0 } as const;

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

/** Plays these pictures once on a part of pictures, from this very frame on; what is queued to it follows. */
export function playFrames({ engine }: Pick<Context, 'engine'>, part: string, frames: readonly string[]) {
  const animation = engine.entityApi.getComponent(part, 'animation');
  engine.entityApi.getComponent(part, 'texture').updateTexture(frames[0] ?? '');
  animation.play({ frames, playback: PLAYBACK_ONCE });
  return animation;
}

import { WHITE_PIXEL } from '../../../core/assets/coreAssets';
import { createCoreFactory, createTween } from '../../../core/componentFactories';
import type { Ease } from '../../../core/components/tween';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { entityQueries } from '../../../ui';
import { type CreateSystem, gameOf, type Prefix, questionsOf, SLEEP, type StepOf } from '../activity';
import { atFirstAct, inTurn } from '../inTurn';

/** Makes an entity, wherever it stands, part of the scenery; what is yet to come waits at the right, by its width. */
export function addToScenery(
  { engine }: Pick<Context, 'engine'>,
  id: string,
  width: number,
  isComing = true,
) {
  engine.entityApi.addComponent(id, [{ type: 'scenery', params: { width, isComing } }, createTween()]);
  if (isComing) engine.entityApi.getComponent(id, 'position').state.x += width;
}

/** Its place counts in the 1024 by 768 layout. */
type Picture = Parameters<ReturnType<typeof createCoreFactory>['createSprite']>[0];
type Scene = {
  /** Of the question, from 1; 0 for what stands there before the first. */
  number: number;
  camera: Components['camera'];
  /** Takes each piece, drawn where it will stand, and the width by which it slides. */
  add(id: string, width: number): void;
  /** Draws a picture and takes it; gives its id. */
  draw(picture: Picture, width: number): string;
  /** One colour behind all else. */
  fill(colour: string): void;
};
type Scenery<Step> = {
  build(context: Context, scene: Scene): void;
  seconds: number;
  ease?: Ease;
  sound: string;
  /** The step that follows when the new scenery stands. */
  next: Step;
};

/**
 * Every question slides its own scenery in from the right. Orders come by `backgroundState`: "init" for the first screen,
 * "setupNextQuestion" for a slide, which takes along whatever else joins the scenery in that frame.
 */
export const createSlidingScenery =
  <P extends Prefix>(prefix: P, { build, seconds, ease, sound, next }: Scenery<StepOf<P>>): CreateSystem =>
  (context) =>
    defineSystem({
      id: `${prefix}_background`,
      singleton: [
        { name: 'camera', component: 'camera' },
        { name: 'soundEffect', component: 'soundEffect' },
      ],
      entities: [{ name: 'pieces', components: ['scenery', 'position', 'tween'] }],
      state: atFirstAct(),
      system({ camera, soundEffect, pieces, state: progress }, dt) {
        const { engine } = context;
        const game = gameOf(engine, prefix);
        const state = game.state as { backgroundState?: string };
        function draw(number: number) {
          const { createSprite } = createCoreFactory(context);
          const { virtualWidth, virtualHeight } = camera.state;
          const add = (id: string, width: number) => addToScenery(context, id, width, number > 0);
          build(context, {
            number,
            camera,
            add,
            draw({ x = 0, y = 0, ...picture }, width) {
              const id = createSprite({ ...picture, x: camera.translateX(x), y: camera.translateY(y) });
              add(id, width);
              return id;
            },
            fill(tint) {
              const size = { scaleX: virtualWidth, scaleY: virtualHeight };
              add(createSprite({ texture: WHITE_PIXEL, tint, ...size }), virtualWidth);
            },
          });
        }
        function slide() {
          for (const { scenery, position, tween } of pieces) {
            const values = { x: position.state.x - scenery.state.width };
            tween.add({ target: position, duration: seconds, values, ...(ease && { props: { ease } }) });
          }
          soundEffect.add({ assetKey: sound });
        }
        function settle() {
          for (const { id, scenery } of pieces) {
            if (!scenery.state.isComing) engine.entityApi.destroy(id);
            scenery.state.isComing = false;
          }
        }

        if (state.backgroundState === 'init') {
          draw(0);
          state.backgroundState = SLEEP;
        } else if (state.backgroundState === 'setupNextQuestion') {
          const isOver = inTurn(progress, dt, [
            () => draw(questionsOf(engine, prefix).getCurrentQuestionNumber()),
            slide,
            () => entityQueries.areAllTweensComplete(pieces),
            settle,
          ]);
          if (!isOver) return;
          state.backgroundState = SLEEP;
          game.setGlobalState(next);
        }
      },
    });

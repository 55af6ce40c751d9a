import type { word_builder } from '#art';
import { createEventWatcher } from '../../characters/common';
import type { AnimationOf } from '../../core/assets/art';
import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { castOf } from './cast';
import { aim, type shipAfter } from './ships';

const SKELETON = 'wbCannonBallSpine';
type Move = AnimationOf<(typeof word_builder.skeletons)[typeof SKELETON]>;

const LAYER = 5;
const BETWEEN_SHOTS = 0.5; // seconds

type Stage = Pick<Context, 'engine'>;
const shotsOf = ({ engine }: Stage) => engine.getIDsOfFilteredEntities('wbShot');

/** As many hit the ship as letters are right, and the others fall into the water. */
export function fireShots(context: Stage, ship: ReturnType<typeof shipAfter>, shareOfRightLetters: number) {
  const { entityApi } = context.engine;
  const { virtualWidth, virtualHeight } = context.engine.getSingleton('camera').state;
  aim(ship, shareOfRightLetters).forEach(({ x, y, damage }, i) => {
    const id = createCoreFactory(context).createSpineAnim({
      assetKey: SKELETON,
      x: virtualWidth / 2 + x,
      y: virtualHeight / 2 + y,
      layer: LAYER + i,
    });
    entityApi.addComponent(id, { type: 'wbShot', params: { damage } });
    const spine = entityApi.getComponent(id, 'spine');
    const [wait, fly]: Move[] = ['cannon_ball_empty', damage ? 'cannon_ball_hit' : 'cannon_ball_miss'];
    spine.setAnimation({ anim: wait as Move });
    spine.addAnimation({ anim: fly as Move, delay: i * BETWEEN_SHOTS });
  });
}

export const areShotsOver = (context: Stage) =>
  shotsOf(context).every((id) =>
    context.engine.entityApi.getComponent(id, 'spine').haveAllSpineBitsInTrackFinished(),
  );

export function endShots(context: Stage) {
  for (const id of shotsOf(context)) context.engine.entityApi.destroy(id);
}

/** A shot tells when it strikes. */
export const impacts = createEventWatcher('wb_impacts', 'wbShot', {
  impact(context, { id }) {
    const { damage } = context.engine.entityApi.getComponent(id, 'wbShot').state;
    if (damage) castOf(context).sea.play(damage.track, damage.anim);
  },
});

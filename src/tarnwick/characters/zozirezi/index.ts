import { zozirezi } from '#art';
import { artOf } from '../../core/assets/art';
import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import type { Tag } from '../../core/declare';
import { ZOZIREZI } from '../../popups';
import { createPoseActor, characterPoses as poses } from '../common';

declare global {
  interface Components {
    zozirezi: Tag;
  }
}
export const createZozirezi = () => 'zozirezi' as const;

function burstIntoStars({ engine }: Context, id: string) {
  const { x, y } = engine.entityApi.getComponent(id, 'position').state;
  const layer = engine.entityApi.getComponent(id, 'layer').state.layer - 1;
  const assetKey = 'zozireziStarParticle' satisfies keyof typeof zozirezi.skeletons;
  const stars = createCoreFactory({ engine }).createSpineAnim({ assetKey, x, y, layer });
  engine.entityApi.getComponent(stars, 'spine').setAnimation({ anim: 'Star_Anim' });
}

const idle = { anim: 'Idle', loop: true } as const;

/** The friendly octopus that acts out what the student is to do. */
export const zozireziPackage = createPoseActor<typeof zozirezi, 'zozirezi'>('zozirezi', {
  skeleton: 'zozirezi',
  poses: {
    [poses.IDLE]: [idle],
    [poses.LOOK]: [{ anim: 'Look' }],
    [poses.LISTEN]: [{ anim: 'Listen' }, { anim: 'ListenIdle' }],
    [poses.SAY]: [{ anim: 'Say' }, { anim: 'SayIdle' }],
    [poses.COVER]: [{ anim: 'Cover' }],
    [poses.WRITE]: [{ anim: 'Write' }, { anim: 'WriteIdle', loop: true }],
    [poses.WON_POINT]: [{ anim: 'CorrectResult' }, idle],
    [poses.LOST_POINT]: [{ anim: 'WrongResult' }, idle],
    [poses.EXIT]: [idle],
  },
  fades: [['Look', 'Say', 1.5]],
  effects: { [poses.WON_POINT]: burstIntoStars },
  portrait: ZOZIREZI,
  assets: artOf(zozirezi),
});

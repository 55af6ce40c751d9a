import { defineSystem } from '../../../core/declare';
import { SHOP_POSES } from '../avatarPoses';

/** Hands a pose that the page asked for to its avatar. */
export const create = () =>
  defineSystem({
    id: 'avatar_external_pose_parser',
    singleton: [{ name: 'poseManager', component: 'poseManager' }],
    entities: [{ name: 'avatars', components: ['avatar', 'character'] }],
    system({ poseManager, avatars }) {
      for (const { avatar, character } of avatars) {
        const { avatarName } = avatar.state;
        const asked = poseManager.getPoseBitForAvatar(avatarName);
        if (!asked) continue;
        poseManager.clearPoseBitForAvatar(avatarName);
        if (SHOP_POSES.includes(asked.pose)) character.setPendingPose(asked.pose, asked.delay);
      }
    },
  });

import { defineSystem } from '../../../core/declare';
import { SHOP_BUY_ITEM } from '../avatarPoses';

/** Hands a pose that the page asked for to its avatar; the shop's is the only one that a page may ask for. */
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
        if (asked.pose === SHOP_BUY_ITEM) character.setPendingPose(asked.pose, asked.delay);
      }
    },
  });

import { createPreload } from '../../core/assets/preloadSystem';
import { definePackage } from '../../core/definePackage';
import { ASSETS } from './assets';
import { avatar, outfitManager, poseManager } from './components';
import { create as avatarFinal } from './systems/avatarFinal';
import { create as avatarSpine } from './systems/avatarSpine';
import { create as dresser } from './systems/dresser';
import { create as externalPoseParser } from './systems/externalPoseParser';
import { create as itemLoader } from './systems/itemLoader';
import { create as outfitParser } from './systems/outfitParser';

export { create as createAvatarManager } from './avatarManager';
export * from './avatarPoses';
export { DEFAULT_AVATAR_NAME } from './avatarSlots';
export type { PoseUpdate } from './components';
export type { OutfitRecord } from './outfit';

export const createAvatar = (avatarName?: string) => ({ type: 'avatar' as const, params: { avatarName } });

/** The student's figure, dressed at run time in whatever the service says it wears. */
export const avatarPackage = definePackage({
  systems: [
    createPreload('avatar_preload', ASSETS),
    externalPoseParser,
    outfitParser,
    itemLoader,
    avatarSpine,
    dresser,
    avatarFinal,
  ],
  components: [avatar, outfitManager, poseManager],
  singletons: ['outfitManager', 'poseManager'],
});

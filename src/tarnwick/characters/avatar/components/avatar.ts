import { defineComponent, type Instance } from '../../../core/declare';
import { DEFAULT_AVATAR_NAME } from '../avatarSlots';

/** A character in the clothes of a student: its own, or a friend under that name. */
const avatar = defineComponent({
  type: 'avatar',
  state: {
    avatarName: DEFAULT_AVATAR_NAME,
    needsToUpdateAppearance: true,
    spineComponentAdded: false,
    poseUpdateComplete: false,
  },
});
export default avatar;

declare global {
  interface Components {
    avatar: Instance<typeof avatar>;
  }
}

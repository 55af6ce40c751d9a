import { defineComponent, type Instance } from '../../../core/declare';
import { DEFAULT_AVATAR_NAME } from '../avatarSlots';

/** Seconds. */
type PoseRequest = { pose: string; delay?: number };
export type PoseUpdate = { avatarName?: string | undefined; pendingPoseObj?: PoseRequest | null | undefined };

/** Singleton: poses that the page asked for and no avatar has taken yet. */
const poseManager = defineComponent({
  type: 'poseManager',
  state: { poseBits: {} as Record<string, PoseRequest> },
  helpers: {
    updateRaw(state, { avatarName, pendingPoseObj }: PoseUpdate) {
      if (pendingPoseObj?.pose) state.poseBits[avatarName || DEFAULT_AVATAR_NAME] = { ...pendingPoseObj };
    },
    getPoseBitForAvatar: (state, name: string): PoseRequest | undefined =>
      Object.hasOwn(state.poseBits, name) ? state.poseBits[name] : undefined,
    clearPoseBitForAvatar(state, name: string) {
      delete state.poseBits[name];
    },
  },
});
export default poseManager;

declare global {
  interface Components {
    poseManager: Instance<typeof poseManager>;
  }
}

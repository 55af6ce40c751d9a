import type { look_say_cover_write } from '#art';
import { createPoseActor, characterPoses as poses } from '../../characters/common';
import type { Tag } from '../../core/declare';

declare global {
  interface Components {
    lampFish: Tag;
  }
}

const idle = { anim: 'idle', loop: true } as const;
const FADE_SECONDS = 0.2;

/** It reads in bed, and its lantern lights the word. Under the blanket nothing of it can be seen. */
export const lampFishPackage = createPoseActor<typeof look_say_cover_write, 'lampFish'>('lampFish', {
  skeleton: 'lampFish',
  poses: {
    [poses.IDLE]: [idle],
    [poses.LOOK]: [{ anim: 'look', loop: true }],
    [poses.SAY]: [{ anim: 'say', loop: true }],
    [poses.COVER]: [{ anim: 'cover' }],
    [poses.WRITE]: [{ anim: 'uncover' }, { anim: 'write', loop: true }],
    [poses.WON_POINT]: [{ anim: 'right' }, idle],
    [poses.LOST_POINT]: [{ anim: 'wrong' }, idle],
  },
  fades: [
    ['idle', 'look', FADE_SECONDS],
    ['look', 'say', FADE_SECONDS],
    ['say', 'cover', FADE_SECONDS],
    ['uncover', 'right', FADE_SECONDS],
    ['uncover', 'wrong', FADE_SECONDS],
    ['write', 'right', FADE_SECONDS],
    ['write', 'wrong', FADE_SECONDS],
    ['right', 'idle', FADE_SECONDS],
    ['wrong', 'idle', FADE_SECONDS],
    ['right', 'look', FADE_SECONDS],
    ['wrong', 'look', FADE_SECONDS],
  ],
});

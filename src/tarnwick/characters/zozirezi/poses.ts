import * as poses from '../common/characterPoses';
import type { ZozireziAnimation } from './assets';

type Played = { anim: ZozireziAnimation; loop?: boolean };

/** The first animation replaces what plays, the others follow it. */
export const POSE_ANIMATIONS: Record<string, readonly Played[]> = {
  [poses.IDLE]: [{ anim: 'Idle', loop: true }],
  [poses.LOOK]: [{ anim: 'Look' }],
  [poses.LISTEN]: [{ anim: 'Listen' }, { anim: 'ListenIdle' }],
  [poses.SAY]: [{ anim: 'Say' }, { anim: 'SayIdle' }],
  [poses.COVER]: [{ anim: 'Cover' }],
  [poses.WRITE]: [{ anim: 'Write' }, { anim: 'WriteIdle', loop: true }],
  [poses.WON_POINT]: [{ anim: 'CorrectResult' }, { anim: 'Idle', loop: true }],
  [poses.LOST_POINT]: [{ anim: 'WrongResult' }, { anim: 'Idle', loop: true }],
  [poses.EXIT]: [{ anim: 'Idle', loop: true }],
};
